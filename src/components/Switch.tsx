import { Switch as NativeSwitch, type SwitchProps } from 'react-native';

type Props = Pick<SwitchProps, 'value' | 'disabled' | 'trackColor' | 'thumbColor'> & {
  /** What a screen reader calls it. */
  label: string;
  onChange: (value: boolean) => Promise<void> | void;
};

/** React Native's switch in the app's colours, in the middle of its row. */
export function Switch({ label, onChange, thumbColor = '#fff', ...props }: Props) {
  const browserColors = { activeThumbColor: thumbColor }; // else a knob that is on has one of its own
  return (
    <NativeSwitch
      accessibilityLabel={label}
      onValueChange={onChange}
      trackColor={{ true: '#16bbfb', false: '#767577' }}
      thumbColor={thumbColor}
      {...browserColors}
      {...props}
      style={{ alignSelf: 'center' }} // an iPhone's stands at the top else
    />
  );
}
