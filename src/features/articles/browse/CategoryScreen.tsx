/*
 * Lists the articles of the category whose id comes with the route.
 */
import { View } from 'react-native';
import { Loaded } from '@/components/Loaded';
import { useLoaded } from '@/core/loading/useLoaded';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useTheme } from '@/core/theme/useTheme';
import { ArticlesList } from '../ArticlesList';
import { getCategoryAPI } from '../requests';

/** The articles about one subject. */
export function CategoryScreen() {
  const { bg } = useTheme();
  const { id = 0 } = useRouteParams('Category') ?? {};
  // A missing id becomes 0 and gives an empty list without a request. `of` ties the load to the
  // id, which the function itself can't show.
  const articles = useLoaded(async () => (id ? getCategoryAPI(id) : []), { of: id });
  return (
    <View style={{ flex: 1, backgroundColor: bg }}>
      <Loaded of={articles}>{(items) => <ArticlesList items={items} />}</Loaded>
    </View>
  );
}
