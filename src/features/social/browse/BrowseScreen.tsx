/*
 * Shows the community's feed under a header that leads to the own profile, the search and a menu,
 * and lets the user switch between feeds. The screen owns two pieces of state: the feed in view
 * and whether the list of feeds is unfolded. TypeList only draws that list and reports presses
 * back, and Posts receives the chosen type together with the note to show when it is empty. While
 * the list is open, the posts and the add button are put out of reach.
 */
import { useEffect, useRef, useState, type ReactElement } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { BottomSheetHandle } from '@/components/BottomSheet';
import { Collapsible } from '@/components/Collapsible';
import { EmptyNote } from '@/components/EmptyNote';
import { FormButton } from '@/components/FormButton';
import { HeaderBtnMore } from '@/components/header/HeaderBtnMore';
import { HeaderIconBtn } from '@/components/header/HeaderIconBtn';
import { Icon } from '@/components/Icon';
import { MenuSheet } from '@/components/MenuSheet';
import { outOfReach } from '@/components/outOfReach';
import { PressableOpacity } from '@/components/PressableOpacity';
import { RoundButton } from '@/components/RoundButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { navigate, push } from '@/core/navigation/navigate';
import { useBackButton } from '@/core/navigation/useBackButton';
import { useAppDispatch } from '@/core/store/useAppDispatch';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { useAnnouncedChanges } from '@/components/useAnnouncedChanges';
import { ignoreSecondTap } from '@/platform/secondTap';
import { init } from '../deviceState';
import { OwnAvatar } from '../parts/Avatar';
import { inviteToApp } from '../parts/inviteToApp';
import { usePendingOpening } from '../parts/usePendingOpening';
import { Posts } from '../posts/Posts';
import { feedTypes, type FeedType } from '../requests';

/** What the menu in the header calls each feed. */
const browseTypes: Record<FeedType, string> = {
  feed: 'Wybrane dla Ciebie',
  popular: 'Popularne',
  buddys: 'Od obserwowanych',
  favorites: 'Twoje Ulubione',
};

/**
 * Shared by the round button and the note of the empty feed, so both open the same editor.
 */
const openEditor = () => navigate('v23SocialCreate');

/**
 * Partial, since 'popular' has no note of its own; Posts then gets undefined for it.
 */
const emptyNotes: Partial<Record<FeedType, ReactElement>> = {
  feed: (
    <EmptyNote
      title="Brak wpisów"
      subtitle="Publikuj treści, obserwuj znajomych, czerp inspirację, motywuj innych do działania i osiągania wyznaczonych celów."
    >
      <FormButton label="Dodaj wpis" btnAction={openEditor} />
    </EmptyNote>
  ),
  buddys: (
    <EmptyNote
      title="Brak wpisów"
      subtitle="Obserwowani przez Ciebie ludzie nie dodali jeszcze żadnych treści"
    />
  ),
  favorites: (
    <EmptyNote
      title="Brak polubionych wpisów"
      subtitle="Tu pojawią się wpisy, które oznaczysz jako ulubione"
    />
  ),
};

