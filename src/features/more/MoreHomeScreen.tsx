import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { ScrollView } from 'react-native';
import { HeaderBtnSettings } from '@/components/header/HeaderBtnSettings';
import { MenuBasicList } from '@/components/MenuBasicList';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { manageErrors } from '@/core/errors/manageErrors';
import { navigate } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { logout } from '@/features/account/actions/logout';
import { permissions } from '@/platform/permissions';
import { ThemeSettings } from './ThemeSettings';

/** Who is signed in, the display mode, and the way to the account and out of it. */
export function MoreHomeScreen() {
  const styles = useStyles();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { userName, userEmail, userGender } = useAppSelector((state) => state.auth);

  useLayoutEffect(() => {
    navigation.setOptions({
      title: `Hej ${userName}!`,
      headerRight: () => <HeaderBtnSettings handlePress={() => navigate('SettingsBrowse')} />,
    });
  }, [navigation, userName]);

  const items = [
    { id: 4, title: 'Ustawienia konta', navigate: { routeName: 'SettingsBrowse' } },
    { id: 6, title: 'Ustawienia aplikacji', action: () => permissions.openSettings() },
    { id: 3, title: 'Wyloguj się', action: () => dispatch(logout()).catch(manageErrors) },
  ];

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Text style={styles.account} numberOfLines={1}>
        {`Jesteś ${userGender === 'female' ? 'zalogowana' : 'zalogowany'} na koncie`}
      </Text>
      <TextSemiBold style={styles.account} numberOfLines={1}>
        {userEmail}
      </TextSemiBold>
      <ThemeSettings />
      <MenuBasicList items={items} />
    </ScrollView>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { padding: 15 },
  account: { color: theme.colorPrimary, fontSize: 15, paddingHorizontal: 10 },
}));
