/*
 * Sets two equally wide buttons beside each other and leaves to the caller what a press does.
 */
import { StyleSheet } from 'react-native';
import { PillButton } from '@/components/PillButton';

type Props = { newProduct: () => void; newMeal: () => void };

/** For something that the catalogue lacks. */
export const CreateButtons = ({ newProduct, newMeal }: Props) => (
  <>
    <CreateButton label="Utwórz produkt" color="#267d28" onPress={newProduct} />
    <CreateButton label="Utwórz posiłek" color="#0057ba" onPress={newMeal} />
  </>
);

/**
 * The two differ only in text, colour and action.
 */
const CreateButton = (props: { label: string; color: string; onPress: () => void }) => (
  <PillButton {...props} icon="add" iconSize={22} height={44} fontSize={15} style={styles.create} />
);

/**
 * The fragment brings no container, so `flex: 1` shares the width only if the parent is a row.
 */
const styles = StyleSheet.create({ create: { flex: 1, gap: 6, paddingHorizontal: 8 } });
