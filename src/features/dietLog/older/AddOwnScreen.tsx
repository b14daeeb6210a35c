import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderBtnReload } from '@/components/header/HeaderBtnReload';
import { Loading } from '@/components/Loading';
import { LoadingError } from '@/components/LoadingError';
import { SwipeTabs } from '@/components/tabs/SwipeTabs';
import { manageErrors } from '@/core/errors/manageErrors';
import { isOnItsWay } from '@/core/loading/useLoaded';
import { navigate } from '@/core/navigation/navigate';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getOwnAll } from '@/features/products/actions/getOwnAll';
import { CreateButtons } from '../parts/CreateButtons';
import { useLoadedOwnItems } from '@/features/products/useLoadedOwnItems';

const tabs = [
  { key: 'products', label: 'Produkty' },
  { key: 'meals', label: 'Posiłki' },
] as const;

/** Where own products and meals are made. They are logged elsewhere, so nothing is listed. */
export function AddOwnScreen() {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const [index, setIndex] = useState(0);
  const isLoading = isOnItsWay(useLoadedOwnItems().status);
  const isLoaded = useAppSelector(({ products }) => products.loaded);

  useLayoutEffect(() => {
    const reload = () => dispatch(getOwnAll(true)).catch(manageErrors);
    navigation.setOptions({ headerRight: () => <HeaderBtnReload handlePress={reload} /> });
  }, [navigation, dispatch]);

  if (!isLoaded) {
    if (isLoading) return <Loading />;
    return <LoadingError handleAction={() => dispatch(getOwnAll()).catch(manageErrors)} />;
  }
  return (
    <View style={styles.screen}>
      <SwipeTabs tabs={tabs} index={index} onChange={setIndex} renderPage={() => null} />
      <View style={[styles.buttons, { paddingBottom: insets.bottom + 10 }]}>
        <CreateButtons
          newProduct={() => navigate('DietLogAddOwnProduct')}
          newMeal={() => navigate('DietLogAddOwnMeal')}
        />
      </View>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  buttons: { flexDirection: 'row', gap: 16, padding: 10 },
}));
