import { HeaderIconBtn } from './HeaderIconBtn';

type Props = { handlePress: () => unknown; color?: string };

export function HeaderBtnClose({ handlePress, color }: Props) {
  return (
    <HeaderIconBtn
      icon="close"
      label="Zamknij"
      size={30}
      handlePress={handlePress}
      color={color}
      style={{ paddingHorizontal: 10 }}
    />
  );
}
