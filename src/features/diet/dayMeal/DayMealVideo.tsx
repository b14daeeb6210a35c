import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Picture } from '@/components/Picture';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { Video } from '@/components/Video';

type Props = {
  source: string;
  /** The address of the picture shown until the film begins. */
  thumbnail?: string;
  /** How many pixels at the bottom lie under something else; the film keeps clear of them. */
  covered: number;
};

/** A recipe's film behind its picture. Nothing of it is loaded before it is asked for. */
export function DayMealVideo({ source, thumbnail, covered }: Props) {
  const [state, setState] = useState<'waiting' | 'playing' | 'failed'>('waiting');
  return (
    <View style={[styles.place, { paddingBottom: covered }]}>
      {state !== 'playing' && (
        <Picture uri={thumbnail} placeholder="meal_placeholder" style={StyleSheet.absoluteFill} />
      )}
      <View style={styles.film}>
        {state === 'playing' ? (
          <Video source={source} onFailure={() => setState('failed')} />
        ) : (
          <PressableOpacity
            accessibilityLabel="Odtwórz film"
            onPress={() => setState('playing')}
            style={styles.start}
          >
            <View style={styles.startIcon}>
              <Icon name="play" size={32} color="#fff" />
            </View>
            {state === 'failed' && (
              <Text accessibilityLiveRegion="polite" style={styles.failure}>
                Nie udało się odtworzyć filmu.
              </Text>
            )}
          </PressableOpacity>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { overflow: 'hidden', backgroundColor: '#000' },
  film: { aspectRatio: 1.77 },
  start: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10 },
  startIcon: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    paddingLeft: 5, // a triangle's middle lies to the left of its box's
    borderRadius: 32,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  failure: {
    paddingVertical: 4,
    paddingHorizontal: 12,
    borderRadius: 8,
    overflow: 'hidden',
    fontSize: 15,
    color: '#fff',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
});
