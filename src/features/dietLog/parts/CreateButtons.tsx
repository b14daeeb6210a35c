import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = { newProduct: () => void; newMeal: () => void };

/** For something that the catalogue lacks. */
export const CreateButtons = ({ newProduct, newMeal }: Props) => (
  <>
    <CreateButton label="Utwórz produkt" color="#267d28" onPress={newProduct} />
    <CreateButton label="Utwórz posiłek" color="#0057ba" onPress={newMeal} />
  </>
);

type CreateButtonProps = { label: string; color: string; onPress: () => void };

function CreateButton({ label, color, onPress }: CreateButtonProps) {
  const styles = useStyles();
  return (
    <PressableOpacity
      accessibilityLabel={label}
      onPress={onPress}
      style={[styles.create, { backgroundColor: color }]}
    >
      <TextSemiBold style={styles.createLabel}>{label}</TextSemiBold>
      <Icon name="add" size={22} color="#fff" />
    </PressableOpacity>
  );
}

const useStyles = makeStyles(() => ({
  create: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 8,
    borderRadius: 22,
  },
  createLabel: { flexShrink: 1, fontSize: 15, textAlign: 'center', color: '#fff' },
}));
