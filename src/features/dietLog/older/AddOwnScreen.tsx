/*
 * Draws two tabs with empty pages, and below them the buttons that lead to the screens for a new
 * product and a new meal. One loading state, held in `own`, serves twice: `Loaded` wraps the
 * content with it, and the reload button in the header calls its `reload`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderBtnReload } from '@/components/header/HeaderBtnReload';
import { SwipeTabs } from '@/components/tabs/SwipeTabs';
import { navigate } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import { CreateButtons } from '../parts/CreateButtons';
import { useLoadedOwnItems } from '@/features/products/useLoadedOwnItems';
import { Loaded } from '@/components/Loaded';
import { useHeader } from '@/core/navigation/useHeader';

/**
 * `as const` keeps the keys as literal types and makes the list read-only. The order matters,
 * since the selected tab is kept as an index.
 */
const tabs = [
  { key: 'products', label: 'Produkty' },
  { key: 'meals', label: 'Posiłki' },
] as const;

/** Where own products and meals are made. They are logged elsewhere, so nothing is listed. */
export function AddOwnScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  // A position in `tabs`, not a key. It moves the tabs only; the two buttons below are the same on
  // both.
  const [index, setIndex] = useState(0);
  const own = useLoadedOwnItems();
  useHeader({ headerRight: () => <HeaderBtnReload handlePress={own.reload} /> });

  return (
    <View style={styles.screen}>
      <Loaded of={own}>
        <SwipeTabs tabs={tabs} index={index} onChange={setIndex} renderPage={() => null} />
        <View style={[styles.buttons, { paddingBottom: insets.bottom + 10 }]}>
          <CreateButtons
            newProduct={() => navigate('DietLogAddOwnProduct')}
            newMeal={() => navigate('DietLogAddOwnMeal')}
          />
        </View>
      </Loaded>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  buttons: { flexDirection: 'row', gap: 16, padding: 10 },
}));
