import { useNavigation, useScrollToTop } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { HeaderBtnSettings } from '@/components/header/HeaderBtnSettings';
import { MenuBasicList, type MenuBasicListItem } from '@/components/MenuBasicList';
import { MenuList } from '@/components/MenuList';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { manageErrors } from '@/core/errors/manageErrors';
import { navigate } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { logout } from '@/features/account/actions/logout';
import { hasNewMessage, isKids } from '@/features/account/selectors';
import { permissions } from '@/platform/permissions';
import { AppVersion } from './AppVersion';
import { ContactPin } from './ContactPin';
import { chat, menuMain, menuMainKids } from './menus';
import { ThemeSettings } from './ThemeSettings';

const purchases: MenuBasicListItem[] = [
  { id: 'orders', title: 'Twoje zamówienia', navigate: { routeName: 'OrdersBrowse' } },
  {
    id: 'questionnaire',
    title: 'Podgląd ankiety',
    navigate: { routeName: 'QuestionnairePreview' },
  },
];

/** Who is signed in, the display mode, and the way to the account and out of it. */
export default function MoreHomeScreen() {
  const styles = useStyles();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { userName, userEmail, userGender } = useAppSelector((state) => state.auth);
  const isKidsAccount = useAppSelector(isKids);
  const newMessage = useAppSelector(hasNewMessage);
  const scroll = useRef<ScrollView>(null);
  useScrollToTop(scroll);

  useLayoutEffect(() => {
    navigation.setOptions({
      title: `Hej ${userName}!`,
      headerRight: () => <HeaderBtnSettings handlePress={() => navigate('SettingsBrowse')} />,
    });
  }, [navigation, userName]);

  const items: MenuBasicListItem[] = [
    ...(isKidsAccount ? [] : purchases),
    { id: 'challenges', title: 'Twoje wyzwania', navigate: { routeName: 'ChallengesBrowse' } },
    { id: 'badges', title: 'Twoje osiągnięcia', navigate: { routeName: 'BadgesBrowse' } },
    { id: 4, title: 'Ustawienia konta', navigate: { routeName: 'SettingsBrowse' } },
    { id: 6, title: 'Ustawienia aplikacji', action: () => permissions.openSettings() },
    { id: 9, title: 'Informacje prawne', navigate: { routeName: 'LegalBrowse' } },
    { id: 3, title: 'Wyloguj się', action: () => dispatch(logout()).catch(manageErrors) },
  ];

  return (
    <ScrollView ref={scroll} style={styles.screen} contentContainerStyle={styles.content}>
      {/* A long address takes a line of its own. */}
      <View style={styles.account}>
        <Text style={styles.accountText} numberOfLines={1}>
          {`Jesteś ${userGender === 'female' ? 'zalogowana' : 'zalogowany'} na koncie`}
        </Text>
        <TextSemiBold style={styles.accountText} numberOfLines={1}>
          {userEmail}
        </TextSemiBold>
      </View>
      <View style={styles.features}>
        <MenuList items={isKidsAccount ? menuMainKids : menuMain} />
        {!isKidsAccount && <MenuList items={[{ ...chat, chat: newMessage }]} />}
      </View>
      <ThemeSettings />
      <View style={styles.menu}>
        <MenuBasicList items={items} />
      </View>
      <ContactPin />
      <AppVersion />
    </ScrollView>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { padding: 16 },
  account: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  features: { gap: 15, marginTop: 15 },
  menu: { marginHorizontal: -10 }, // its rows begin where the texts and cards do
  accountText: { color: theme.colorPrimary, fontSize: 15 },
}));
