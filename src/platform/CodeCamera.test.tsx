/*
 * Checks what onCode hears of a scan by calling the handler given to CameraView directly, so no
 * real picture is needed.
 */
import { render, screen } from '@testing-library/react-native';
import { CameraView } from 'expo-camera';
import { CodeCamera } from './CodeCamera';

// The 12 digits get a 0 in front to make 13; for the other types raw wins over data when there is
// one.
test.each([
  [
    'a barcode of an iPhone, without its first 0',
    'ean13',
    '012345678905',
    undefined,
    '0012345678905',
  ],
  ['a short one', 'ean8', '96385074', '96385074', '96385074'],
  [
    'an address on Android, shortened for people',
    'qr',
    '//studio.example',
    'URL://studio.example',
    'URL://studio.example',
  ],
  ['a QR code on an iPhone', 'qr', 'rezerwacja 7', undefined, 'rezerwacja 7'],
])('%s', (_, type, data, raw, text) => {
  const onCode = jest.fn();
  render(<CodeCamera types={['ean13']} isTorchOn={false} onCode={onCode} onFailure={() => {}} />);
  screen.UNSAFE_getByType(CameraView).props.onBarcodeScanned({ type, data, raw });
  expect(onCode).toHaveBeenCalledWith({ type, data: text });
});
