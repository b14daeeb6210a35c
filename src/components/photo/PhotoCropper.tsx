/*
 * Puts a photo behind a fixed frame and tells the caller which part of it the frame shows. The
 * stage is measured first, the frame is derived from its size, and the photo is drawn once there
 * is a frame. Fingers and wheel change a placement that lives in a ref shared by `Crop` and
 * `MovablePhoto`; it is turned into a part of the photo when the user confirms. The photo on
 * screen moves through animated values, so following a finger needs no render.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, Image, StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Loading } from '@/components/Loading';
import { OverlayWindow } from '@/components/overlay/OverlayWindow';
import { useOverlay } from '@/components/overlay/useOverlay';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useOnePressAtATime } from '@/components/useOnePressAtATime';
import type { PhotoEdit } from '@/platform/photoEditor';
import type { Photo } from '@/platform/photos';
import { fillingScale, keepFilled, visiblePart, zoomAt, type Placement } from './cropping';
import { readFingers, type Fingers, type Point } from './fingers';
import { photoPickerStyles as look } from './photoPickerStyles';
import { useWheel } from './useWheel';

type CropProps = {
  photo: Photo;
  /** The frame has the shape of this size. */
  size: { width: number; height: number };
  /**
   * Changes the look of the frame and its surroundings; the chosen part is computed in the same
   * way and stays a rectangle.
   */
  isRound: boolean;
  /** Told which part the user chose; a spinner turns until the promise settles. */
  onChoose: (part: PhotoEdit['part']) => Promise<void>;
  onCancel: () => void;
};

/** Lets the user move and zoom a photo behind a frame that cuts it; open while there is a photo. */
export function PhotoCropper({
  photo,
  ...props
}: Omit<CropProps, 'photo'> & { photo: Photo | null }) {
  // `Crop` is mounted while there is a photo, so once `photo` has been null, the next one starts
  // unzoomed and in the middle.
  const { overlay, progress, onScreen } = useOverlay({
    isOpen: photo !== null,
    onClose: props.onCancel,
    duration: 200,
  });
  return (
    <OverlayWindow
      overlay={overlay}
      onScreen={onScreen}
      label={look.cropperToolbarTitle}
      onClose={props.onCancel}
    >
      <Animated.View style={[styles.screen, { opacity: progress }]}>
        {photo && <Crop photo={photo} {...props} />}
      </Animated.View>
    </OverlayWindow>
  );
}

function Crop({ photo, size, isRound, onChoose, onCancel }: CropProps) {
  const insets = useSafeAreaInsets();
  // Zero until the first layout. The frame's width is then negative, which is why photo and frame
  // wait for `frameWidth > 0`.
  const [stage, setStage] = useState({ width: 0, height: 0 });
  // The larger inset is taken off at both ends, so that the centred frame clears the title as well
  // as the buttons. Without insets a stage of 400 × 800 leaves 800 - 2 × 76 = 648 in height. A
  // square frame is then limited by the width, 400 - 32 = 368; one of the shape 1:2 by the height,
  // 324 × 648.
  const roomHeight = stage.height - 2 * (Math.max(insets.top, insets.bottom) + BAR_HEIGHT);
  const frameWidth = Math.min(stage.width - 32, (roomHeight * size.width) / size.height);
  const frame = { width: frameWidth, height: (frameWidth * size.height) / size.width };

  // `x` and `y` are the photo's shift from the middle of the stage, in points of the screen. Being
  // a ref, it doesn't redraw anything when it changes, so it must not be used for drawing.
  const placement = useRef<Placement>({ zoom: 1, x: 0, y: 0 });
  // The placement is read at the press, so the part is the one the user sees at that moment.
  const choose = useOnePressAtATime(() => onChoose(visiblePart(placement.current, photo, frame)));
  return (
    <>
      <View
        testID="PhotoCropper__Stage"
        style={StyleSheet.absoluteFill}
        onLayout={({ nativeEvent }) => setStage(nativeEvent.layout)}
      >
        {frameWidth > 0 && (
          <MovablePhoto photo={photo} stage={stage} frame={frame} placementRef={placement} />
        )}
      </View>
      {frameWidth > 0 && (
        <View style={[StyleSheet.absoluteFill, styles.centred]}>
          <View
            style={[
              styles.shade,
              {
                width: frame.width + 2 * SHADE,
                height: frame.height + 2 * SHADE,
                borderRadius: isRound ? frame.width / 2 + SHADE : 0,
              },
            ]}
          />
          <View style={[styles.frame, frame, { borderRadius: isRound ? frame.width / 2 : 0 }]} />
        </View>
      )}
      <View style={[styles.title, { top: insets.top }]}>
        <TextSemiBold accessibilityRole="header" style={styles.text}>
          {look.cropperToolbarTitle}
        </TextSemiBold>
      </View>
      <View style={[styles.buttons, { bottom: insets.bottom }]}>
        <PressableOpacity onPress={onCancel} style={styles.button}>
          <Text style={styles.text}>{look.cropperCancelText}</Text>
        </PressableOpacity>
        <PressableOpacity onPress={choose.press} style={[styles.button, styles.choose]}>
          <TextSemiBold style={styles.text}>{look.cropperChooseText}</TextSemiBold>
        </PressableOpacity>
      </View>
      {choose.pending && (
        <View style={[StyleSheet.absoluteFill, styles.busy]}>
          <Loading absolute color="#fff" />
        </View>
      )}
    </>
  );
}

