/*
 * Draws the sheet in which the user picks the camera, the gallery or, where `remove` is given, the
 * removal of the present photo. It keeps no state: a press goes straight to the caller's function,
 * and no row closes the sheet, which is left to whoever holds `menuRef`.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { BottomSheet, type BottomSheetHandle } from '@/components/BottomSheet';
import { Icon, type IconName } from '@/components/Icon';
import { PressableOpacity } from '@/components/PressableOpacity';
import { Text } from '@/components/Text';

type Props = {
  /** Receives the sheet; the caller opens and closes it. */
  menuRef: Ref<BottomSheetHandle>;
  fromCamera: () => unknown;
  fromGallery: () => unknown;
  /** When given, a third row removes the current photo. */
  remove?: () => unknown;
};

/** Asks where a photo shall come from. Its colours are the same in both display modes. */
export function MenuPhotoSource({ menuRef, fromCamera, fromGallery, remove }: Props) {
  // A row is at least 60 high, so the third one raises the sheet from 180 to 240. Whoever changes
  // `minHeight` or adds a row has to adapt both numbers.
  return (
    <BottomSheet
      ref={menuRef}
      label="Wybór zdjęcia"
      height={remove ? 240 : 180}
      backgroundColor="#fff"
      handleColor="#fff"
    >
      <View style={styles.rows}>
        <Row icon="camera" title="Zrób nowe zdjęcie" onPress={fromCamera} />
        <Row icon="images" title="Wybierz z galerii" onPress={fromGallery} last={!remove} />
        {remove && (
          <Row icon="close-circle" title="Usuń aktualne zdjęcie" onPress={remove} last removes />
        )}
      </View>
    </BottomSheet>
  );
}

type RowProps = {
  icon: IconName;
  title: string;
  onPress: () => unknown;
  /**
   * Leaves out the line below the row. Exactly one row has it: the gallery's, or the removal's
   * when that is there.
   */
  last?: boolean;
  removes?: boolean;
};

/**
 * Calls `onPress` without the press event, so a caller's function with optional parameters never
 * takes the event for one of them. A removing row is red and has no arrow, as it leads nowhere
 * further.
 */
function Row({ icon, title, onPress, last = false, removes = false }: RowProps) {
  const color = removes ? '#e00735' : '#000';
  return (
    <PressableOpacity
      accessibilityLabel={title}
      onPress={() => onPress()}
      style={[styles.row, !last && styles.ruled]}
    >
      <View style={styles.icon}>
        <Icon name={icon} size={24} color={color} />
      </View>
      <Text numberOfLines={2} style={[styles.title, { color }]}>
        {title}
      </Text>
      {!removes && <Icon name="chevron-forward" size={16} color="#000" />}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  rows: { paddingHorizontal: 26 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 60 },
  ruled: { borderBottomWidth: 0.5, borderBottomColor: '#e6e6e6' },
  icon: { width: 36, alignItems: 'center' },
  title: { flex: 1, paddingHorizontal: 8, fontWeight: '700' },
});
