/*
 * Loads the marked articles and lists them, with a strip of categories to narrow the list. The ids
 * in the store serve as a signal: when they change, the articles are loaded again. Which
 * categories can be chosen is worked out from the loaded articles on each render, so it can't
 * drift from them.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { ChoiceStrip } from '@/components/ChoiceStrip';
import { Loaded } from '@/components/Loaded';
import { NoFavorites } from '@/components/NoFavorites';
import { useLoaded } from '@/core/loading/useLoaded';
import { useReloadOnChange } from '@/core/loading/useReloadOnChange';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { ArticlesList } from '../ArticlesList';
import type { FavoriteArticle } from '../records';
import { getFavoritesAPI } from '../requests';
import { getFavorites } from '../selectors';

/** The articles that the user has marked. */
export function FavoritesScreen() {
  const styles = useStyles();
  const favorites = useLoaded(getFavoritesAPI);
  // The ids are joined into a text such as "1,2,3", so a new array with the same ids in the same
  // order counts as no change.
  useReloadOnChange(String(useAppSelector(getFavorites)), favorites.reloadQuietly);
  return (
    <View style={styles.screen}>
      <Loaded of={favorites}>
        {(items) =>
          items.length > 0 ? (
            <Chosen items={items} />
          ) : (
            <NoFavorites
              title="Tu pojawią się Twoje ulubione artykuły."
              text="Przeglądaj poszczególne kategorie artykułów i oznacz te, które są dla Ciebie wartościowe."
            />
          )
        }
      </Loaded>
    </View>
  );
}

/**
 * Free to mean no category, because getFavoritesAPI drops categories whose id is 0.
 */
const ALL = 0;

/** Marked articles, with a choice of their categories if there are several. */
function Chosen({ items }: { items: FavoriteArticle[] }) {
  const styles = useStyles();
  const [selected, setSelected] = useState(ALL);
  // Keyed by id, so two articles of category 2 give one entry; an article without a category adds
  // none and is found only under ALL.
  const names = new Map(items.flatMap(({ category: it }) => (it ? [[it.id, it.name]] : [])));
  const categories = [...names].sort(([one], [other]) => one - other);
  // The chosen category goes when the heart of its last article is taken off.
  const chosen = names.has(selected) ? selected : ALL;
  // One category would offer no real choice, so the strip needs two. `selected` itself is not
  // reset: if its category comes back while this is mounted, it is chosen again.
  return (
    <>
      {categories.length > 1 && (
        <View style={styles.categories}>
          <ChoiceStrip
            label="Kategorie"
            scrolls
            choices={[
              { value: ALL, label: 'Wszystkie' },
              ...categories.map(([value, label]) => ({ value, label })),
            ]}
            chosen={chosen}
            onChoose={setSelected}
          />
        </View>
      )}
      <ArticlesList
        items={chosen === ALL ? items : items.filter(({ category }) => category?.id === chosen)}
        choice={chosen}
      />
    </>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  categories: { paddingVertical: 10 },
}));
