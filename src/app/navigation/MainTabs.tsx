import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useTheme } from '@/core/theme/useTheme';
import { hasNewMessage, hasSocialEnabled } from '@/features/account/selectors';
import { hasNewPosts } from '@/features/social/feedMarker';
import { TabIcon } from './TabIcon';
import { tabs } from './tabs';
import { TabScene } from './TabScene';

const Tabs = createBottomTabNavigator();
const BAR_HEIGHT = 56;

/** The signed-in user's home. The fourth tab depends on the account. */
export default function MainTabs() {
  const theme = useTheme();
  const { bottom } = useSafeAreaInsets();
  const isSocial = useAppSelector(hasSocialEnabled);
  const newPosts = useAppSelector(hasNewPosts);
  const newMessage = useAppSelector(hasNewMessage);

  const tab = (label: string, picture: string, hasDot = false) => ({
    title: label,
    tabBarAccessibilityLabel: hasDot ? `${label}, nowe` : label,
    tabBarIcon: ({ focused }: { focused: boolean }) => (
      <TabIcon picture={picture} focused={focused} hasDot={hasDot} />
    ),
  });

  return (
    <Tabs.Navigator
      screenLayout={({ children }) => <TabScene>{children}</TabScene>}
      screenOptions={{
        headerShown: false,
        tabBarActiveTintColor: theme.tabBarItemActive,
        tabBarInactiveTintColor: theme.tabBarItem,
        tabBarLabelPosition: 'below-icon',
        tabBarLabelStyle: {
          fontFamily: 'Source Sans Pro',
          fontWeight: '700',
          fontSize: 9,
          lineHeight: 12,
          paddingBottom: 4,
          marginTop: -2,
        },
        tabBarStyle: {
          // The kit's own height cuts the tails off the labels' letters.
          height: BAR_HEIGHT + bottom,
          paddingTop: 4,
          backgroundColor: theme.tabBarBg,
          borderTopWidth: 0,
          boxShadow: '0px 0px 8px rgba(0, 0, 0, 0.09)',
        },
      }}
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
  );
}