/** The community's home: a feed, and the ways to everything else. */
export default function BrowseScreen() {
  const styles = useStyles();
  const theme = useTheme();
  const { top } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  // The menu opens through this handle and not through state, so opening it does not render the
  // screen again.
  const menu = useRef<BottomSheetHandle>(null);
  const [type, setType] = useState<FeedType>('feed');
  useAnnouncedChanges(browseTypes[type]);
  const [isChoosing, setIsChoosing] = useState(false);
  // Each change of the list goes through here, from the header, the area beside it, a choice or
  // the back button, so that none of them misses the guard against a second tap.
  const unfold = (isOpen: boolean) => {
    ignoreSecondTap(); // it would fold the list again, or press the post behind it
    setIsChoosing(isOpen);
  };
  // Takes the back press only while the list is open: it folds the list and returns true. When
  // closed it returns false, so the press keeps its usual effect.
  useBackButton(() => {
    if (isChoosing) unfold(false);
    return isChoosing;
  });
  // Used for the avatar in the header; the menu's entry for the same profile calls push directly.
  const openLater = usePendingOpening();
  // Runs once when the screen mounts, as dispatch stays the same. The promise is dropped on
  // purpose, and the screen is drawn without waiting for it.
  useEffect(() => {
    void dispatch(init());
  }, [dispatch]);

  // The header stays outside the content area, so its button can still fold the list that covers
  // the posts. When nothing is being chosen, the spread of false adds no props, and the posts stay
  // mounted either way, so unfolding the list does not start them anew.
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <View style={styles.header}>
        <PressableOpacity
          accessibilityLabel="Twój profil"
          hitSlop={6}
          onPress={() => openLater(() => push('SocialProfile'))}
        >
          <OwnAvatar size={36} />
        </PressableOpacity>
        <PressableOpacity
          accessibilityLabel={`Wpisy: ${browseTypes[type]}`}
          accessibilityState={{ expanded: isChoosing }}
          onPress={() => unfold(!isChoosing)}
          style={styles.chosen}
        >
          <TextSemiBold numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.chosenText}>
            {browseTypes[type]}
          </TextSemiBold>
          <Icon
            name={isChoosing ? 'caret-up' : 'caret-down'}
            size={14}
            color={theme.colorPrimary}
          />
        </PressableOpacity>
        <HeaderIconBtn
          icon="search"
          label="Szukaj"
          handlePress={() => navigate('SocialSearch')}
          color={theme.colorPrimary}
        />
        <HeaderBtnMore handlePress={() => menu.current?.open()} />
      </View>
      <View style={styles.content}>
        <TypeList
          isOpen={isChoosing}
          chosen={type}
          onChoose={(chosen) => {
            // Both updates land in one render: the new feed appears as the list folds. Choosing
            // the current feed again only folds it.
            setType(chosen);
            unfold(false);
          }}
          onClose={() => unfold(false)}
        />
        <View {...(isChoosing && outOfReach)} style={styles.content}>
          <Posts type={type} empty={emptyNotes[type]} />
          <RoundButton
            icon="add"
            label="Dodaj wpis"
            action={openEditor}
            size={60}
            iconSize={34}
            face={theme.actionPrimary}
            pressedOpacity={0.9}
            style={styles.create}
          />
        </View>
      </View>
      <MenuSheet
        ref={menu}
        label="Menu społeczności"
        items={[
          { label: 'Twój profil', icon: 'person-circle', onPress: () => push('SocialProfile') },
          {
            label: 'Ustawienia profilu',
            icon: 'settings',
            onPress: () => navigate('SocialSettings'),
          },
          { label: 'Znajdź znajomych', icon: 'people', onPress: () => push('SocialContacts') },
          { label: 'Zaproś do aplikacji', icon: 'share', onPress: inviteToApp },
        ]}
      />
    </View>
  );
}

/**
 * TypeList keeps no state. Its owner must react to onChoose by folding the list as well, since
 * onClose is called only for a press beside it.
 */
type TypeListProps = {
  isOpen: boolean;
  chosen: FeedType;
  onChoose: (type: FeedType) => void;
  onClose: () => void;
};

/** Unfolds from the header over the posts; a press beside it folds it again. */
function TypeList({ isOpen, chosen, onChoose, onClose }: TypeListProps) {
  // The layer is mounted even when folded, so that Collapsible can animate, and pointerEvents
  // 'none' then lets presses through to the posts. The area beside comes before the menu, so the
  // menu lies on top of it and gets its own presses. feedTypes sets the order, and browseTypes the
  // words.
  const styles = useStyles();
  return (
    <View style={[styles.typeLayer, { pointerEvents: isOpen ? 'auto' : 'none' }]}>
      {isOpen && (
        <PressableOpacity
          accessibilityLabel="Zwiń listę"
          onPress={onClose}
          pressedOpacity={1}
          style={styles.beside}
        />
      )}
      <Collapsible isOpen={isOpen}>
        <View role="menu" style={styles.types}>
          {feedTypes.map((type, index) => (
            <PressableOpacity
              key={type}
              accessibilityRole="menuitem"
              accessibilityState={{ selected: type === chosen }}
              onPress={() => onChoose(type)}
              style={[styles.type, index > 0 && styles.ruled]}
            >
              <Text style={[styles.typeText, type === chosen && styles.chosenType]}>
                {browseTypes[type]}
              </Text>
            </PressableOpacity>
          ))}
        </View>
      </Collapsible>
    </View>
  );
}

/**
 * typeLayer fills the content area and is drawn first, so it needs its zIndex to lie above the
 * posts. Inside it, beside covers the same area to catch presses next to the menu. The header's
 * middle button takes the width left over, and chosenText may shrink, so a long feed name is cut
 * instead of pushing out the icons. ruled is added from the second entry on, which leaves no line
 * above the first.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bgLight },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 55.5,
    paddingHorizontal: 12,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
  },
  chosen: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: '100%',
  },
  chosenText: { flexShrink: 1, fontSize: 17, color: theme.colorPrimary },
  content: { flex: 1 },
  create: {
    position: 'absolute',
    right: 16,
    bottom: 16,
    boxShadow: '0px 3px 10px rgba(0, 0, 0, 0.3)',
  },
  typeLayer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 1 },
  beside: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  types: {
    paddingHorizontal: 24,
    borderBottomLeftRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: theme.bgLight,
    boxShadow: '0px 8px 14px rgba(0, 0, 0, 0.15)',
  },
  type: { justifyContent: 'center', minHeight: 54 },
  ruled: { borderTopWidth: 1, borderTopColor: theme.borderColorLight },
  typeText: { fontSize: 17, color: theme.colorPrimary },
  chosenType: { fontWeight: '700', color: theme.accent },
}));
