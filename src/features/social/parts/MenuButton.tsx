import { useEffect, useRef, useState } from 'react';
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

/** The three dots of a post or a comment. A list has many: each builds its menu when it is first opened. */
export function MenuButton({ label, items }: Props) {
  const theme = useTheme();
  const menu = useRef<BottomSheetHandle>(null);
  const [isBuilt, setIsBuilt] = useState(false);
  useEffect(() => {
    if (isBuilt) menu.current?.open();
  }, [isBuilt]);
  return (
    <>
      <PressableOpacity
        accessibilityLabel={label}
        hitSlop={{ top: 8, bottom: 8, right: 8 }}
        onPress={() => (isBuilt ? menu.current?.open() : setIsBuilt(true))}
        style={{ width: 32, height: 36, alignItems: 'flex-end', justifyContent: 'center' }}
      >
        <Icon name="ellipsis-horizontal" size={18} color={theme.colorPrimary} />
      </PressableOpacity>
      {isBuilt && (
        <MenuSheet ref={menu} label={label} items={items.filter((item) => item !== false)} />
      )}
    </>
  );
}
