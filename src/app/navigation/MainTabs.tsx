/*
 * Sets up the bottom tabs of the app, with MainTabBar as their bar and a TabScene around each
 * screen. Three values from the store decide what varies: which route stands fourth, and whether
 * Social and TabMore have a dot. The options made by `tab` travel through the navigator's
 * descriptors to MainTabBar, which calls `tabBarIcon` with the focus.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useAppSelector } from '@/core/store/useAppSelector';
import { FollowProfile } from '@/features/account/FollowProfile';
import { hasNewMessage, hasSocialEnabled } from '@/features/account/selectors';
import { hasNewPosts } from '@/features/social/feedMarker';
import { MainTabBar } from './MainTabBar';
import { TabIcon } from './TabIcon';
import { tabs } from './tabs';
import { TabScene } from './TabScene';

const Tabs = createBottomTabNavigator();

/** The signed-in user's home. The fourth tab depends on the account. */
export default function MainTabs() {
  const isSocial = useAppSelector(hasSocialEnabled);
  const newPosts = useAppSelector(hasNewPosts);
  const newMessage = useAppSelector(hasNewMessage);

  // The dot is also put into words for screen readers: with it the label is "Społeczność, nowe",
  // while the title beneath the picture stays "Społeczność". `picture` need not equal the route's
  // name, as TabMore with "More" shows.
  const tab = (label: string, picture: string, hasDot = false) => ({
    title: label,
    tabBarAccessibilityLabel: hasDot ? `${label}, nowe` : label,
    tabBarIcon: ({ focused }: { focused: boolean }) => (
      <TabIcon picture={picture} focused={focused} hasDot={hasDot} />
    ),
  });

  // FollowProfile stands beside the navigator, so it stays mounted whichever tab is open.
  return (
    <>
      <FollowProfile />
      <Tabs.Navigator
        screenLayout={({ children }) => <TabScene>{children}</TabScene>}
        screenOptions={{ headerShown: false }}
        tabBar={(props) => <MainTabBar {...props} />}
      >
        <Tabs.Screen
          name="Dashboard"
          component={tabs.Dashboard}
          options={tab('Start', 'Dashboard')}
        />
        <Tabs.Screen name="Diet" component={tabs.Diet} options={tab('Odżywianie', 'Diet')} />
        <Tabs.Screen
          name="Training"
          component={tabs.Training}
          options={tab('Ćwiczenia', 'Training')}
        />
        {isSocial ? (
          <Tabs.Screen
            name="Social"
            component={tabs.Social}
            options={tab('Społeczność', 'Social', newPosts)}
          />
        ) : (
          <Tabs.Screen name="Movara" component={tabs.Movara} options={tab('Movara', 'Movara')} />
        )}
        <Tabs.Screen
          name="TabMore"
          component={tabs.TabMore}
          options={tab('Więcej', 'More', Boolean(newMessage))}
        />
      </Tabs.Navigator>
    </>
  );
}
