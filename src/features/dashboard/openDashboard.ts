import { readStoredText } from '@/core/loading/storedText';
import DashboardScreen from './DashboardScreen';
import { EXPANDED } from './diary/useExpanded';
import { SILENT_UNTIL } from './rating/RatingPrompt';

/** The dashboard, once it is known what stands on it: nothing there moves by itself afterwards. */
export async function openDashboard() {
  await Promise.all([EXPANDED, SILENT_UNTIL].map(readStoredText));
  return { default: DashboardScreen };
}
