/*
 * Draws a raised card with an image, a label and a chevron, and calls `handlePress` when any part
 * of it is pressed. The weight and the diary widgets both end with one and pass their own
 * navigation in, so no route is known here.
 */
import { Icon } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { TextSemiBold } from '@/components/TextSemiBold';
import { TintedImage } from '@/components/TintedImage';
import type { ImageKey } from '@/core/images';
import { raisedCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { useTheme } from '@/core/theme/useTheme';

type Props = { label: string; image: ImageKey; handlePress: () => void };

/** Stands under a widget and leads to all there is of its kind. */
export function WidgetLink({ label, image, handlePress }: Props) {
  const styles = useStyles();
  const theme = useTheme();
  return (
    <PressableOpacity accessibilityLabel={label} onPress={handlePress} style={styles.card}>
      <TintedImage image={image} size={24} color={theme.colorPrimary} />
      <TextSemiBold style={styles.label}>{label}</TextSemiBold>
      <Icon name="chevron-forward" size={20} color={theme.colorPrimary} />
    </PressableOpacity>
  );
}

/**
 * The label's `flex: 1` takes the free width and pushes the chevron to the edge. The height is a
 * minimum, so a label that wraps or is enlarged makes the card grow.
 */
const useStyles = makeStyles((theme) => ({
  card: {
    ...raisedCard(theme),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    marginTop: 8,
    paddingHorizontal: 16,
  },
  label: { flex: 1, fontSize: 15, color: theme.colorPrimary },
}));
