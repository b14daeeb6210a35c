import { CameraView, type BarcodeScanningResult } from 'expo-camera';
import { StyleSheet } from 'react-native';

export type CodeType = 'ean13' | 'ean8' | 'qr';

export type Code = { type: CodeType; data: string };

export type CodeCameraProps = {
  types: CodeType[];
  isTorchOn: boolean;
  /** Told again and again while the code is in the picture. */
  onCode: (code: Code) => void;
  /** The camera can't be started. */
  onFailure: () => void;
};

/** iOS took the camera away for a moment; the library has started it again by then. */
const SESSION_RESET = 'Camera session was reset';

/** The camera's picture, filling its place. The camera and its torch burn as long as it is drawn. */
export function CodeCamera({ types, isTorchOn, onCode, onFailure }: CodeCameraProps) {
  return (
    <CameraView
      mute
      enableTorch={isTorchOn}
      barcodeScannerSettings={{ barcodeTypes: types }}
      onBarcodeScanned={(seen) => onCode(readCode(seen))}
      onMountError={({ message }) => {
        if (message !== SESSION_RESET) onFailure();
      }}
      style={StyleSheet.absoluteFill}
    />
  );
}

/**
 * What stands in the code, the same on both phones: iOS leaves out the 0 that a barcode begins with, and
 * Android gives of an address or a visiting card only what people would read.
 */
const readCode = ({ type, data, raw }: BarcodeScanningResult): Code =>
  type === 'ean13'
    ? { type, data: data.padStart(13, '0') }
    : { type: type as CodeType, data: raw ?? data };
