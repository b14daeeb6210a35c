import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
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
import { hasNewMessage, isActiveStudio, isKids } from '@/features/account/selectors';
import { UserAvatarField } from '@/features/social/profile/UserAvatarField';
import { openAddress } from '@/platform/openAddress';
import { hasGoogleFit, openGoogleFit } from '@/platform/openGoogleFit';
import { permissions } from '@/platform/permissions';
import { showAlert } from '@/platform/showAlert';
import { AppShare } from './AppShare';
import { AppVersion } from './AppVersion';
import { BadgesWidget } from './BadgesWidget';
import { ContactPin } from './ContactPin';
import { LocalStudiosWidget } from './LocalStudiosWidget';
import { chat, menuInfo, menuInfoKids, menuMain, menuMainKids } from './menus';
import { PlanDurationBar } from './PlanDurationBar';
import { ThemeSettings } from './ThemeSettings';
import { useHeader } from '@/core/navigation/useHeader';

/** Everything that has no tab of its own, and the way out. */
export default function MoreHomeScreen() {
  const styles = useStyles();
  const userName = useAppSelector(({ auth }) => auth.userName);
  const isNewMessage = useAppSelector(hasNewMessage);
  const hasStudio = useAppSelector(isActiveStudio);
  const isKidsAccount = useAppSelector(isKids);
  const infoRows = useInfoRows();
  const scroll = useRef<ScrollView>(null);
  useScrollToTop(scroll);

  useHeader({
    title: `Hej ${userName}!`,
    headerRight: () => <HeaderBtnSettings handlePress={() => navigate('SettingsBrowse')} />,
  });

  return (
    <ScrollView ref={scroll} style={styles.screen} contentContainerStyle={styles.content}>
      <View>
        <LoggedInfo />
        <PlanDurationBar />
      </View>
      <MenuList items={isKidsAccount ? menuMainKids : menuMain} />
      {!isKidsAccount && <MenuList items={chat.map((row) => ({ ...row, chat: isNewMessage }))} />}
      {hasStudio && <LocalStudiosWidget />}
      <View style={styles.avatar}>
        <UserAvatarField size={160} />
      </View>
      <BadgesWidget />
      <AppShare />
      <View>
        <ThemeSettings />
        <View style={styles.menu}>
          <MenuBasicList items={infoRows} />
        </View>
      </View>
      <View>
        <ContactPin />
        <AppVersion />
      </View>
    </ScrollView>
  );
}

function LoggedInfo() {
  const styles = useStyles();
  const { userEmail, userGender } = useAppSelector((state) => state.auth);
  return (
    // A long address takes a line of its own.
    <View style={styles.account}>
      <Text style={styles.accountText} numberOfLines={1}>
        {`Jesteś ${(userGender || 'male') === 'male' ? 'zalogowany' : 'zalogowana'} na koncie`}
      </Text>
      <TextSemiBold style={styles.accountText} numberOfLines={1}>
        {userEmail}
      </TextSemiBold>
    </View>
  );
}

/** The information menu, with what its rows without a route do. */
function useInfoRows(): MenuBasicListItem[] {
  const dispatch = useAppDispatch();
  const isKidsAccount = useAppSelector(isKids);
  const actions: Record<string, () => unknown> = {
    3: () => dispatch(logout()).catch(manageErrors),
    6: () => permissions.openSettings(),
    8: showGoogleFit,
  };
  return (isKidsAccount ? menuInfoKids : menuInfo)
    .filter(({ id }) => id !== 8 || hasGoogleFit)
    .map((row) => ({ ...row, action: actions[row.id] }));
}

const GOOGLE_FIT_IN_STORE =
  'https://play.google.com/store/apps/details?id=com.google.android.apps.fitness';

function showGoogleFit(): void {
  try {
    openGoogleFit();
  } catch {
    showAlert('', 'Nie udało się otworzyć tej aplikacji', [
      { text: 'Anuluj', style: 'cancel' },
      {
        text: 'Pobierz aplikację',
        style: 'destructive',
        onPress: () => void openAddress(GOOGLE_FIT_IN_STORE).catch(() => undefined),
      },
    ]);
  }
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { gap: 16, padding: 16 },
  account: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  avatar: { alignItems: 'center' },
  menu: { marginHorizontal: -10 }, // its rows begin where the texts and cards do
  accountText: { color: theme.colorPrimary, fontSize: 15 },
}));
