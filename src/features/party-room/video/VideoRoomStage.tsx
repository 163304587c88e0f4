/*
 * Paints the stage from a finished view model and decides nothing about the room itself. Where
 * there is a picture it mounts the video view, otherwise a notice with background, portrait and a
 * line of text. Two gradients lie over either of them, after it in the tree and therefore on top.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VoiceRoomAvatar } from '@/features/rooms/public/avatar';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { VideoView } from '@/platform/media/VideoView';
import { hasSoundAndPicture, roomPicture } from '@/platform/rtc-engine';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { Text } from '@/ui/text/Text';
import type { VideoRoomStageViewModel } from './stage-view-model';

interface VideoRoomStageProps {
  viewModel: VideoRoomStageViewModel;
  copy: Record<'cameraOff' | 'failed' | 'loading' | 'offline', string>;
  /** For the time without a picture: what stands behind the words, and the host's portrait. */
  ground: ReactNode;
  avatarUrl?: string | null;
  testID: string;
}

/**
 * Leads from each state without a picture to its key in copy, as from 'camera-off' to cameraOff.
 * 'video' is missing, so it must be ruled out before the lookup.
 */
const TEXTS = { error: 'failed', loading: 'loading', 'camera-off': 'cameraOff', offline: 'offline' } as const;

export function VideoRoomStage({ viewModel, copy, ground, avatarUrl, testID }: VideoRoomStageProps) {
  const { state, canvasUid, videoSource } = viewModel;
  // Serves both branches below: alone when there is no picture, and as the video view's
  // placeholder. In the second case the text depends on hasSoundAndPicture; if that is false, no
  // words appear.
  const notice = (
    <View style={StyleSheet.absoluteFill}>
      {ground}
      <View style={styles.notice}>
        <VoiceRoomAvatar avatarUrl={avatarUrl} size={88} style={styles.avatar} />
        <Text variant="subhead" style={styles.text}>
          {/* The host is there, and the first frame is on its way. */}
          {state === 'video' ? hasSoundAndPicture && copy.loading : copy[TEXTS[state]]}
        </Text>
      </View>
    </View>
  );
  // canvasUid is compared with null and not tested for truth, because 0 is the own camera. Only
  // that local picture is mirrored. The state ends the testID, as in video-room-stage-offline.
  return (
    <View style={styles.stage} testID={`${testID}-${state}`}>
      {state === 'video' && canvasUid !== null ? (
        <VideoView
          source={roomPicture(canvasUid)}
          fit="cover"
          isMirrored={videoSource === 'local'}
          placeholder={notice}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        notice
      )}
      {/* The controls stay readable over any picture. */}
      <Gradient
        {...DOWNWARDS}
        colors={['rgba(0,0,0,0.45)', 'rgba(0,0,0,0)']}
        style={[styles.shade, styles.top]}
      />
      <Gradient
        {...DOWNWARDS}
        colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.5)']}
        style={[styles.shade, styles.bottom]}
      />
    </View>
  );
}

/**
 * The 160 of padding below moves the centred notice up by 80.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, backgroundColor: PALETTE.black },
  notice: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingBottom: 160 },
  avatar: { borderWidth: 2, borderColor: ROOM_COLORS.edge },
  text: { color: PALETTE.white, textAlign: 'center', paddingHorizontal: 32 },
  shade: { position: 'absolute', left: 0, right: 0 },
  top: { top: 0, height: 96 },
  bottom: { bottom: 0, height: 320 },
});
