/*
 * A heart that marks a favourite. Icon and colour follow `shown` from the hook, while the spoken
 * label follows `active`, the state passed in. Without `size` the icon button's default of 24
 * holds.
 */
import { useShownSwitch } from '@/components/useShownSwitch';
import { HeaderIconBtn } from './HeaderIconBtn';

const sizes = { s1: 30 };

type Props = { active: boolean; handlePress: () => Promise<unknown>; size?: keyof typeof sizes };

export function HeaderBtnFavorite({ active, handlePress, size }: Props) {
  const { shown, press } = useShownSwitch(active, handlePress);
  return (
    <HeaderIconBtn
      icon={shown ? 'heart' : 'heart-outline'}
      label={active ? 'Usuń z ulubionych' : 'Dodaj do ulubionych'}
      handlePress={press}
      color={shown ? '#e00735' : undefined}
      size={size && sizes[size]}
      spins={false}
    />
  );
}
