/*
 * Shows the browser's camera in a video element and reads codes from it. Two effects share that
 * element: one opens the device and attaches its stream, the other runs the reader, so reading can
 * stop and start while the picture stays. Both start asynchronously and may be ended before they
 * are ready, which each guards with its own `isOver`.
 */
import { useEffect, useRef } from 'react';
import { keepPlaying } from '../media/browser/autoplay';
import { openDevice } from '../media/browser/open-device';
import { getMediaPermission, requestMediaPermission } from '../media/permissions';
import { startReading } from './read-codes';
import type { CameraPermission, QrCameraProps } from './types';

export type { CameraPermission } from './types';

// Without a camera the view says so itself, whatever is allowed.
const AS_ASKED = {
  granted: 'granted',
  denied: 'denied',
  blocked: 'blocked',
  unavailable: 'granted',
} as const;

/** A browser forgets that its question was waved away: then it has never been asked. */
export const getCameraPermission = async (): Promise<CameraPermission> =>
  ({ ...AS_ASKED, denied: 'undetermined' as const })[await getMediaPermission('camera')];

/**
 * Here a refusal stays "denied", since the person has just answered. The same state read later by
 * `getCameraPermission` gives "undetermined".
 */
export const requestCameraPermission = async (): Promise<CameraPermission> =>
  AS_ASKED[await requestMediaPermission('camera')];

/** The back camera where there is one, filling its parent. */
export function QrCamera({ isActive, onCode, onFailure }: QrCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const latest = useRef({ onCode, onFailure });
  // Renewed at each render, so that the effects reach the current callbacks without listing them,
  // and new functions from the parent don't reopen the camera.
  latest.current = { onCode, onFailure };
  // Only whether there is an `onCode` counts: swapping one function for another leaves the reader
  // running.
  const isReading = isActive && onCode !== undefined;

  useEffect(() => {
    const element = video.current;
    if (!isActive || !element) return;
    let isOver = false;
    let close = () => {};
    openDevice('camera', { facingMode: 'environment', width: { ideal: 1280 }, height: { ideal: 720 } }).then(
      (track) => {
        // The device may open after the cleanup has run. Nobody else would stop the track then,
        // and the camera would stay on.
        if (isOver) return track.stop();
        // Stopping a track ourselves fires no "ended", so this tells only of a camera that was
        // taken away.
        track.addEventListener('ended', () => latest.current.onFailure());
        element.srcObject = new MediaStream([track]);
        const stopTrying = keepPlaying(element);
        close = () => {
          stopTrying();
          track.stop();
          element.srcObject = null;
        };
      },
      () => {
        if (!isOver) latest.current.onFailure();
      },
    );
    return () => {
      isOver = true;
      close();
    };
  }, [isActive]);

  useEffect(() => {
    const element = video.current;
    if (!isReading || !element) return;
    let isOver = false;
    let stop = () => {};
    startReading(element, (text) => latest.current.onCode?.(text)).then(
      (end) => {
        // If the cleanup came first, it called the empty `stop`, so the reader is ended here.
        stop = end;
        if (isOver) end();
      },
      () => {
        if (!isOver) latest.current.onFailure();
      },
    );
    return () => {
      isOver = true;
      stop();
    };
  }, [isReading]);

  return (
    <video
      ref={video}
      muted
      playsInline
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}