type MovableProps = {
  photo: Photo;
  stage: { width: number; height: number };
  frame: { width: number; height: number };
  /** Written with every move. */
  placementRef: { current: Placement };
};

/** Follows one finger, zooms with two or with the wheel, and always fills the frame. */
function MovablePhoto({ photo, stage, frame, placementRef }: MovableProps) {
  // Made once and kept over renders: new values would put the photo back to its start while the
  // placement stays moved.
  const [moved] = useState(() => ({
    zoom: new Animated.Value(1),
    x: new Animated.Value(0),
    y: new Animated.Value(0),
  }));
  // Every move goes through here. The corrected placement is written to the ref and to the
  // animated values together; if one were skipped, the cut would differ from what the screen
  // shows.
  const place = (wanted: Placement) => {
    const { zoom, x, y } = (placementRef.current = keepFilled(wanted, photo, frame));
    moved.zoom.setValue(zoom);
    moved.x.setValue(x);
    moved.y.setValue(y);
  };
  // A turned phone or a resized window gives another frame, which the old placement may no longer
  // fill.
  const placeAgain = useEffectEvent(() => place(placementRef.current));
  useEffect(() => placeAgain(), [frame.width, frame.height]);

  // Fingers and wheel are measured from the stage's corner, placements from its middle: on a stage
  // 400 wide, 300 becomes 100.
  const fromMiddle = ({ x, y }: Point) => ({ x: x - stage.width / 2, y: y - stage.height / 2 });

  const last = useRef<Fingers>(undefined);
  const follow = (event: GestureResponderEvent) => {
    const from = last.current;
    const now = readFingers(event);
    // Stored before the return below, so that after a finger is added or lifted the next move is
    // measured from the new reading and the photo doesn't jump.
    last.current = now;
    // A finger more or less is no movement.
    if (from?.count !== now.count) return;
    // The drag is applied first, then the zoom around the fingers' present place. Fingers that go
    // from 100 to 150 apart turn zoom 1 into 1.5. A single finger has no spread and just drags.
    const { zoom, x, y } = placementRef.current;
    const dragged = { zoom, x: x + now.x - from.x, y: y + now.y - from.y };
    place(
      now.spread ? zoomAt(dragged, (zoom * now.spread) / from.spread, fromMiddle(now)) : dragged,
    );
  };

  const area = useRef<View>(null);
  // A turn of 50 makes the zoom 0.9 times as large, one of -50 makes it 1.1 times.
  useWheel(area, (turned, at) =>
    place(
      zoomAt(placementRef.current, placementRef.current.zoom * (1 - turned / 500), fromMiddle(at)),
    ),
  );

  // The size at zoom 1: a photo of 3000 × 2000 behind a square frame of 368 is scaled by 0.184 and
  // drawn 552 × 368.
  const scale = fillingScale(photo, frame);
  return (
    <View
      ref={area}
      accessible
      accessibilityRole="image"
      accessibilityLabel="Zdjęcie do przycięcia"
      onStartShouldSetResponder={() => true}
      onResponderGrant={(event) => {
        // Without this the first move would be measured from where the previous gesture ended.
        last.current = readFingers(event);
      }}
      onResponderMove={follow}
      style={[StyleSheet.absoluteFill, styles.centred, styles.movable]}
    >
      <Animated.View
        style={{
          width: photo.width * scale,
          height: photo.height * scale,
          transform: [{ translateX: moved.x }, { translateY: moved.y }, { scale: moved.zoom }],
        }}
      >
        <Image source={{ uri: photo.uri }} style={StyleSheet.absoluteFill} />
      </Animated.View>
    </View>
  );
}

/**
 * Height of the title's bar and of the buttons' bar; the room for the frame is computed from it
 * too.
 */
const BAR_HEIGHT = 76;
/** Wider than any screen: the frame's dark surroundings are its border. */
const SHADE = 1000;

/**
 * `centred` lets touches through, so that the frame and its shade, which lie over the photo, don't
 * catch the fingers. The photo's own area uses `centred` as well and needs `movable` after it in
 * the list to be touched again.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: look.cropperToolbarColor },
  centred: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  movable: { pointerEvents: 'auto' },
  shade: {
    position: 'absolute',
    borderWidth: SHADE,
    borderColor: '#000000a6',
    overflow: 'hidden', // else iOS draws all of it into a bitmap of hundreds of megabytes
  },
  frame: { borderWidth: 1, borderColor: '#fff' },
  title: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  buttons: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  button: {
    minWidth: 110,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 24,
  },
  choose: { backgroundColor: look.cropperActiveWidgetColor },
  text: { fontSize: 17, color: look.cropperToolbarWidgetColor },
  busy: { backgroundColor: '#00000080' },
});
