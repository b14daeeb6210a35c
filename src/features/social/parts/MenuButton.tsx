import { useEffect, useRef, useState } from 'react';
import type { BottomSheetHandle } from '@/components/BottomSheet';
import { BusyPressable } from '@/components/BusyPressable';
import { Icon } from '@/components/Icon';
import { MenuSheet, type MenuSheetItem } from '@/components/MenuSheet';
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
    await Promise.resolve(remove()).finally(() => setIsRemoving(false));
  };
  useEffect(() => {
    if (isBuilt) menu.current?.open();
  }, [isBuilt]);
  return (
    <>
      <BusyPressable
        accessibilityLabel={label}
        action={() => (isBuilt ? menu.current?.open() : setIsBuilt(true))}
        pending={isRemoving}
        hitSlop={{ top: 8, bottom: 8, right: 8 }}
        spinnerSize={18}
        style={{ width: 32, height: 36, alignItems: 'flex-end', justifyContent: 'center' }}
      >
        <Icon name="ellipsis-horizontal" size={16} color={theme.colorPrimary} />
      </BusyPressable>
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
