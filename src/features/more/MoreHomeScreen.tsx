/*
 * Composes the scrolling home of the tab from account line, plan bar, menus, widgets, theme switch
 * and version. Four store values steer it: the name goes into the header, the unread flag into the
 * chat row, the kids flag swaps both menus and drops the chat, and the studio flag adds the studio
 * card. ContactPin and PlanDurationBar read the store themselves and may render nothing.
 */
import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { HeaderBtnSettings } from '@/components/header/HeaderBtnSettings';
import { MenuBasicList } from '@/components/MenuBasicList';
import { MenuList } from '@/components/MenuList';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate } from '@/core/navigation/navigate';
import { useHeader } from '@/core/navigation/useHeader';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { hasNewMessage, isActiveStudio, isKids } from '@/features/account/selectors';
import { UserAvatarField } from '@/features/social/profile/UserAvatarField';
import { AppShare } from './AppShare';
import { AppVersion } from './AppVersion';
import { BadgesWidget } from './BadgesWidget';
import { ContactPin } from './ContactPin';
import { LocalStudiosWidget } from './LocalStudiosWidget';
import { chat, menuInfo, menuInfoKids, menuMain, menuMainKids } from './menus';
import { PlanDurationBar } from './PlanDurationBar';
import { ThemeSettings } from './ThemeSettings';

/** Everything that has no tab of its own, and the way out. */
export default function MoreHomeScreen() {
  const styles = useStyles();
  const userName = useAppSelector(({ auth }) => auth.userName);
  const isNewMessage = useAppSelector(hasNewMessage);
  const hasStudio = useAppSelector(isActiveStudio);
  const isKidsAccount = useAppSelector(isKids);
  // useScrollToTop scrolls this view back to the top when the tab is pressed while already in
  // focus; the ref has to reach the ScrollView below for that.
  const scroll = useRef<ScrollView>(null);
  useScrollToTop(scroll);

  useHeader({
    title: `Hej ${userName}!`,
    headerRight: () => <HeaderBtnSettings handlePress={() => navigate('SettingsBrowse')} />,
  });

  // content puts a gap of 16 between direct children. Inner Views group parts that stand closer
  // together or may be null, such as LoggedInfo with PlanDurationBar, where the bar brings its own
  // marginTop of 10. The chat rows are spread into new objects, since the imported array is shared
  // and must not be changed by a render.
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
          <MenuBasicList items={isKidsAccount ? menuInfoKids : menuInfo} />
        </View>
      </View>
      <View>
        <ContactPin />
        <AppVersion />
      </View>
    </ScrollView>
  );
}

/**
 * Polish shows the gender in the participle: a missing or empty userGender counts as 'male' and
 * gives 'zalogowany', while a value other than 'male' gives 'zalogowana'.
 */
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

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { gap: 16, padding: 16 },
  account: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 4 },
  avatar: { alignItems: 'center' },
  menu: { marginHorizontal: -10 }, // its rows begin where the texts and cards do
  accountText: { color: theme.colorPrimary, fontSize: 15 },
}));
