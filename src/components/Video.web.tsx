/*
 * Plays a film in the browser's own video element, which keeps the position and reports progress;
 * the component turns its props into play and pause calls. The flag `plays` chooses between them:
 * not paused, and either `controls` or both app and screen in front. A stop reaches `onStop` in
 * two ways, as a refused play() or as a pause event while the film should run.
 */
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import type { VideoProps } from '@/components/Video';
import { useIsScreenInFront } from '@/core/navigation/useIsScreenInFront';
import { useIsAppInFront } from '@/core/useIsAppInFront';

export function Video({
  ref,
  source,
  poster,
  paused = false,
  muted = false,
  loop = false,
  fit = 'contain',
  controls = false,
  onLoad,
  onReady,
  onProgress,
  onEnd,
  onStop,
  onFailure,
}: VideoProps) {
  const video = useRef<HTMLVideoElement>(null);
  const isAppInFront = useIsAppInFront();
  const isScreenInFront = useIsScreenInFront();
  const plays = !paused && (controls || (isAppInFront && isScreenInFront));

  const tellRefusal = useEffectEvent((refusal: Error) => {
    // What else can fail the element tells by itself, or a newer call has replaced this one.
    if (refusal.name === 'NotAllowedError') onStop?.();
  });

  // A new address makes the element load afresh and stand paused, so `source` has to start this
  // effect again even when `plays` stays true.
  useEffect(() => {
    if (plays) video.current!.play().catch(tellRefusal);
    else video.current!.pause();
  }, [plays, source]);

  // With `controls`, `plays` stays true when another screen comes over this one, so the effect
  // above doesn't run. This one pauses the film then, and nothing starts it again on the way back.
  useEffect(() => {
    if (!isScreenInFront) video.current!.pause();
  }, [isScreenInFront]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      video.current!.currentTime = seconds;
    },
  }));

  return (
    <video
      ref={video}
      src={source}
      poster={poster}
      muted={muted}
      loop={loop}
      controls={controls}
      playsInline
      preload="auto"
      onLoadedMetadata={({ currentTarget: { duration } }) =>
        onLoad?.(Number.isFinite(duration) ? duration : 0)
      }
      onLoadedData={onReady}
      onTimeUpdate={({ currentTarget }) => onProgress?.(currentTarget.currentTime)}
      onEnded={onEnd}
      onPause={({ currentTarget }) => {
        // The event comes late: the film may have been told to play again.
        const { paused: isStill, ended, error } = currentTarget;
        // Browsers send a pause at the film's end too; `onEnd` and `onFailure` tell of an end and
        // an error, so neither counts as a stop here.
        if (plays && isStill && !controls && !ended && !error) onStop?.();
      }}
      onError={onFailure}
      style={{
        position: 'absolute',
        inset: 0,
        width: '100%',
        height: '100%',
        objectFit: fit,
      }}
    />
  );
}
