/*
 * Offers the ways to fill a meal slot that has no entries, as a column of pill buttons in a dotted
 * box. Searching leaves for another screen and takes the date and slot number along, while the
 * other two ways call back to the parent, which decides what to show instead. The account type,
 * read from the store, decides whether the way through the diet is offered at all.
 */
import { View } from 'react-native';
import { type IconName } from '@/components/Icon';
import { PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';
import { navigate } from '@/core/navigation/navigate';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { isKids } from '@/features/account/selectors';

/**
 * The date and `lp` are merely passed on to the search screen; the two callbacks take no
 * arguments, so the parent must know the slot itself.
 */
type Props = { date: string; lp: number; showDiet: () => void; showOwn: () => void };

/** The ways to fill a slot that holds nothing yet. */
export function EmptySlot({ date, lp, showDiet, showOwn }: Props) {
  const styles = useStyles();
  // For a kids' account both the diet button and the "Lub" under it go, since that word would
  // otherwise stand with nothing before it to choose from.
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

/**
 * Gives the buttons one look, so a change here reaches them all. Without an `icon` the label
 * stands alone, as in the two ways that stay on this screen.
 */
function Way({ label, icon, onPress }: WayProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PillButton
      label={label}
      icon={icon}
      iconSize={20}
      iconFirst
      textColor={theme.accent}
      height={46}
      fontSize={16}
      onPress={onPress}
      style={styles.way}
    />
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
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderColor: theme.inputBorderDisabled,
  },
}));
