import { CameraView } from 'expo-camera';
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

/** The camera's picture, filling its place. The camera and its torch burn as long as it is drawn. */
export function CodeCamera({ types, isTorchOn, onCode, onFailure }: CodeCameraProps) {
  return (
    <CameraView
      mute
      enableTorch={isTorchOn}
      barcodeScannerSettings={{ barcodeTypes: types }}
      onBarcodeScanned={({ type, data }) => onCode({ type: type as CodeType, data })}
      onMountError={onFailure}
      style={StyleSheet.absoluteFill}
    />
  );
}
