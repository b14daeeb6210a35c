import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';
import { makeStyles } from '@/core/theme/makeStyles';

/** Lies over a modal's card while a request runs, so that nothing there can be pressed. */
export function LoadingLayer() {
  const styles = useStyles();
  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      <Loading />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  layer: { backgroundColor: `${theme.bgLight}b3` },
}));
