/*
 * Shows the records of the marked motivators, which come from the service, while the marks
 * themselves live in the store. A change of the marks leads to a quiet reload, so a heart pressed
 * on a card here also renews the list. An empty answer gives a hint in place of the list.
 */
import { View } from 'react-native';
import { List } from '@/components/List';
import { Loaded } from '@/components/Loaded';
import { NoFavorites } from '@/components/NoFavorites';
import { useLoaded } from '@/core/loading/useLoaded';
import { useReloadOnChange } from '@/core/loading/useReloadOnChange';
import { useAppSelector } from '@/core/store/useAppSelector';
import { useTheme } from '@/core/theme/useTheme';
import { getFavoritesAPI } from '../requests';
import { getFavorites } from '../selectors';
import { Motivation } from './Motivation';

/** The motivators that the user has marked. */
export default function MotivationsFavoritesScreen() {
  const { bg } = useTheme();
  const favorites = useLoaded(getFavoritesAPI);
  // The ids become one string, such as '3,7', so a new array with the same ids in the same order
  // gives an equal key and counts as no change.
  useReloadOnChange(String(useAppSelector(getFavorites)), favorites.reloadQuietly);
  return (
    <View style={{ flex: 1, backgroundColor: bg }}>
      <Loaded of={favorites}>
        {(items) =>
          items.length > 0 ? (
            <List
              data={items}
              keyExtractor={({ id }) => String(id)}
              renderItem={({ item }) => <Motivation data={item} />}
            />
          ) : (
            <NoFavorites
              title="Tu pojawią się Twoje ulubione motywatory."
              text="Wybierz te, które najlepiej na Ciebie działają."
            />
          )
        }
      </Loaded>
    </View>
  );
}
