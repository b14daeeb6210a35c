/*
 * Hosts the wizard in a stack of its own with a single screen, which gives it a header. The steps
 * aren't screens of that stack: the header's arrows dispatch goBack and goForward, which change
 * the index in the store, and the screen below follows it. The same store state decides which
 * arrows show.
 */
import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useLayoutEffect } from 'react';
import { HeaderIconBtn } from '@/components/header/HeaderIconBtn';
import { useStackOptions } from '@/components/header/useStackOptions';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { goBack, goForward } from './actions';
import { CompleteProfileScreen } from './CompleteProfileScreen';

const Stack = createNativeStackNavigator();

/** The wizard that asks a new user for the body data the app works with. */
export default function CompleteProfile() {
  // Taken outside the inner navigator, so it belongs to the outer one, and the option set below
  // applies to the wizard as a whole.
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { canBack, canForward } = useAppSelector((state) => state.completeProfile);

  // Beneath lies the intro: a swipe must not lead there.
  useLayoutEffect(() => {
    navigation.setOptions({ gestureEnabled: false });
  }, [navigation]);

  return (
    <Stack.Navigator screenOptions={useStackOptions()}>
      <Stack.Screen
        name="CompleteProfile"
        component={CompleteProfileScreen}
        options={{
          title: 'Uzupełnij profil',
          // The arrow stays visible while an answer is being sent, but goBack ignores the press
          // until then.
          headerLeft: () => canBack && <HeaderBtnBack handlePress={() => dispatch(goBack())} />,
          headerRight: () =>
            canForward && <HeaderBtnForward handlePress={() => dispatch(goForward())} />,
        }}
      />
    </Stack.Navigator>
  );
}

function HeaderBtnBack({ handlePress }: { handlePress: () => unknown }) {
  return (
    <HeaderIconBtn icon="arrow-back" label="Poprzedni krok" size={32} handlePress={handlePress} />
  );
}

function HeaderBtnForward({ handlePress }: { handlePress: () => unknown }) {
  return (
    <HeaderIconBtn icon="arrow-forward" label="Następny krok" size={32} handlePress={handlePress} />
  );
}
