import { View, type Animated } from 'react-native';
import { IconButton } from '@/components/IconButton';
import { PressableOpacity } from '@/components/PressableOpacity';
import { ScrollLinked } from '@/components/scrollLinked/ScrollLinked';
import { TextSemiBold } from '@/components/TextSemiBold';
import { makeStyles } from '@/core/theme/makeStyles';

type Props = {
  scrollY: Animated.Value;
  /** The scroll offset at which the bar stands under the header, its lower edge over the sections. */
  sticksFrom: number;
  /** Where the sections after the first one begin, in px below the bar. */
  preparationY: number;
  generalY: number;
  scrollTo: (y: number) => void;
  canGoUp: boolean;
};

/** Leads to the sections of the page and back to its top. */
export function SectionBar({
  scrollY,
  sticksFrom,
  preparationY,
  generalY,
  scrollTo,
  canGoUp,
}: Props) {
  const styles = useStyles();
  const sections = [
    { label: 'Składniki', y: 0 },
    { label: 'Przygotowanie', y: preparationY },
    { label: 'Ogólne', y: generalY },
  ];
  return (
    <View style={styles.bar}>
      {sections.map(({ label, y }) => (
        <PressableOpacity
          key={label}
          onPress={() => scrollTo(sticksFrom + y)}
          style={styles.section}
        >
          <TextSemiBold maxFontSizeMultiplier={1.3} style={styles.label}>
            {label}
          </TextSemiBold>
        </PressableOpacity>
      ))}
      {canGoUp && (
        <ScrollLinked
          scrollY={scrollY}
          opacity={{ at: [sticksFrom - 10, sticksFrom + 1], is: [0, 1] }}
          style={styles.up}
        >
          <IconButton icon="caret-up" label="Na górę" iconSize={20} action={() => scrollTo(0)} />
        </ScrollLinked>
      )}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    paddingHorizontal: 4,
    borderBottomWidth: 1,
    borderBottomColor: theme.borderColorLight,
    backgroundColor: theme.bg,
  },
  section: { justifyContent: 'center', height: 44, paddingHorizontal: 12 },
  label: { fontSize: 13, lineHeight: 18, color: theme.colorPrimary },
  up: { marginLeft: 'auto' },
}));
