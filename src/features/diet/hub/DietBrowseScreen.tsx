import { useScrollToTop } from '@react-navigation/native';
import { useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MenuList } from '@/components/MenuList';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { hasPlayService, isKids } from '@/features/account/selectors';
import { HorizontalWidget } from '@/features/articles/HorizontalWidget';
import { DayMealWidget } from '../dayMeal/DayMealWidget';
import { DietWidget } from './DietWidget';
import { DietPlanWidget } from './DietPlanWidget';
import { menuList, menuListKids, supplementation } from './menus';

/** The hub of everything about the diet. It has no header and loads nothing: its parts do. */
export default function DietBrowseScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const scroll = useRef<ScrollView>(null);
  const isKidsAccount = useAppSelector(isKids);
  const hasPlay = useAppSelector(hasPlayService);
  useScrollToTop(scroll);

  return (
    <View style={[styles.screen, { marginTop: insets.top }]}>
      <ScrollView ref={scroll}>
        <View style={styles.column}>
          {!isKidsAccount && <DietPlanWidget />}
          {!isKidsAccount && <MenuList items={supplementation} />}
          <DietWidget />
          <MenuList items={isKidsAccount ? menuListKids : menuList} />
        </View>
        {hasPlay && <DayMealWidget />}
        {!isKidsAccount && (
          <>
            <HorizontalWidget target="dieta-1" size={0.75} />
            <HorizontalWidget target="dieta-2" size={0.6} />
          </>
        )}
      </ScrollView>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  column: { gap: 16, padding: 16 },
}));
