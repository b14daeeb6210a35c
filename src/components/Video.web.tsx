import type { VideoProps } from '@/components/Video';

/** The browser's controls show by themselves that the film is on its way. */
export function Video({ source, onFailure }: VideoProps) {
  return (
    <video
      src={source}
      autoPlay
      controls
      playsInline
      onError={onFailure}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%' }}
    />
  );
}
