/*
 * Shows the browser's camera and reports codes that are seen in it or held up by a journey. One
 * effect opens the stream and keeps its track in state, whose arrival starts the reading loop and
 * lets the torch be set; another looks every 200 ms for a held-up code. Both ways end in see, so
 * onCode can hear the same code repeatedly.
 */
import { useEffect, useEffectEvent, useRef, useState, type CSSProperties } from 'react';
import type { Code, CodeCameraProps } from './CodeCamera';
import { browserPhone, phoneControls } from './phoneControls.web';

/** Between two looks at the picture. */
const PAUSE_MS = 200;

/**
 * Imported on demand, so the reader is loaded only once there is a track to read from.
 */
const loadReader = () => import('./codeReader.web');

/** The browser's real camera; a journey holds codes up to it, see `tervantaPhone.camera`. */
export function CodeCamera({ types, isTorchOn, onCode, onFailure }: CodeCameraProps) {
  const film = useRef<HTMLVideoElement>(null);
  const [track, setTrack] = useState<MediaStreamTrack>();

  // An effect event sees the newest props without restarting the effects, so a new onCode doesn't
  // reopen the camera. The reader keeps the types it was made with; this filter applies the
  // current ones.
  const see = useEffectEvent((codes: Code[]) =>
    codes.filter(({ type }) => types.includes(type)).forEach(onCode),
  );
  const fail = useEffectEvent(() => onFailure());
  const createReader = useEffectEvent(async () => {
    const { createCodeReader } = await loadReader();
    return createCodeReader(types);
  });

  useEffect(() => {
    phoneControls.camera.isOn = true;
    const looks = setInterval(() => {
      if (browserPhone.codeHeldUp) see([browserPhone.codeHeldUp]);
    }, PAUSE_MS);
    return () => {
      phoneControls.camera.isOn = false;
      clearInterval(looks);
    };
  }, []);

  useEffect(() => {
    let isOver = false;
    let stream: MediaStream | undefined;
    const stop = () => stream?.getTracks().forEach((running) => running.stop());
    const start = async () => {
      stream = await navigator.mediaDevices.getUserMedia({
        video: { facingMode: 'environment', width: { ideal: 1280 }, height: { ideal: 720 } },
      });
      // The user may have closed it while the browser was asking for the camera.
      if (isOver) return stop();
      film.current!.srcObject = stream;
      setTrack(stream.getVideoTracks()[0]);
    };
    // A refusal that comes after unmounting is nobody's concern any more, so it isn't told.
    start().catch(() => isOver || fail());
    return () => {
      isOver = true;
      stop();
    };
  }, []);

  useEffect(() => {
    if (!track) return;
    let isOver = false;
    const watch = async () => {
      const read = await createReader();
      while (!isOver) {
        // The first pictures may not be there yet.
        const codes = await read(film.current!).catch(() => []);
        // The component may have gone during the read; its codes are then dropped.
        if (!isOver) see(codes);
        await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
      }
    };
    watch().catch(() => isOver || fail());
    return () => {
      isOver = true;
    };
  }, [track]);

  useEffect(() => {
    phoneControls.camera.isTorchOn = isTorchOn;
    const torch = { torch: isTorchOn } as MediaTrackConstraintSet;
    // Few computers have a camera with a torch.
    track?.applyConstraints({ advanced: [torch] }).catch(() => undefined);
    return () => {
      phoneControls.camera.isTorchOn = false;
    };
  }, [track, isTorchOn]);

  return <video ref={film} autoPlay muted playsInline style={picture} />;
}

const picture: CSSProperties = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
};
