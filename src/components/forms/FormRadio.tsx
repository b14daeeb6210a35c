/*
 * Draws one choice of a list as a row with a radio icon. It keeps no state: the row is on when its
 * `value` equals `selected`, and a press hands `value` to `onSelect`, even if it is chosen
 * already.
 */
import { Icon } from '@/components/Icon';
import { useTheme } from '@/core/theme/useTheme';
import { OptionRow } from './OptionRow';

type Props = {
  label: string;
  labelInfo?: string;
  value: string;
  /** The chosen value of the list. */
  selected: string;
  onSelect: (value: string) => unknown;
};

/** One option of several, as a row. */
export function FormRadio({ label, labelInfo, value, selected, onSelect }: Props) {
  const emptyColor = useTheme().mode === 'light' ? '#E9EFF4' : '#63698e';
  // Options of one list need different values, or several light up together.
  const isSelected = value === selected;
  return (
    <OptionRow
      role="radio"
      aria-checked={isSelected}
      label={label}
      info={labelInfo}
      isOn={isSelected}
      onPress={() => onSelect(value)}
    >
      <Icon
        name={isSelected ? 'radio-button-on' : 'radio-button-off'}
        size={30}
        color={isSelected ? '#16bbfb' : emptyColor}
      />
    </OptionRow>
  );
}
