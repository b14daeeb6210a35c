import { Image } from 'expo-image';
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { Icon } from '../Icon';
import { Loading } from '../Loading';
import { animationDriver } from '../overlay/animationDriver';
import { PressableOpacity } from '../PressableOpacity';
import { Text } from '../Text';
import { keepFilled, zoomAt, type Placement } from './cropping';
import { readFingers, type Fingers, type Point } from './fingers';
import { useWheel } from './useWheel';

type Props = {
  /** `label` is what a screen reader says. */
  photos: readonly { url: string; label: string }[];
  /** Which one is shown. */
  index: number;
  onChange: (index: number) => void;
};

const UNZOOMED: Placement = { zoom: 1, x: 0, y: 0 };
const TAP_ZOOM = 2.5;
const DOUBLE_TAP_MS = 300;
/** Points a finger may move in a tap. */
const TAP_REACH = 8;
/** The share of the width after which a photo gives way to the next. */
const TURNING_SHARE = 0.2;

/** Photos on a dark ground: a swipe or an arrow changes them, two fingers, two taps or the wheel zoom. */
export function PhotoViewer({ photos, index, onChange }: Props) {
  const [stage, setStage] = useState({ width: 0, height: 0 });
  const { width } = stage;
  const [offset] = useState(() => new Animated.Value(0));
  const [moved] = useState(() => ({
    zoom: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }));

  const placement = useRef(UNZOOMED);
  const place = (wanted: Placement) => {
    const { zoom, x, y } = (placement.current = keepFilled(wanted, stage, stage));
    moved.zoom.setValue(zoom);
    moved.x.setValue(x);
    moved.y.setValue(y);
  };

  const slideTo = (target: number) =>
    Animated.timing(offset, {
      toValue: -target * width,
      duration: 200,
      ...animationDriver,
    }).start();
  const lastWidth = useRef(0);
  useEffect(() => {
    const isResized = lastWidth.current !== width;
    lastWidth.current = width;
    placement.current = UNZOOMED;
    moved.zoom.setValue(1);
    moved.x.setValue(0);
    moved.y.setValue(0);
    const slide = Animated.timing(offset, {
      toValue: -index * width,
      duration: isResized ? 0 : 200,
      ...animationDriver,
    });
    slide.start();
  }, [index, width, offset, moved]);

  const show = (target: number) => {
    if (target >= 0 && target < photos.length && target !== index) onChange(target);
    else slideTo(index);
  };

  const fromMiddle = ({ x, y }: Point) => ({ x: x - width / 2, y: y - stage.height / 2 });
  const last = useRef<Fingers>(undefined);
  const way = useRef({ x: 0, y: 0, longest: 0 });
  const lastTap = useRef(0);

  const begin = (event: GestureResponderEvent) => {
    last.current = readFingers(event);
    way.current = { x: 0, y: 0, longest: 0 };
  };
  const follow = (event: GestureResponderEvent) => {
    const from = last.current;
    const now = readFingers(event);
    last.current = now;
    // A finger more or less is no movement.
    if (from?.count !== now.count) return;
    const { zoom, x, y } = placement.current;
    const step = { x: now.x - from.x, y: now.y - from.y };
    const walked = way.current;
    walked.x += step.x;
    walked.y += step.y;
    walked.longest = Math.max(walked.longest, Math.hypot(walked.x, walked.y));
    if (now.spread) {
      walked.longest = Infinity;
      place(
        zoomAt(
          { zoom, x: x + step.x, y: y + step.y },
          (zoom * now.spread) / from.spread,
          fromMiddle(now),
        ),
      );
    } else if (zoom > 1) {
      place({ zoom, x: x + step.x, y: y + step.y });
    } else {
      const isEnd = walked.x > 0 ? index === 0 : index === photos.length - 1;
      offset.setValue(-index * width + walked.x * (isEnd ? 0.3 : 1));
    }
  };
  const end = () => {
    const { x, longest } = way.current;
    const at = last.current;
    if (longest > TAP_REACH || !at) {
      if (placement.current.zoom > 1) return;
      const isTurned = Math.abs(x) > width * TURNING_SHARE && longest !== Infinity;
      return show(isTurned ? index - Math.sign(x) : index);
    }
    const isDoubleTap = Date.now() - lastTap.current < DOUBLE_TAP_MS;
    lastTap.current = isDoubleTap ? 0 : Date.now();
    if (!isDoubleTap) return;
    const { zoom } = placement.current;
    place(zoom > 1 ? UNZOOMED : zoomAt(placement.current, TAP_ZOOM, fromMiddle(at)));
  };

  const area = useRef<View>(null);
  useWheel(area, (turned, at) =>
    place(zoomAt(placement.current, placement.current.zoom * (1 - turned / 500), fromMiddle(at))),
  );

  const zoomed = {
    transform: [{ translateX: moved.x }, { translateY: moved.y }, { scale: moved.zoom }],
  };
  return (
    <View style={styles.place}>
      <View
        ref={area}
        testID="PhotoViewer__Area"
        onLayout={({ nativeEvent }) => setStage(nativeEvent.layout)}
        onStartShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={begin}
        onResponderMove={follow}
        onResponderRelease={end}
        onResponderTerminate={() => slideTo(index)}
        style={styles.stage}
      >
        <Animated.View style={[styles.strip, { transform: [{ translateX: offset }] }]}>
          {width > 0 &&
            photos.map((photo, position) =>
              Math.abs(position - index) > 1 ? null : (
                <Animated.View
                  key={photo.url}
                  aria-hidden={position !== index}
                  style={[
                    styles.page,
                    { left: position * width, width },
                    position === index && zoomed,
                  ]}
                >
                  <Photo {...photo} />
                </Animated.View>
              ),
            )}
        </Animated.View>
      </View>
      {index > 0 && (
        <Arrow side="left" label="Poprzednie zdjęcie" onPress={() => show(index - 1)} />
      )}
      {index < photos.length - 1 && (
        <Arrow side="right" label="Następne zdjęcie" onPress={() => show(index + 1)} />
      )}
    </View>
  );
}

function Photo({ url, label }: { url: string; label: string }) {
  const [status, setStatus] = useState<'loading' | 'shown' | 'failed'>('loading');
  return (
    <>
      {status === 'loading' && <Loading absolute color="#fff" />}
      {status === 'failed' && <Text style={styles.failure}>Nie udało się wczytać zdjęcia.</Text>}
      <Image
        accessibilityLabel={label}
        source={{ uri: url }}
        contentFit="contain"
        allowDownscaling={false} // or it would blur as it is zoomed
        onLoad={() => setStatus('shown')}
        onError={() => setStatus('failed')}
        style={StyleSheet.absoluteFill}
      />
    </>
  );
}

type ArrowProps = { side: 'left' | 'right'; label: string; onPress: () => void };

const Arrow = ({ side, label, onPress }: ArrowProps) => (
  <PressableOpacity
    accessibilityLabel={label}
    onPress={onPress}
    style={[styles.arrow, { [side]: 8 }]}
  >
    <Icon name={side === 'left' ? 'chevron-back' : 'chevron-forward'} size={26} color="#fff" />
  </PressableOpacity>
);

const styles = StyleSheet.create({
  place: { flex: 1, justifyContent: 'center' },
  stage: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: '#000' },
  strip: { flex: 1 },
  page: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  failure: { textAlign: 'center', color: '#fff' },
  arrow: {
    position: 'absolute',
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: '#00000066',
  },
});
