import { View } from 'react-native';
import { TextBlack } from '@/components/TextBlack';
import { makeStyles } from '@/core/theme/makeStyles';

/** The first and the last character of a template's or workout's title: "Trening" gives "Tg". */
export function getTemplateTitleAvatar(title: unknown): string {
  if (typeof title !== 'string') return '--';
  const characters = [...title]; // an emoji counts as one
  return (characters[0] ?? '') + (characters.at(-1) ?? '').trim();
}

/** A square with the title's two characters, so that one finds a workout at a glance. */
export function TitleBadge({ title }: { title: unknown }) {
  const styles = useStyles();
  return (
    <View aria-hidden style={styles.tile}>
      <TextBlack style={styles.text}>{getTemplateTitleAvatar(title)}</TextBlack>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: theme.mode === 'light' ? '#edf1f5' : theme.bgLightSecond,
  },
  text: { fontSize: 16, color: theme.colorPrimary },
}));
