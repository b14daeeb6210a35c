import { memo } from 'react';
import { SectionList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { navigate } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import type { Product } from '../records';

export type ResultSection = { title: string; data: Product[] };

type Props = { items: ResultSection[]; date: string; lp: number };

/** What a search found; a section that found nothing doesn't show. */
export function SearchResult({ items, date, lp }: Props) {
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  return (
    <SectionList
      sections={items.filter(({ data }) => data.length > 0)}
      keyExtractor={({ id }) => String(id)}
      renderSectionHeader={({ section }) => (
        <Text accessibilityRole="header" style={styles.title}>
          {section.title}
        </Text>
      )}
      renderItem={({ item }) => <SearchListItem data={item} date={date} lp={lp} />}
      keyboardShouldPersistTaps="handled"
      stickySectionHeadersEnabled={false}
      initialNumToRender={14}
      maxToRenderPerBatch={10}
      windowSize={7}
      contentContainerStyle={{ paddingBottom: insets.bottom + 16 }}
    />
  );
}

type ItemProps = { data: Product; date: string; lp: number };

/** By hand: the list draws only rows anew whose product has changed. */
const SearchListItem = memo(function SearchListItem({ data, date, lp }: ItemProps) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity
      accessibilityLabel={data.value}
      onPress={() => navigate('DietLogProduct', { product: data, date, meal_lp: lp, mode: 'add' })}
      style={styles.row}
    >
      <Picture uri={data.img} placeholder="meal_placeholder" style={styles.picture} />
      <Text numberOfLines={1} style={styles.name}>
        {data.value}
      </Text>
      <View style={styles.chevron}>
        <Icon name="chevron-forward" size={19} color={theme.inputPlaceholder} />
      </View>
    </PressableOpacity>
  );
});

const useStyles = makeStyles((theme) => ({
  title: {
    paddingTop: 16,
    paddingBottom: 6,
    paddingHorizontal: 16,
    fontSize: 13,
    lineHeight: 17,
    color: theme.inputPlaceholder,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 57,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  picture: {
    width: 40,
    height: 40,
    borderRadius: 8,
    backgroundColor: theme.borderColorLightSecond,
  },
  name: { flex: 1, fontSize: 16, color: theme.colorPrimary },
  chevron: { paddingLeft: 12, borderLeftWidth: 1, borderLeftColor: theme.borderColorLight },
}));
