import { View } from 'react-native';
import { Icon, type IconName } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { isKids } from '@/features/account/selectors';

type Props = { date: string; lp: number; showDiet: () => void; showOwn: () => void };

/** The ways to fill a slot that holds nothing yet. */
export function EmptySlot({ date, lp, showDiet, showOwn }: Props) {
  const styles = useStyles();
  const isKidsAccount = useAppSelector(isKids);
  return (
    <View style={styles.box}>
      <Text style={styles.text}>{'Tu pojawią się produkty \nprzypisane do tego posiłku.'}</Text>
      <Way
        label="Znajdź produkt"
        icon="search"
        onPress={() => navigate('DietLogSearch', { date, lp })}
      />
      <View style={styles.divider} />
      {!isKidsAccount && (
        <>
          <Way label="Dodaj posiłek z diety" onPress={showDiet} />
          <Text style={styles.or}>Lub</Text>
        </>
      )}
      <Way label="Utwórz własny produkt / posiłek" onPress={showOwn} />
    </View>
  );
}

type WayProps = { label: string; icon?: IconName; onPress: () => void };

function Way({ label, icon, onPress }: WayProps) {
  const styles = useStyles();
  return (
    <PressableOpacity accessibilityLabel={label} onPress={onPress} style={styles.way}>
      {icon && <Icon name={icon} size={20} color={styles.wayLabel.color} />}
      <TextSemiBold style={styles.wayLabel}>{label}</TextSemiBold>
    </PressableOpacity>
  );
}

const useStyles = makeStyles((theme) => ({
  box: {
    alignItems: 'center',
    gap: 12,
    marginTop: 16,
    padding: 20,
    borderWidth: 1,
    borderStyle: 'dotted',
    borderColor: theme.inputBorder,
    borderRadius: 16,
  },
  text: { fontSize: 17, lineHeight: 23, textAlign: 'center', color: theme.colorPrimary },
  divider: { alignSelf: 'stretch', height: 1, backgroundColor: theme.borderColorLight },
  or: { fontSize: 14, color: theme.inputPlaceholder },
  way: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 46,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: theme.inputBorderDisabled,
    borderRadius: 23,
  },
  wayLabel: { flexShrink: 1, fontSize: 16, textAlign: 'center', color: theme.accent },
}));
