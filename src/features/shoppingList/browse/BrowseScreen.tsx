/*
 * Shows the shopping lists with their progress and lets the user open, remove or create one.
 * `useBrowseData` owns the data: it loads the summaries, loads them again when `refreshList` is
 * raised while the screen has the focus, and takes out a list once it is removed. The ids it reads
 * also go to the store as `shownIds`, by which `makeList` can tell a new list from an older one.
 * The components below draw what the hook gives and pass `removeList` down to the menu of each
 * row.
 */
import { useIsFocused } from '@react-navigation/native';
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderBtnReloadAsync } from '@/components/header/HeaderBtnReloadAsync';
import { FloatingButton } from '@/components/FloatingButton';
import { Icon } from '@/components/Icon';
import { List } from '@/components/List';
import { LoadingLayer } from '@/components/LoadingLayer';
import { LoadingError } from '@/components/LoadingError';
import { PopupMenu } from '@/components/PopupMenu';
import { PressableOpacity } from '@/components/PressableOpacity';
import { SkeletonRows } from '@/components/Skeleton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { isAnswerLost } from '@/core/api/client';
import { checkAuthError } from '@/core/errors/checkAuthError';
import { getSaidText } from '@/core/errors/getErrorText';
import { useLoaded } from '@/core/loading/useLoaded';
import { useQuietTries } from '@/core/loading/useQuietTries';
import { useOnNewVisit } from '@/core/loading/useOnNewVisit';
import { navigate } from '@/core/navigation/navigate';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { getPlanShoppingListService } from '@/features/account/selectors';
import type { ShoppingListSummary } from '../records';
import { removeList as removeListOnService } from '../actions';
import { getAllAPI } from '../requests';
import { setState, updateAllowRefreshList } from '../store';
import { NoLists } from './NoLists';
import { notifyFailure } from '@/components/alerts/notifyFailure';
import { notifySuccess } from '@/components/alerts/notifySuccess';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import { isSameId } from '@/core/lists/isSameId';
import { useHeader } from '@/core/navigation/useHeader';
import type { RecordId } from '@/core/RecordId';

/** All shopping lists, with how much of each is bought. */
export default function BrowseScreen() {
  const styles = useStyles();
  const { status, data, failure, reload, removeList } = useBrowseData();
  useHeader({ headerRight: () => <HeaderBtnReloadAsync handlePress={reload} /> });

  if (status === 'error') {
    return (
      <View style={styles.screen}>
        <LoadingError errorText={getSaidText(failure)} handleAction={reload} />
      </View>
    );
  }
  // During a reload the old rows stay visible with the loading layer added; the skeleton is only
  // for the time without data.
  return (
    <View style={styles.screen}>
      {data ? <ShoppingLists items={data.items} removeList={removeList} /> : <SkeletonRows />}
      {data && status === 'reloading' && <LoadingLayer />}
    </View>
  );
}

