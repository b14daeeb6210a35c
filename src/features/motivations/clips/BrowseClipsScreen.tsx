/*
 * Lists the motivation clips as cards; a press opens the film in FullPlayer. The screen runs
 * through clips from its end, and Clip turns one entry into a picture, a line of result and a
 * quote. The picture is found by the entry's id, the poster by the film's address.
 */
import { ScrollView, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { images, type ImageKey } from '@/core/images';
import { navigate } from '@/core/navigation/navigate';
import { siteAddresses } from '@/core/siteAddresses';
import { raisedCard } from '@/core/theme/cards';
import { makeStyles } from '@/core/theme/makeStyles';
import { clips, type MotivationClip } from './clips';

/** Customers tell their stories, the latest first. */
export default function BrowseClipsScreen() {
  const styles = useStyles();
  // reverse changes an array in place, so it runs on a copy; otherwise a second render would turn
  // the shared list round again. Id 30 stands last in clips and is shown first.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      {[...clips].reverse().map((clip) => (
        <Clip key={clip.id} data={clip} />
      ))}
    </ScrollView>
  );
}

function Clip({ data }: { data: MotivationClip }) {
  const styles = useStyles();
  const { id, name, progress, period = '', quote, video_url } = data;
  // Entry 12 looks for 'motivationClips_12' in images. If the key is missing, the card shows only
  // the texts, without the film badge, but still opens the player. The check with in also backs
  // the cast to ImageKey, as TypeScript does not narrow the string that way.
  const picture = `motivationClips_${id}`;
  // Entry 1 gives 'Schudł 24 kg w 8 miesięcy'; entry 12 has an empty progress and gives 'Razem w 6
  // miesięcy' with no leading space.
  const result = progress === '' ? period : `${progress} ${period}`;

  const play = () => {
    const source = siteAddresses(video_url);
    navigate('FullPlayer', { source, poster: `${source}.jpg` });
  };

  return (
    <PressableOpacity
      accessibilityLabel={`Zobacz film: ${name}, ${result}`}
      onPress={play}
      pressedOpacity={0.7}
      style={styles.card}
    >
      {picture in images && (
        <View>
          <Picture placeholder={picture as ImageKey} style={styles.picture} />
          <View style={styles.badge}>
            <TextSemiBold style={styles.badgeText}>Zobacz film</TextSemiBold>
            <Icon name="play-circle" size={36} color="#fff" />
          </View>
        </View>
      )}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <TextSemiBold style={styles.result}>{result}</TextSemiBold>
        <Text style={styles.quote}>{quote}</Text>
      </View>
    </PressableOpacity>
  );
}

/**
 * badge is positioned absolutely within the View around the picture, so it lies over the picture's
 * lower right corner; a6 as alpha makes its black about 65% opaque.
 */
const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { padding: 10, gap: 20, paddingBottom: 60 },
  card: { ...raisedCard(theme) },
  picture: {
    width: '100%',
    aspectRatio: 1.5,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
  },
  badge: {
    position: 'absolute',
    right: 10,
    bottom: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 16,
    paddingRight: 4,
    borderRadius: 22,
    backgroundColor: '#000000a6',
  },
  badgeText: { fontSize: 15, color: '#fff' },
  texts: { gap: 4, padding: 16 },
  name: { fontSize: 18, color: theme.colorPrimary },
  result: { fontSize: 18, color: theme.colorPrimary },
  quote: {
    marginTop: 4,
    fontSize: 14,
    lineHeight: 20,
    color: theme.mode === 'light' ? '#5f6e86' : theme.colorSecondary,
  },
}));
