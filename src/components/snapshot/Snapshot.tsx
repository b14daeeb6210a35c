import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { photoLibraryPermissions } from '@/components/photo/photoLibraryPermissions';
import { sleep } from '@/core/sleep';
import { uuidv4 } from '@/core/uuidv4';
import { viewPictures } from '@/platform/viewPictures';
import { AwaitedPictures } from './awaitedPictures';

export type SnapshotHandle = {
  /** Opens the share sheet with the picture; closing it without sharing is no failure. */
  share: () => Promise<void>;
  /** Puts the picture into the photo library. Rejected without a value when it may not. */
  save: () => Promise<void>;
};

type Props = { ref: Ref<SnapshotHandle>; children: ReactNode; style?: StyleProp<ViewStyle> };

const LONGEST_WAIT_MS = 5000;

/**
 * What is drawn inside can be shared and saved as a JPEG, with every `Picture` in it. Round corners
 * belong to a view around it: a JPEG has nothing to see through, so they would turn black.
 */
export function Snapshot({ ref, children, style }: Props) {
  const view = useRef<View>(null);
  const [awaited] = useState(() => new Set<object>());

  useImperativeHandle(ref, () => {
    const take = async () => {
      const start = Date.now();
      while (awaited.size > 0 && Date.now() - start < LONGEST_WAIT_MS) await sleep(50);
      return viewPictures.take(view.current!, `tervanta-${uuidv4()}.jpg`);
    };
    return {
      share: async () => viewPictures.share(await take()),
      async save() {
        const picture = await take();
        await photoLibraryPermissions();
        await viewPictures.save(picture);
      },
    };
  }, [awaited]);

  return (
    <AwaitedPictures value={awaited}>
      {/* Else Android leaves out a view that draws nothing itself. */}
      <View ref={view} collapsable={false} style={style}>
        {children}
      </View>
    </AwaitedPictures>
  );
}
