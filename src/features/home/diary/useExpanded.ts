import { useEffect, useState } from 'react';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { attempt } from '@/core/attempt';
import { keyValueStore } from '@/platform/keyValueStore';

const KEY = '@dietLogWidgetExpanded';

/** Whether the meals are unfolded, as the phone remembers it; undefined until that is read. */
export function useExpanded() {
  const [expanded, setExpanded] = useState<boolean>();
  useEffect(() => {
    let isThere = true;
    const show = (stored: string | null) => isThere && setExpanded((stored ?? 'true') === 'true');
    keyValueStore.getText(KEY).then(show, () => show(null));
    return () => {
      isThere = false;
    };
  }, []);

  const { press: toggle } = useOnePressAtATime(() =>
    attempt(async () => {
      await keyValueStore.setText(KEY, String(!expanded));
      setExpanded(!expanded);
    }),
  );
  return { expanded, toggle };
}
