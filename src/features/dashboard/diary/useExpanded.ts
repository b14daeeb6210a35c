import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { attempt } from '@/core/attempt';
import { useStoredText } from '@/core/loading/storedText';

export const EXPANDED = '@dietLogWidgetExpanded';

/** Whether the meals are unfolded, as the phone remembers it; undefined until that is read. */
export function useExpanded() {
  const { text, write } = useStoredText(EXPANDED);
  const expanded = text === undefined ? undefined : (text ?? 'true') === 'true';
  const { press: toggle } = useOnePressAtATime(() => attempt(() => write(String(!expanded))));
  return { expanded, toggle };
}
