/** The camera's file has a name of the picker's. What was chosen from the library keeps its own. */
const IS_TAKEN = /^[\da-f]{8}-[\da-f-]{27}\./i;

/**
 * A phone short of memory ends the app behind its camera, and with it the form that the photo or film was for. At
 * the next start this puts it among the phone's photos, and says whether there was one.
 */
export async function savePendingPhoto(): Promise<boolean> {
  const { getPendingResultAsync } = await import('expo-image-picker');
  const result = await getPendingResultAsync();
  const assets = (result && 'assets' in result && result.assets) || [];
  const taken = assets.filter(({ fileName }) => IS_TAKEN.test(fileName ?? ''));
  if (taken.length === 0) return false;
  const { viewPictures } = await import('./viewPictures');
  for (const { uri } of taken) await viewPictures.save({ uri, name: '' });
  return true;
}
