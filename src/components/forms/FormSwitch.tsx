/*
 * Puts a switch in a row that can be pressed anywhere. Row and switch both report to `onSelect`,
 * and what they show follows `value`, so nothing moves until the parent passes the new one.
 */
import { Switch } from '../Switch';
import { OptionRow } from './OptionRow';

type Props = {
  label: string;
  value: boolean;
  onSelect: (value: boolean) => void;
  disabled?: boolean;
};

export function FormSwitch({ label, value, onSelect, disabled = false }: Props) {
  return (
    // For the finger only: keyboard and screen reader have the switch.
    <OptionRow
      accessible={false}
      tabIndex={-1}
      label={label}
      isOn={value}
      disabled={disabled}
      onPress={() => onSelect(!value)}
    >
      <Switch label={label} value={value} onChange={onSelect} disabled={disabled} />
    </OptionRow>
  );
}
