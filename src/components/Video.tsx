import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Loading } from '@/components/Loading';

export type VideoProps = {
  source: string;
  /** The film can't be played, or the connection broke. */
  onFailure: () => void;
};

/** A film that fills its parent and plays at once, with the system's own controls. */
export function Video({ source, onFailure }: VideoProps) {
  const [isShown, setIsShown] = useState(false);
  const player = useVideoPlayer(source, (created) => created.play());
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onFailure();
  });
  return (
    <View style={StyleSheet.absoluteFill}>
      <VideoView
        player={player}
        nativeControls
        onFirstFrameRender={() => setIsShown(true)}
        style={StyleSheet.absoluteFill}
      />
      {!isShown && <Loading absolute color="#fff" />}
    </View>
  );
}
