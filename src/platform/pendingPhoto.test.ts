import { getPendingResultAsync } from 'expo-image-picker';
import { Asset } from 'expo-media-library';
import { savePendingPhoto } from './pendingPhoto';

const uri = 'file:///cache/ImagePicker/a.jpeg';

test.each([
  ['a photo that was taken is kept', '3f2b8c1e-7a54-4d0b-9c3e-0a1b2c3d4e5f.jpeg', [[uri]]],
  ['one that was chosen is in the library already', '1000004711.jpg', []],
])('the app ended behind the picker: %s', async (_, fileName, saved) => {
  const result = { canceled: false, assets: [{ uri, fileName, width: 1, height: 1 }] };
  jest.mocked(getPendingResultAsync).mockResolvedValueOnce(result as never);
  expect(await savePendingPhoto()).toBe(saved.length > 0);
  expect(jest.mocked(Asset.create).mock.calls).toEqual(saved);
  expect(await savePendingPhoto()).toBe(false);
});
