/*
 * Draws one button for each route in the navigator's state and turns a press into a `tabPress`
 * event first, then a navigate action. It holds no state of its own: `state.index` tells which tab
 * is open, and captions and pictures come from the options found under each route's key. The bar
 * changes once the navigator has handled the action and passes a new `state`.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions } from '@react-navigation/native';
import { View } from 'react-native';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { makeStyles } from '@/core/theme/makeStyles';

const HEIGHT = 56;

/** The main tabs' buttons. The kit's own bar has three times as many parts, and every start draws them. */
export function MainTabBar({ state, descriptors, navigation, insets }: BottomTabBarProps) {
  const styles = useStyles();

  // Listeners hear a press on the open tab too, with both flags in `data` true. The event has to
  // go out before the action, since a listener can prevent the move.
  const open = ({ key, name, params }: (typeof state.routes)[number], isOpen: boolean) => {
    const { defaultPrevented } = navigation.emit({
      type: 'tabPress',
      target: key,
      canPreventDefault: true,
      data: { behavior: { scrollToTop: isOpen, popToTop: isOpen } },
    });
    if (isOpen || defaultPrevented) return;
    // `target` names the tabs' own state, so the action is handled here and not by a navigator
    // inside the open tab.
    navigation.dispatch({ ...CommonActions.navigate(name, params), target: state.key });
  };

  // The inset is added to the height and taken off again as padding: with an inset of 34 the bar
  // is 90 high and the buttons keep their 56.
  return (
    <View
      role="tablist"
      style={[styles.bar, { height: HEIGHT + insets.bottom, paddingBottom: insets.bottom }]}
    >
      {state.routes.map((route, index) => {
        const isOpen = index === state.index;
        const { title, tabBarIcon, tabBarAccessibilityLabel } = descriptors[route.key]!.options;
        return (
          <PressableOpacity
            key={route.key}
            role="tab"
            aria-label={tabBarAccessibilityLabel}
            aria-selected={isOpen}
            onPress={() => open(route, isOpen)}
            style={styles.tab}
          >
            {tabBarIcon?.({ focused: isOpen, color: '', size: 24 })}
            <Text
              numberOfLines={1}
              maxFontSizeMultiplier={1.3} // or "Społeczność" is cut on a small phone
              style={[styles.label, isOpen && styles.openLabel]}
            >
              {title}
            </Text>
          </PressableOpacity>
        );
      })}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  bar: {
    flexDirection: 'row',
    backgroundColor: theme.tabBarBg,
    boxShadow: '0px 0px 8px rgba(0, 0, 0, 0.09)',
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 3 },
  label: { fontSize: 9, lineHeight: 12, fontWeight: '700', color: theme.tabBarItem },
  openLabel: { color: theme.tabBarItemActive },
}));
