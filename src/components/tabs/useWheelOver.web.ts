import { useEffect, useEffectEvent } from 'react';
import type * as phone from './useWheelOver';

/** Hears how far the mouse's wheel turned over buttons that lie above what it should scroll. */
export const useWheelOver: typeof phone.useWheelOver = (areaRef, onTurn) => {
  const tell = useEffectEvent(({ deltaY }: WheelEvent) => onTurn(deltaY));
  useEffect(() => {
    const element = areaRef.current as unknown as HTMLElement;
    const hear = (event: WheelEvent) => tell(event);
    element.addEventListener('wheel', hear, { passive: true });
    return () => element.removeEventListener('wheel', hear);
  }, [areaRef]);
};
