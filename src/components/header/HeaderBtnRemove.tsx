import { HeaderIconBtn } from './HeaderIconBtn';

type Props = {
  handlePress: () => unknown;
  /** Asked first; the bin spins only once the user wants it. */
  question?: string;
};

export function HeaderBtnRemove({ handlePress, question }: Props) {
  return (
    <HeaderIconBtn
      icon="trash-outline"
      label="Usuń"
      handlePress={handlePress}
      question={question}
    />
  );
}
