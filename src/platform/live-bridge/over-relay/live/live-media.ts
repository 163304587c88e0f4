import { LIVE_DEVICES, type RelayPushKey } from '@orlavo/shared-types/relay';
import { z } from 'zod';
import { systemClock } from '@/core/clock';
import { isRecord } from '@/core/is-record';
import { type MediaEngine, mediaEngine } from '../../../media';
import { type Channel, joinChannel } from '../../../media/channel';
import type { Relay } from '../../../relay';
import { isSuccess, type Operations, succeed } from '../operation';
import type { Pushes } from '../pushes';
import { createDevices } from './devices';
import type { Stage } from './stage';

const SPEAKERS_EVERY_MS = 500;

const entrySchema = z.object({ liveID: z.string(), isHost: z.boolean() });
const remoteAudioSchema = z.object({ userID: z.string(), muted: z.boolean() });

export type LiveMedia = ReturnType<typeof createLiveMedia>;

/** Sound and picture of this window, in whichever live room it is. */
export function createLiveMedia(
  relay: Relay,
  pushes: Pushes,
  stage: Stage,
  onLeft: (liveID: string) => void,
  engine: MediaEngine = mediaEngine,
) {
  const local = engine.createLocalMedia();
  let room: { liveID: string; channel: Channel; stopSpeakers: () => void } | undefined;

  const report = () => void (room && relay.call(LIVE_DEVICES, devices.getSent()));

  const devices = createDevices(local, pushes, stage, {
    onChange: report,
    setOutputVolume: (volume) => room?.channel.setVolume(volume),
  });

  /** Silent at once, also when the server can't be told. */
  function close() {
    devices.close();
    if (!room) return;
    const { liveID, channel, stopSpeakers } = room;
    room = undefined;
    stopSpeakers();
    void channel.leave();
    stage.empty();
    pushes.forgetRoom(liveID);
    onLeft(liveID);
  }

  function tellSpeakers(liveID: string, channel: Channel) {
    let lastTold = '{}';
    return systemClock.every(SPEAKERS_EVERY_MS, () => {
      const levels = channel.readLevels().map(({ userId, level }) => [userId, level]);
      const speakingUsers = Object.fromEntries(levels);
      const text = JSON.stringify(speakingUsers);
      if (text === lastTold) return;
      lastTold = text;
      pushes.publish({ store: 'LiveSeatStore', name: 'speakingUsers', roomID: liveID }, { speakingUsers });
    });
  }

  function join(liveID: string) {
    const channel = joinChannel({
      relay,
      engine,
      local,
      channel: liveID,
      enter: (resume) => relay.call('channel.join', { channel: liveID, resume }),
      onConnection(state) {
        stage.noteConnection(state === 'connected' ? 'connected' : 'lost');
        if (state === 'connected') report();
      },
      onEnd: () => room?.channel === channel && close(),
    });
    room = { liveID, channel, stopSpeakers: tellSpeakers(liveID, channel) };
    channel.publish({ audio: true, video: true });
    stage.show({ of: channel.videoOf, ownUserID: relay.getUserId() });
    stage.noteConnection('connected');
    report();
  }

  const enter = (api: string) => async (params: unknown) => {
    const answer = await relay.call(api, params);
    if (!isSuccess(answer)) return answer;
    const { liveID, isHost } = entrySchema.parse(answer.data);
    if (room?.liveID === liveID) return answer;
    if (room) close();
    local.setVideoSize(isHost ? 'full' : 'guest');
    join(liveID);
    return answer;
  };

  const operations: Operations = {
    ...devices.operations,
    createLive: enter('createLive'),
    joinLive: enter('joinLive'),
    muteRemoteAudio(params) {
      const { userID, muted } = remoteAudioSchema.parse(params);
      room?.channel.setVolume(muted ? 0 : 1, userID);
      return succeed();
    },
  };

  return {
    perform: (api: string, params: unknown) => operations[api]?.(params) ?? relay.call(api, params),
    close,
    /** The host has closed one of this window's devices. */
    takePush(key: RelayPushKey) {
      if (!isRecord(key) || key.roomID !== room?.liveID) return;
      if (key.name === 'onLocalMicrophoneClosedByAdmin') local.closeMicrophone();
      if (key.name === 'onLocalCameraClosedByAdmin') local.closeCamera();
    },
  };
}
