import { useEffect, useEffectEvent } from 'react';
import type * as phone from './useWheel';

/**
 * Hears how far the mouse's wheel turned over the area, and where in the window. The page itself
 * neither scrolls nor zooms there, under fingers too.
 */
export const useWheel: typeof phone.useWheel = (areaRef, onTurn) => {
  const tell = useEffectEvent(({ deltaY, clientX, clientY }: WheelEvent) =>
    onTurn(deltaY, { x: clientX, y: clientY }),
  );
  useEffect(() => {
    const element = areaRef.current as unknown as HTMLElement;
    element.style.touchAction = 'none';
    const hear = (event: WheelEvent) => {
      event.preventDefault();
      tell(event);
    };
    element.addEventListener('wheel', hear, { passive: false });
    return () => element.removeEventListener('wheel', hear);
  }, [areaRef]);
};
