/*
 * Draws the partnership screen as one scrolling form, with the current standing on top and four
 * illustrated steps below it. On mount it dispatches getStatus, and the answer reaches StatusViews
 * through the dietPartner slice of the store, not through props. A translucent cover with a
 * loading sign lies over the content until that first load has settled. Later loads, on return or
 * on reconnection, leave the cover off.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Heading } from '@/components/Heading';
import { FormScroll } from '@/components/keyboard/FormScroll';
import { Loading } from '@/components/Loading';
import { outOfReach } from '@/components/outOfReach';
import { Text } from '@/components/Text';
import { CONNECTION_MESSAGE } from '@/core/api/client';
import { images } from '@/core/images';
import { useOnReconnect } from '@/core/loading/useOnReconnect';
import { useOnReturn } from '@/core/loading/useOnReturn';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getStatus } from './actions/getStatus';
import { StatusViews } from './StatusViews';

/** The partner diet: how it stands, what can be done about it and how it works. */
export default function BrowseScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const [isInitialised, setIsInitialised] = useState(false);

  useEffect(() => {
    // The cover goes when this promise resolves. getStatus resolves after a failed request too, so
    // somebody offline still gets to the content; a rejection here would leave isInitialised false
    // and the screen covered.
    void dispatch(getStatus()).then(() => setIsInitialised(true));
  }, [dispatch]);

  // The partner may have answered meanwhile.
  useOnReturn(() => {
    // Until the first load has settled, the request of the mount effect is still under way, so a
    // return at that time asks for nothing.
    if (isInitialised) void dispatch(getStatus());
  });
  // A status that didn't come looks like that of somebody without a partner.
  const isKnown = useAppSelector(({ dietPartner }) => dietPartner.loaded);
  // The message is passed only while the first load is over and the slice is still not loaded.
  // Opened offline: isInitialised is true and isKnown false, so the message goes in with a
  // callback that loads again. Once a status is stored, isKnown is true and the argument turns
  // false.
  useOnReconnect(isInitialised && !isKnown && CONNECTION_MESSAGE, () => dispatch(getStatus()));

  // Spreading false adds no props, so outOfReach applies only under the cover. The cover comes
  // after the form because later siblings are painted on top.
  return (
    <View style={styles.screen}>
      <FormScroll {...(!isInitialised && outOfReach)}>
        <View style={styles.status}>
          <StatusViews />
        </View>
        <StepsInfo />
      </FormScroll>
      {!isInitialised && (
        <View style={[StyleSheet.absoluteFill, styles.cover]}>
          <Loading />
        </View>
      )}
    </View>
  );
}

/**
 * The order here is the order on the screen. Each text doubles as the React key in StepsInfo, so
 * no two may be equal.
 */
const STEPS = [
  {
    picture: images.diet_partner_step_1,
    text: 'Aby korzystać z diety partnerskiej, na obu kontach musi znajdować się aktywny plan dietetyczny.',
  },
  {
    picture: images.diet_partner_step_2,
    text: 'Wyślij zaproszenie partnerowi, podaj adres e-mail powiązany z jego kontem (ten, którego użył podczas rejestracji).',
  },
  {
    picture: images.diet_partner_step_3,
    text: 'Partner otrzyma Twoje zaproszenie na swoim koncie w aplikacji. Po akceptacji zaproszenia wasze konta zostaną powiązane.',
  },
  {
    picture: images.diet_partner_step_4,
    text: 'Od teraz możecie generować listy zakupowe zawierające składniki waszych posiłków oraz przeglądać dietę partnera.',
  },
];

/** How two people come to a shared diet. */
function StepsInfo() {
  const styles = useStyles();
  return (
    <View style={styles.steps}>
      <Heading size={24} style={styles.title}>
        Jak to działa?
      </Heading>
      {STEPS.map(({ picture, text }) => (
        <View key={text} style={styles.step}>
          <Image source={picture} style={styles.picture} />
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The suffix e6 is an alpha of 230 out of 255, about 90 %, so the content shows faintly through
 * the cover. Appending it to theme.bg works only while that is a six-digit hex colour.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.mode === 'light' ? '#f3f5f8' : theme.bg },
  status: { backgroundColor: theme.mode === 'light' ? theme.bg : theme.bgLight },
  cover: { backgroundColor: theme.mode === 'light' ? '#ffffffe6' : `${theme.bg}e6` },
  steps: { alignItems: 'center', gap: 28, paddingVertical: 28, paddingHorizontal: 25 },
  title: { lineHeight: 30 },
  step: { alignItems: 'center', gap: 12, maxWidth: 400 },
  picture: { width: 120, height: 120 },
  text: { fontSize: 16, lineHeight: 22, textAlign: 'center', color: theme.colorSecondary },
}));
