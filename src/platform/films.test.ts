import { launchCameraAsync } from 'expo-image-picker';
import { trim } from 'react-native-video-trim';
import { films } from './films';

const moves: string[][] = [];
jest.mock('expo-file-system', () => ({
  File: function File(this: object, uri: string) {
    Object.assign(this, {
      uri,
      move: async (to: { uri: string }) => void moves.push([uri, to.uri]),
    });
  },
}));

test.each([
  ['stopped by its limit stays', 60_020, 60.02, 0],
  ['from a camera that knew no limit keeps its beginning', 95_000, 60, 1],
])('a recording %s', async (_, milliseconds, duration, cuts) => {
  const uri = 'file:///cache/recording.mp4';
  const assets = [{ uri, duration: milliseconds, width: 1080, height: 1920 }];
  jest.mocked(launchCameraAsync).mockResolvedValueOnce({ canceled: false, assets });
  moves.length = 0;
  expect(await films.record(60)).toMatchObject({ uri, duration });
  expect(trim).toHaveBeenCalledTimes(cuts);
  expect(moves).toEqual(Array(cuts).fill(['file:///cache/shorter.mp4', uri]));
});
