/*
 * Shows the page whose address comes with the route, under a header with a single close button. An
 * event named in the route is registered when the screen opens, and a new attempt at loading
 * replaces the whole web page component.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeaderTitleBtnClose } from '@/components/header/HeaderTitleBtnClose';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useCloseScreen } from '@/core/navigation/useCloseScreen';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { registerEvent } from '@/features/account/actions/registerEvent';
import { openAddress } from '@/platform/openAddress';
import { WebPage } from '@/components/webPages/WebPage';
import { useHeader } from '@/core/navigation/useHeader';

/** One page of the web under a title, such as the terms. Its links open outside the app. */
export default function StaticWebviewScreen() {
  const close = useCloseScreen();
  const dispatch = useAppDispatch();
  const params = useRouteParams('StaticWebviewModal');
  const { title = 'Strona', url, eventName, eventData } = params;
  // The number is part of the key below: going from 1 to 2 makes React drop the failed WebPage and
  // mount a new one with fresh state.
  const [attempt, setAttempt] = useState(1);

  useHeader({
    headerBackVisible: false,
    headerLeft: () => <HeaderTitleBtnClose full title={title} handlePress={close} />,
  });

  useEffect(() => {
    if (eventName) void dispatch(registerEvent(eventName, eventData));
  }, [dispatch, eventName, eventData]);

  // The false tells WebPage not to follow the link itself; a failure to open it elsewhere is
  // ignored.
  const openOutside = (address: string) => {
    openAddress(address).catch(() => undefined);
    return false;
  };

  return (
    <View style={styles.screen}>
      {url !== '' && (
        <WebPage
          key={`${url} ${attempt}`}
          address={url}
          mayGo={openOutside}
          onRetry={() => setAttempt(attempt + 1)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#fff' },
});
