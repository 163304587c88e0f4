import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { Image, type ImageSourcePropType, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import cameraOff from '@/assets/live/camera-off.webp';
import { isRecord } from '@/core/is-record';
import { hybridBridgeProxy } from '../live-bridge';
import { liveStage } from '../live-bridge/over-relay/live/stage';
import { VideoView } from '../media/VideoView';
import type { LiveCoreViewProps } from './types';

export type * from './types';

interface Seat {
  userInfo?: { userID: string };
  region?: { x: number; y: number; w: number; h: number };
}

interface Canvas {
  w: number;
  h: number;
}

/** A field of the room's seats, as the service last told it. */
function useSeatField<Value>(liveId: string, name: string): Value | undefined {
  const [told, setTold] = useState<{ liveId: string; value: Value }>();
  useEffect(() => {
    const key = { type: 'state', store: 'LiveSeatStore', name, roomID: liveId, listenerID: null };
    const handle = hybridBridgeProxy.addListener(JSON.stringify(key), (pushed) => {
      if (isRecord(pushed)) setTold({ liveId, value: pushed[name] as Value });
    });
    return () => handle?.remove();
  }, [liveId, name]);
  return told?.liveId === liveId ? told.value : undefined;
}

/** A live room's pictures, each in its seat's region of the canvas, which is as wide as the view. */
export function LiveCoreView(props: LiveCoreViewProps) {
  const { liveId, coreViewType, style, ref, onLocalVideoStarted } = props;
  const seats = useSeatField<Seat[]>(liveId, 'seatList') ?? [];
  const canvas = useSeatField<Canvas | null>(liveId, 'canvas');
  const pictures = useSyncExternalStore(liveStage.onChange, liveStage.getPictures);
  const [width, setWidth] = useState(0);
  const [muteImage, setMuteImage] = useState<ImageSourcePropType>();
  useImperativeHandle(ref, () => ({ setLocalVideoMuteImage: setMuteImage }));

  const { observeVideoSize, videoUserId, videoObservationKey } = props;
  const sizes = useRef(new Map<string, { width: number; height: number }>());

  const reportSize = useEffectEvent((userId: string, observationKey?: string) => {
    const size = sizes.current.get(userId);
    if (size) props.onVideoSizeChanged?.({ nativeEvent: { liveId, userId, ...size, observationKey } });
  });
  // A picture may have had its size for long when somebody begins to ask.
  useEffect(() => {
    if (observeVideoSize && videoUserId) reportSize(videoUserId, videoObservationKey);
  }, [observeVideoSize, videoUserId, videoObservationKey]);

  function notePicture(userId: string, isOwn: boolean, size: { width: number; height: number }) {
    sizes.current.set(userId, size);
    if (isOwn) onLocalVideoStarted?.({ nativeEvent: {} });
    if (observeVideoSize && userId === videoUserId)
      props.onVideoSizeChanged?.({
        nativeEvent: { liveId, userId, ...size, observationKey: videoObservationKey },
      });
  }

  const own = pictures.ownUserID ?? '';
  const seated = seats.flatMap(({ userInfo, region }) => (userInfo ? [{ id: userInfo.userID, region }] : []));
  const shown = seated.length > 0 || coreViewType === 'playView' ? seated : [{ id: own, region: undefined }];
  // On phones the service sends the host's own picture to the viewers while there is no other.
  const hostId = seated[0]?.id;
  const scale = canvas && width > 0 ? width / canvas.w : 0;

  return (
    <View style={style} onLayout={({ nativeEvent }: LayoutChangeEvent) => setWidth(nativeEvent.layout.width)}>
      {shown.map(({ id, region }) => {
        const isOwn = id === own;
        const stillImage = isOwn ? muteImage : id === hostId && cameraOff;
        // Whoever is alone fills the view, whatever its shape.
        const place =
          region && shown.length > 1
            ? {
                left: region.x * scale,
                top: region.y * scale,
                width: region.w * scale,
                height: region.h * scale,
              }
            : StyleSheet.absoluteFill;
        return (
          <VideoView
            key={id}
            source={isOwn ? pictures.own : pictures.of(id)}
            isMirrored={isOwn && pictures.isMirrored}
            onPicture={(size) => notePicture(id, isOwn, size)}
            onFrame={() => liveStage.noteFrame(id)}
            placeholder={stillImage && <Image source={stillImage} style={styles.muteImage} />}
            style={[styles.picture, place]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { position: 'absolute' },
  // Without a size of its own, a picture keeps that of its file.
  muteImage: { position: 'absolute', width: '100%', height: '100%' },
});
