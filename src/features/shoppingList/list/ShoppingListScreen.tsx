import { useNavigation } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { HeaderBtnGap } from '@/components/header/HeaderBtnGap';
import { HeaderBtnReloadAsync } from '@/components/header/HeaderBtnReloadAsync';
import { HeaderBtnShare } from '@/components/header/HeaderBtnShare';
import { LoadingError } from '@/components/LoadingError';
import { LoadingLayer } from '@/components/LoadingLayer';
import { SkeletonRows } from '@/components/Skeleton';
import { getErrorText } from '@/core/errors/getErrorText';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { makeStyles } from '@/core/theme/makeStyles';
import { shareText as openShareSheet } from '@/platform/shareText';
import { prepareListProducts, shareText } from './sections';
import { ShoppingList } from './ShoppingList';
import { useListData } from './useListData';

/** One shopping list: what to buy, aisle by aisle. */
export default function ShoppingListScreen() {
  const styles = useStyles();
  const navigation = useNavigation();
  const { id } = useRouteParams('ShoppingList24Preview') ?? {};
  const list = useListData(id ?? null);
  const { data, status, failure } = list;

  const reload = useEffectEvent(list.reload);
  const share = useEffectEvent(() => {
    if (!data || status === 'error') return;
    const message = shareText(prepareListProducts(data.products));
    openShareSheet({ title: 'Lista zakupowa', message }).catch(() => undefined);
  });

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <>
          <HeaderBtnShare handlePress={() => share()} />
          <HeaderBtnGap width="16px" />
          <HeaderBtnReloadAsync handlePress={() => reload()} />
        </>
      ),
    });
  }, [navigation]);

  const isShown = data && status !== 'error';
  return (
    <View style={styles.screen}>
      {isShown ? (
        <ShoppingList
          data={data}
          updateProduct={list.updateProduct}
          showProduct={() => undefined}
          scroll={list.scroll}
          scrollListToIngredient={list.scrollListToIngredient}
        />
      ) : (
        <SkeletonRows />
      )}
      {isShown && status === 'reloading' && <LoadingLayer />}
      {status === 'error' && (
        <View style={styles.failure}>
          <LoadingError errorText={getErrorText(failure) ?? undefined} handleAction={list.reload} />
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  failure: { position: 'absolute', inset: 0, backgroundColor: theme.bg },
}));
