import { LoadingLayer } from './LoadingLayer';
import { createContext, useRef, useState, type PropsWithChildren } from 'react';

export type PressGuard = {
  /** For drawing; two presses can come before anything draws again, so a press asks `isFree`. */
  isRunning: boolean;
  isFree: () => boolean;
  setRunning: (isRunning: boolean) => void;
};

export function useNewPressGuard(): PressGuard {
  const running = useRef(false);
  const [isRunning, setIsRunning] = useState(false);
  return {
    isRunning,
    isFree: () => !running.current,
    setRunning: (isNowRunning) => {
      running.current = isNowRunning;
      setIsRunning(isNowRunning);
    },
  };
}

export const SharedPressGuard = createContext<PressGuard | null>(null);

type Props = PropsWithChildren<{
  /** While one runs, a spinner lies over all that stands around them. */
  covers?: boolean;
}>;

/** Stands around buttons that exclude each other, such as accept and reject: one runs, all rest. */
export function OnePressAtATime({ covers = false, children }: Props) {
  const guard = useNewPressGuard();
  return (
    <SharedPressGuard value={guard}>
      {children}
      {covers && guard.isRunning && <LoadingLayer />}
    </SharedPressGuard>
  );
}
