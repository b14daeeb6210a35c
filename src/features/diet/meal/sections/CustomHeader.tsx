import type { Dispatch } from 'react';
import { View, type Animated } from 'react-native';
import { ScrollLinkedHeader } from '@/components/ScrollLinkedHeader';
import { Text } from '@/components/Text';
import { goBack } from '@/core/navigation/navigate';
import { makeStyles } from '@/core/theme/makeStyles';
import type { MealScrollAction } from '../scrollReducer';

type Props = {
  hours?: string;
  label?: string;
  dispatch: Dispatch<MealScrollAction>;
  scrollY: Animated.Value;
  /** The scroll offset at which the picture has gone behind the header. */
  distanceY: number;
  height: number;
  visible: boolean;
};

/** The way back and the meal's time and name, over the picture and later over the page. */
export function CustomHeader({
  hours,
  label,
  dispatch,
  scrollY,
  distanceY,
  height,
  visible,
}: Props) {
  const styles = useStyles();
  return (
    <>
      {/* The header lets presses through to the picture. What the page hides there is no target. */}
      {visible && <View collapsable={false} style={[styles.shield, { height }]} />}
      <ScrollLinkedHeader
        scrollY={scrollY}
        filledFrom={distanceY}
        onBack={goBack}
        onHeight={(headerHeight) => dispatch({ type: 'SET_STATE', data: { headerHeight } })}
      >
        {hours || label ? (
          <Text numberOfLines={1} style={styles.pill}>
            {[hours, label].filter(Boolean).join(' ')}
          </Text>
        ) : null}
      </ScrollLinkedHeader>
    </>
  );
}

const useStyles = makeStyles(() => ({
  shield: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  pill: {
    overflow: 'hidden',
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderRadius: 15,
    fontSize: 13,
    lineHeight: 18,
    fontWeight: 'bold',
    color: '#000',
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
  },
}));
