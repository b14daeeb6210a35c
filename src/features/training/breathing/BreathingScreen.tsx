/*
 * Presents the breathing techniques as a row of picture tabs over swipeable descriptions, with a
 * button that opens the exercise. The position in `techniques` is the one state that ties them
 * together: a pressed tab or a swipe sets it, and the tabs, the pages and ExerciseModal read it.
 * So the exercise started is the one whose description is selected.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Heading } from '@/components/Heading';
import { Icon } from '@/components/Icon';
import { PillButton } from '@/components/PillButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { SwipePages } from '@/components/tabs/SwipePages';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TintedImage } from '@/components/TintedImage';
import { useRouteParams } from '@/core/navigation/useRouteParams';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';
import { ExerciseModal } from './ExerciseModal';
import { breathPicture, getCategories, type BreathingTechnique } from './techniques';

/**
 * Read once when the module loads, so positions mean the same technique in every render.
 */
const techniques = getCategories();

/** What a breathing technique is good for and how it goes, and the way to do it along. */
export default function BreathingScreen() {
  const styles = useStyles();
  const theme = useTheme();
  const insets = useSafeAreaInsets();
  // The route may be opened without params; `id` is then undefined and matches no technique.
  const { id } = useRouteParams('BreathingBrowse') ?? {};
  // Ids are compared as strings, so 2 finds '2'. An unknown id gives -1 from findIndex, which
  // Math.max raises to 0, the first technique. The function runs only on the first render, so
  // later changes of the params don't move the selection.
  const [index, setIndex] = useState(() =>
    Math.max(
      0,
      techniques.findIndex((technique) => String(technique.id) === String(id)),
    ),
  );
  const [showExerciseModal, setShowExerciseModal] = useState(false);
  // The `!` on techniques[index] and techniques[position] relies on a list that isn't empty and on
  // positions from 0 to its length minus 1. The footer adds the bottom inset to its padding, for
  // example 34 + 12 = 46, to keep the button clear of the system's bar.
  return (
    <View style={styles.screen}>
      <View accessibilityRole="tablist" style={styles.tabs}>
        {techniques.map((technique, position) => {
          const isActive = position === index;
          // A tab holds nothing but a picture, so its title is given as the accessibility label.
          // The picture grows from 50 to 80 when selected, yet the tab's fixed 100 by 90 keeps the
          // row from shifting.
          return (
            <PressableOpacity
              key={technique.id}
              accessibilityRole="tab"
              accessibilityLabel={technique.title}
              accessibilityState={{ selected: isActive }}
              onPress={() => setIndex(position)}
              style={[styles.tab, isActive && styles.activeTab]}
            >
              <TintedImage
                image={breathPicture(technique)}
                size={isActive ? 80 : 50}
                color={
                  theme.mode === 'light' ? '#000' : isActive ? theme.colorPrimary : theme.colorThird
                }
              />
            </PressableOpacity>
          );
        })}
      </View>
      <View style={styles.pages}>
        <SwipePages
          count={techniques.length}
          index={index}
          onChange={setIndex}
          renderPage={(position) => <Description technique={techniques[position]!} />}
        />
      </View>
      <View style={[styles.footer, { paddingBottom: insets.bottom + 12 }]}>
        <PillButton
          label="Rozpocznij ćwiczenie"
          icon="pulse"
          color="#0b6fe0" // white can be read on it
          onPress={() => setShowExerciseModal(true)}
          style={styles.start}
        />
      </View>
      <ExerciseModal
        show={showExerciseModal}
        data={techniques[index]!}
        onClose={() => setShowExerciseModal(false)}
      />
    </View>
  );
}

/**
 * Shows one technique's text, and the "Wykonanie" heading only if there are steps. Each step's
 * text is also its React key, so steps within a technique must differ.
 */
function Description({ technique }: { technique: BreathingTechnique }) {
  const styles = useStyles();
  const theme = useTheme();
  const { title, intro, introList } = technique;
  return (
    <ScrollView contentContainerStyle={styles.description}>
      <Heading size={32} maxFontSizeMultiplier={1.2} style={styles.title}>
        {title}
      </Heading>
      <Text style={styles.intro}>{intro}</Text>
      {introList.length > 0 && <TextSemiBold style={styles.heading}>Wykonanie</TextSemiBold>}
      {introList.map(({ des }) => (
        <View key={des} style={styles.step}>
          <Icon name="radio-button-off" size={24} color={theme.colorPrimary} />
          <Text style={styles.stepText}>{des}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

const useStyles = makeStyles((theme) => {
  // Light mode uses fixed colours for the tabs where the others take the theme's. The active tab
  // drops its bottom border and changes its ground, which sets it apart besides the larger
  // picture.
  const isLight = theme.mode === 'light';
  return {
    screen: { flex: 1, backgroundColor: theme.bg },
    tabs: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingTop: 8 },
    tab: {
      width: 100,
      height: 90,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: isLight ? '#d5dfef' : theme.borderColorLight,
      borderRadius: 8,
      backgroundColor: isLight ? '#F0F5F8' : 'transparent',
    },
    activeTab: { borderBottomWidth: 0, backgroundColor: isLight ? '#fff' : theme.bgLightSecond },
    pages: { flex: 1 },
    description: { gap: 14, padding: 20 },
    title: { lineHeight: 38 },
    intro: { fontSize: 18, lineHeight: 24, color: theme.colorPrimary },
    heading: { marginTop: 6, fontSize: 20, color: theme.colorPrimary },
    step: { flexDirection: 'row', gap: 10 },
    stepText: { flex: 1, fontSize: 16, lineHeight: 22, color: theme.colorPrimary },
    footer: {
      paddingTop: 12,
      paddingHorizontal: 20,
      backgroundColor: theme.bgLight,
      boxShadow: '0px -2px 8px #0000001a',
    },
    start: { gap: 10 },
  };
});
