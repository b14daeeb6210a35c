import type { ComponentProps, CSSProperties } from 'react';
import { useLessMotion } from '@/platform/useLessMotion';
import type * as phone from './Drift';

const KEYFRAMES = '@keyframes drift { to { transform: translateX(-50%) } }';

/** The browser moves it by itself, and rests while nobody sees it. */
export const Drift = ({
  children,
  width,
  seconds,
  backwards = false,
}: ComponentProps<typeof phone.Drift>) => {
  const rests = useLessMotion();
  const drifting: CSSProperties = {
    width: 2 * width,
    animation: rests
      ? 'none'
      : `drift ${seconds}s linear infinite ${backwards ? 'reverse' : 'normal'}`,
  };
  return (
    <div style={drifting}>
      <style>{KEYFRAMES}</style>
      {children}
    </div>
  );
};
