/*
 * A test page for joining a video room by its ID, watching the picture, trying gift animations
 * over it and tuning the beauty effect. The page itself only draws: the session owns the store,
 * the room connection and the engine, and its store hook redraws the page on every change. Buttons
 * and sliders call the session, whose results come back through that store.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { openLiveRoomCreation } from '@/features/live-room/public/create-room';
import { VideoView } from '@/platform/media/VideoView';
import { roomPicture } from '@/platform/rtc-engine';
import type { BeautyOptions } from '@/platform/rtc-engine/types';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { SingleLineTextInput } from '@/ui/form/SingleLineTextInput';
import { Slider } from '@/ui/form/Slider';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { GiftAnimationLab } from '../gifts/GiftAnimationLab';
import { VapGiftAnimationLab } from '../gifts/VapGiftAnimationLab';
import { Action, Actions, Card, DeveloperPage, ErrorLine, Fact } from '../parts';
import {
  createSpikeSession,
  VIDEO_ROOM_SPIKE_NATURAL_BEAUTY,
  VIDEO_ROOM_SPIKE_NOTICEABLE_BEAUTY,
} from './create-spike-session';

/**
 * Each key both reads the level from the store and names the one level a slider changes. While a
 * thumb moves, slideBeauty limits how often the engine is called; letting go calls setBeauty, so
 * the final value doesn't wait for a timer.
 */
const SLIDERS: [keyof BeautyOptions, string][] = [
  ['smoothnessLevel', '磨皮'],
  ['lighteningLevel', '美白'],
  ['rednessLevel', '红润'],
  ['sharpnessLevel', '锐化'],
];

/**
 * Must stay the default export, because lazy() in the routes renders the default export of the
 * imported module.
 */
export default function VideoRoomSpikeScreen() {
  // The function is passed, not called, so React creates the session for the first render and
  // keeps it. Calling it here would build a new store on every render.
  const [session] = useState(createSpikeSession);
  // The effect does nothing on mount; it returns end as its cleanup, so unmounting the page leaves
  // the room and releases the engine.
  useEffect(() => session.end, [session]);
  const state = session.useSpike();
  const isBroadcaster = state.envelope?.rtcRole === 'broadcaster';
  // A broadcaster's picture is uid 0; an audience member has none until the first remote frame
  // arrives. As 0 is a valid uid, the picture below is checked against null and not for
  // truthiness.
  const uid = isBroadcaster ? 0 : state.remoteUid;

  // Each lab hands its overlay to a child function. Nesting them puts both overlays into the same
  // stage, above the video, with the VAP one on top because it is drawn last.
  return (
    <DeveloperPage title="视频房间实验">
      <Card title="房间">
        <FieldFrame style={styles.field}>
          <SingleLineTextInput
            accessibilityLabel="房间 ID"
            autoCapitalize="none"
            autoCorrect={false}
            onChangeText={(roomId) => session.useSpike.setState({ roomId })}
            placeholder="房间 ID"
            testID="spike-room-id"
            value={state.roomId}
          />
        </FieldFrame>
        <Actions>
          <Action label="加入" onPress={() => void session.join()} testID="spike-join" />
          <Action
            label="创建直播"
            onPress={() => {
              // The check has already put its message into the store, so there is nothing more to
              // show here.
              if (!session.isMediaFree()) return;
              // Gives up the engine and the room subscription before the other page opens.
              session.leave();
              openLiveRoomCreation();
            }}
          />
          <Action label="离开" disabled={!state.envelope} onPress={session.leaveRoom} testID="spike-leave" />
        </Actions>
        <ErrorLine>{state.message}</ErrorLine>
      </Card>
      <GiftAnimationLab>
        {(lottieOverlay) => (
          <VapGiftAnimationLab>
            {(vapOverlay) => (
              <View style={styles.stage}>
                {state.envelope && uid !== null ? (
                  <VideoView
                    source={roomPicture(uid)}
                    isMirrored={isBroadcaster}
                    style={StyleSheet.absoluteFill}
                  />
                ) : (
                  <Text variant="footnote" style={styles.noPicture}>
                    还没有画面
                  </Text>
                )}
                {lottieOverlay}
                {vapOverlay}
              </View>
            )}
          </VapGiftAnimationLab>
        )}
      </GiftAnimationLab>
      <Card title="状态">
        <Fact label="状态" value={state.status} />
        <Fact label="连接" value={state.connectionState} />
        <Fact label="本地视频" value={state.localVideo} />
        <Fact label="远端视频" value={state.remoteVideo} />
        <Actions>
          <Action
            label="摄像头"
            disabled={!isBroadcaster}
            selected={!state.isCameraMuted}
            onPress={session.toggleCamera}
          />
          <Action
            label="麦克风"
            disabled={!isBroadcaster}
            selected={!state.isMicrophoneMuted}
            onPress={session.toggleMicrophone}
          />
        </Actions>
      </Card>
      <Card title="美颜">
        <Actions>
          <Action label="自然" onPress={() => session.setBeauty(true, VIDEO_ROOM_SPIKE_NATURAL_BEAUTY)} />
          <Action label="明显" onPress={() => session.setBeauty(true, VIDEO_ROOM_SPIKE_NOTICEABLE_BEAUTY)} />
          <Action label="关闭" selected={!state.isBeautyOn} onPress={() => session.setBeauty(false)} />
        </Actions>
        {SLIDERS.map(([name, label]) => (
          <View key={name}>
            <Text variant="footnote">{label}</Text>
            <Slider
              accessibilityLabel={label}
              value={state.beauty[name]}
              onValueChange={(value) => session.slideBeauty({ [name]: value })}
              onSlidingComplete={(value) => session.setBeauty(true, { [name]: value })}
            />
          </View>
        ))}
        <ErrorLine>{state.beautyMessage}</ErrorLine>
      </Card>
    </DeveloperPage>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: 46,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 12,
    backgroundColor: PALETTE.white,
  },
  stage: {
    aspectRatio: 9 / 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    overflow: 'hidden',
    backgroundColor: PALETTE.black,
  },
  noPicture: { color: PALETTE.white },
});