/** The lists' summaries. They load again when a list has changed and somebody looks at them. */
function useBrowseData() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // Raised by `makeList` among others, and lowered at the start of each full load.
  const isOutdated = useAppSelector(({ shoppingList }) => shoppingList.refreshList);
  // A new `refreshDate` in the route asks for a reload. The same value again does nothing, as the
  // effect depends on it.
  const { refreshDate } = useRouteParams('ShoppingList24Browse') ?? {};

  // Stands before `useLoaded`: so the first load lowers the mark again, and no second one follows.
  useEffect(() => {
    if (refreshDate) dispatch(updateAllowRefreshList(true));
  }, [dispatch, refreshDate]);

  // Full loads and quiet reads both come through here, so `shownIds` is renewed with each answer.
  // `makeList` sets it to undefined when it is done, and asks the service itself if it is still
  // undefined the next time.
  const readLists = async () => {
    const answer = await getAllAPI();
    dispatch(setState({ shownIds: answer.items.map(({ id }) => id) }));
    return answer;
  };
  const loaded = useLoaded(
    async () => {
      // Lowered first, so that a change made during the load raises it again.
      dispatch(updateAllowRefreshList(false));
      try {
        return await readLists();
      } catch (error) {
        // A failed load has not brought the change in, so the mark goes up again; otherwise the
        // change would be forgotten.
        dispatch(updateAllowRefreshList(true));
        // Thrown on, so that `useLoaded` still learns of the failure.
        throw error;
      }
    },
    { onFailure: checkAuthError },
  );

  // As an effect event it calls the latest `reload` without being a dependency, so the effect runs
  // only when `mustReload` changes.
  const reload = useEffectEvent(loaded.reload);
  // False while a load is under way, as the status isn't 'loaded' then. A mark raised during a
  // load therefore turns this from false to true once the load is over, which runs the effect
  // again. Without focus the mark just waits.
  const mustReload = isFocused && isOutdated && loaded.status === 'loaded';
  useEffect(() => {
    if (mustReload) void reload();
  }, [mustReload]);

  /** A removal got no answer: the lists are read again, without a word, until the service answers. */
  const [isUnsure, setIsUnsure] = useState(false);
  // Without an answer it returns early and leaves both the rows and `isUnsure` as they are, so the
  // tries can go on. With one, the rows are replaced and the doubt is over, for several unsure
  // removals at once.
  const readQuietly = async () => {
    const answer = await readLists().catch(() => undefined);
    if (!answer) return;
    loaded.change(() => answer);
    setIsUnsure(false);
  };
  useQuietTries(isUnsure, readQuietly);
  useOnNewVisit(readQuietly); // somebody else may have made or filled one

  // Resolves after a failure too, as the user is told of it here. The row goes only after the
  // removal has succeeded, never in advance.
  const removeList = async (id: RecordId) => {
    try {
      await dispatch(removeListOnService(id));
    } catch (failure) {
      if (isAnswerLost(failure)) setIsUnsure(true); // another one's removal may be unsure already
      return notifyFailure(failure, 'Wystapił problem z usunięciem listy');
    }
    // Takes out the one row without another request. The function filters the answer it is handed,
    // not the `data` of this render, so that two removals running side by side don't bring back
    // each other's row.
    loaded.change((answer) => ({
      ...answer,
      items: answer.items.filter((item) => !isSameId(item.id, id)),
    }));
    notifySuccess('Lista zakupowa została usunięta.', 5000);
  };

  return { ...loaded, removeList };
}

type ShoppingListsProps = {
  items: ShoppingListSummary[];
  removeList: (id: RecordId) => Promise<void>;
};

/**
 * Rows are shaded by turns: `even` counts from one, so index 1, the second row, is the first
 * shaded one.
 */
function ShoppingLists({ items, removeList }: ShoppingListsProps) {
  const styles = useStyles();
  return (
    <>
      <List
        data={items}
        keyExtractor={({ id }) => String(id)}
        initialNumToRender={12}
        renderItem={({ item, index }) => (
          <ListItem data={item} removeList={removeList} even={index % 2 === 1} />
        )}
        ListEmptyComponent={NoLists}
        contentContainerStyle={styles.content}
      />
      <CreateBtns />
    </>
  );
}

type ListItemProps = {
  data: ShoppingListSummary;
  removeList: (id: RecordId) => Promise<void>;
  even: boolean;
};

/**
 * The menu stands beside the pressable area, not inside it, so a tap on the menu doesn't open the
 * list as well. The label puts the counter into words: 2 of 3 is read as 'kupione 2 z 3'.
 */
