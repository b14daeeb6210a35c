import { StyleSheet, useWindowDimensions } from 'react-native';
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useTheme } from '@/core/theme/useTheme';

/** What the header's other parts need of the window's width. */
const OTHER_PARTS_WIDTH = 125;

type Props = {
  handlePress: () => unknown;
  title?: string;
  /** Takes the whole width: nothing stands at the header's other end. */
  full?: boolean;
};

/** A close button that carries the screen's title; stands in the header's left slot. */
export function HeaderTitleBtnClose({ handlePress, title = '', full = false }: Props) {
  const theme = useTheme();
  const { width } = useWindowDimensions();
  return (
    <PressableOpacity
      accessibilityLabel={title === '' ? 'Zamknij' : `Zamknij, ${title}`}
      hitSlop={2}
      onPress={() => handlePress()}
      style={[styles.row, title !== '' && { width: full ? width : width - OTHER_PARTS_WIDTH }]}
    >
      <Icon name="close" size={30} color={theme.colorPrimary} />
      {title !== '' && (
        <TextSemiBold
          numberOfLines={1}
          maxFontSizeMultiplier={1.2} // larger it is cut on small phones
          style={[styles.title, { color: theme.colorPrimary }]}
        >
          {title}
        </TextSemiBold>
      )}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 40 },
  title: { flexShrink: 1, bottom: 1, paddingHorizontal: 10, fontSize: 18 },
});
