import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';

/** Darkens what lies beneath it while the film is on its way. */
export function PlayerLoading() {
  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      <Loading absolute color="#fff" />
    </View>
  );
}

const styles = StyleSheet.create({ layer: { backgroundColor: 'rgba(0, 0, 0, 0.7)' } });
