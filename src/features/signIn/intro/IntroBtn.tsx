/*
 * Fixes the look of the shared pill button; caption and action come from the caller.
 */
import { PillButton } from '@/components/PillButton';

type Props = { label: string; handlePress: () => void };

export const IntroBtn = ({ label, handlePress }: Props) => (
  <PillButton
    label={label}
    color="#0057ba"
    height={60}
    fontSize={20}
    onPress={handlePress}
    pressedOpacity={0.8}
  />
);
