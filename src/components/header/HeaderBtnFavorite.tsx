import { HeaderIconBtn } from './HeaderIconBtn';

const sizes = { s1: 30 };

type Props = { active: boolean; handlePress: () => unknown; size?: keyof typeof sizes };

export function HeaderBtnFavorite({ active, handlePress, size }: Props) {
  return (
    <HeaderIconBtn
      icon={active ? 'heart' : 'heart-outline'}
      label={active ? 'Usuń z ulubionych' : 'Dodaj do ulubionych'}
      handlePress={handlePress}
      color={active ? '#e00735' : undefined}
      size={size && sizes[size]}
      spins={false}
    />
  );
}
