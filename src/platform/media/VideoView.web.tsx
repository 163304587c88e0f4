import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { keepPlaying } from './browser/autoplay';
import type { VideoViewProps } from './types';

const FILL: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  height: '100%',
  pointerEvents: 'none',
};

/** The picture alone. Its sound is played by the channel, also while no view is shown. */
export function VideoView({
  source,
  fit = 'cover',
  isMirrored,
  placeholder,
  onPicture,
  onFrame,
  style,
}: VideoViewProps) {
  const video = useRef<HTMLVideoElement>(null);
  const tellFrame = useRef(onFrame);
  tellFrame.current = onFrame;
  const [track, setTrack] = useState<MediaStreamTrack | null>(null);
  const [shown, setShown] = useState<MediaStreamTrack | null>(null);

  useEffect(() => (source ? source.watch(setTrack) : setTrack(null)), [source]);

  useEffect(() => {
    const element = video.current;
    if (!element || !track) return;
    element.srcObject = new MediaStream([track]);
    const stopTrying = keepPlaying(element);
    let nextFrame = element.requestVideoFrameCallback(function tell() {
      tellFrame.current?.();
      nextFrame = element.requestVideoFrameCallback(tell);
    });
    return () => {
      element.cancelVideoFrameCallback(nextFrame);
      stopTrying();
      element.srcObject = null;
      setShown(null);
    };
  }, [track]);

  function reportPicture() {
    const { videoWidth: width = 0, videoHeight: height = 0 } = video.current ?? {};
    if (width === 0) return;
    setShown(track);
    onPicture?.({ width, height });
  }

  const hasPicture = track !== null && shown === track;
  return (
    <View style={[styles.frame, style]}>
      {!hasPicture && placeholder}
      <video
        ref={video}
        muted
        playsInline
        data-person={source?.userId ?? 'self'}
        onResize={reportPicture}
        style={{
          ...FILL,
          objectFit: fit,
          transform: isMirrored ? 'scaleX(-1)' : undefined,
          visibility: hasPicture ? 'visible' : 'hidden',
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
