import { useLayoutEffect, useState } from 'react';
import { Image, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Loading } from '@/components/Loading';
import { images } from '@/core/images';
import { navigate } from '@/core/navigation/navigate';
import { configure } from '@/core/notificationPermissions';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { initAuth, initUserAgent } from '@/features/account/actions/startUp';
import { IntroBtn } from './IntroBtn';
import { IntroBtnSignIn } from './IntroBtnSignIn';
import { IntroSlider } from './IntroSlider';

/** Signs the user of the last run in again, or else welcomes a new one. */
export function IntroScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const [loading, setLoading] = useState(true);

  // Before the spinner is drawn, so that a new visitor hardly sees it.
  useLayoutEffect(() => {
    let open = true;
    const start = async () => {
      try {
        // In this order: every request names the device.
        await dispatch(initUserAgent());
        await dispatch(initAuth());
        configure();
      } catch {
        // The buttons below are the way on.
      }
      if (open) setLoading(false);
    };
    void start();
    return () => {
      open = false;
    };
  }, [dispatch]);

  if (loading) {
    return (
      <View style={styles.screen}>
        <Loading />
      </View>
    );
  }
  return (
    <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <Image
        accessibilityLabel="Tervanta"
        source={images.logo}
        resizeMode="contain"
        style={styles.logo}
      />
      <IntroSlider />
      <View style={styles.buttons}>
        <IntroBtn label="Zaczynam teraz!" handlePress={() => navigate('SignUp')} />
        <IntroBtnSignIn handlePress={() => navigate('SignIn')} />
      </View>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  logo: {
    alignSelf: 'center',
    width: 200,
    height: 30,
    marginVertical: 20,
    tintColor: theme.colorPrimary,
  },
  buttons: { padding: 20 },
}));
