import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import type { BottomSheetHandle } from '@/components/BottomSheet';
import { Icon } from '@/components/Icon';
import { MenuSheet, type MenuSheetItem } from '@/components/MenuSheet';
import { PressableOpacity } from '@/components/PressableOpacity';
import { useTheme } from '@/core/theme/useTheme';

type Props = {
  /** What a screen reader calls button and menu. */
  label: string;
  items: readonly (MenuSheetItem | false)[];
};

/**
 * The three dots of a post or a comment; while it is being removed, a spinner stands in their place. A
 * list has many: each builds its menu when it is first opened.
 */
export function MenuButton({ label, items }: Props) {
  const theme = useTheme();
  const menu = useRef<BottomSheetHandle>(null);
  const [isBuilt, setIsBuilt] = useState(false);
  const [isRemoving, setIsRemoving] = useState(false);
  const showRemoval = async (remove: () => unknown) => {
    setIsRemoving(true);
    try {
      await remove();
    } finally {
      setIsRemoving(false);
    }
  };
  useEffect(() => {
    if (isBuilt) menu.current?.open();
  }, [isBuilt]);
  return (
    <>
      <PressableOpacity
        accessibilityLabel={label}
        accessibilityState={{ disabled: isRemoving, busy: isRemoving }}
        disabled={isRemoving}
        hitSlop={{ top: 8, bottom: 8, right: 8 }}
        onPress={() => (isBuilt ? menu.current?.open() : setIsBuilt(true))}
        style={{ width: 32, height: 36, alignItems: 'flex-end', justifyContent: 'center' }}
      >
        {isRemoving ? (
          <ActivityIndicator size={18} color={theme.colorSecondary} />
        ) : (
          <Icon name="ellipsis-horizontal" size={18} color={theme.colorPrimary} />
        )}
      </PressableOpacity>
      {isBuilt && (
        <MenuSheet
          ref={menu}
          label={label}
          items={items
            .filter((item) => item !== false)
            .map((item) =>
              item.removes ? { ...item, onPress: () => showRemoval(item.onPress) } : item,
            )}
        />
      )}
    </>
  );
}
