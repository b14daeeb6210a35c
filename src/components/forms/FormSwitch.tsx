import { Switch } from 'react-native';
import { OptionRow } from './OptionRow';

type Props = {
  label: string;
  value: boolean;
  onSelect: (value: boolean) => void;
  disabled?: boolean;
};

/** In a browser the knob of a switch that is on has a colour of its own. */
const browserColors = { activeThumbColor: '#fff' };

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
      <Switch
        accessibilityLabel={label}
        value={value}
        onValueChange={onSelect}
        disabled={disabled}
        trackColor={{ true: '#16bbfb', false: '#767577' }}
        thumbColor="#fff"
        {...browserColors}
      />
    </OptionRow>
  );
}