const ListItem = memo(function ListItem({ data, removeList, even }: ListItemProps) {
  const styles = useStyles();
  const theme = useTheme();
  const { id, title, from_date, to_date, color, total, checked } = data;
  const open = () => navigate('ShoppingList24Preview', { id });
  // A missing date leaves its side blank: '2027-03-02' without an end gives '2027-03-02 - '. With
  // neither date the text is not drawn.
  const dates = `${from_date ?? ''} - ${to_date ?? ''}`;
  return (
    <View style={[styles.item, even && styles.evenItem]}>
      <PressableOpacity
        accessibilityLabel={`${title}, kupione ${checked} z ${total}`}
        onPress={open}
        style={styles.itemButton}
      >
        <View style={styles.itemTexts}>
          <TextSemiBold numberOfLines={2} style={styles.itemTitle}>
            {title}
          </TextSemiBold>
          {(from_date || to_date) && <Text style={styles.itemDates}>{dates}</Text>}
        </View>
        <Icon name="chevron-forward" size={16} color={theme.colorSecondary} />
        <View style={[styles.counter, { backgroundColor: color || '#000' }]}>
          <TextSemiBold style={styles.counterText}>{`${checked}/${total}`}</TextSemiBold>
        </View>
      </PressableOpacity>
      <BtnMenu title={title} handlePreview={open} removeList={() => removeList(id)} />
    </View>
  );
});

type BtnMenuProps = {
  title: string;
  handlePreview: () => void;
  removeList: () => Promise<void>;
};

function BtnMenu({ title, handlePreview, removeList }: BtnMenuProps) {
  const styles = useStyles();
  const theme = useTheme();
  // Each row has its own `pending`, so a removal under way in one leaves the menus of the others
  // usable.
  const remove = useOnePressAtATime(removeList);

  // The spinner replaces the whole menu, so the removal can't be chosen again meanwhile. It has
  // the same 48 by 48 box, which keeps the row from shifting.
  if (remove.pending) {
    return (
      <View style={styles.menu}>
        <ActivityIndicator accessibilityLabel="Usuwanie listy" size="small" color="#999999" />
      </View>
    );
  }
  return (
    <PopupMenu
      label={`Opcje listy ${title}`}
      items={[
        { label: 'Podgląd listy', icon: 'eye', onPress: handlePreview },
        {
          label: 'Usuń listę',
          icon: 'trash',
          color: theme.danger,
          ruled: true,
          onPress: remove.press,
        },
      ]}
      style={styles.menu}
    >
      <Icon name="ellipsis-vertical" size={20} color={theme.colorPrimary} />
    </PopupMenu>
  );
}

/**
 * The buttons float over the list, 16 above the safe area: with a bottom inset of 34 they end 50
 * from the edge. The second one is there only if the plan's shopping list service is `available`.
 */
function CreateBtns() {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const { available } = useAppSelector(getPlanShoppingListService);
  return (
    <View style={[styles.createButtons, { bottom: bottom + 16 }]}>
      <FloatingButton label="Utwórz listę" onPress={() => navigate('ShoppingListAdd')} />
      {available && (
        <FloatingButton
          label="Wygeneruj listę z diety"
          color={GREEN}
          onPress={() => navigate('ShoppingList24GenerateFromDiet')}
        />
      )}
    </View>
  );
}

/**
 * May stand below `CreateBtns`, as it is read only when that renders, after the module has been
 * evaluated.
 */
const GREEN = '#4abf42';

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { paddingBottom: 160 }, // the last row stays above the buttons
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 68,
    borderBottomWidth: 1,
    borderColor: theme.borderColorLight,
  },
  evenItem: { backgroundColor: theme.mode === 'light' ? 'rgba(0, 0, 0, 0.03)' : '#1e2027' },
  itemButton: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 10,
    paddingLeft: 16,
  },
  itemTexts: { flex: 1, gap: 2 },
  itemTitle: { fontSize: 17, color: theme.colorPrimary },
  itemDates: { fontSize: 13, color: theme.colorSecondary },
  counter: { minWidth: 56, paddingVertical: 6, paddingHorizontal: 8, borderRadius: 8 },
  counterText: { fontSize: 15, color: '#fff', textAlign: 'center' },
  menu: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  createButtons: { position: 'absolute', right: 16, alignItems: 'flex-end', gap: 10 },
}));
