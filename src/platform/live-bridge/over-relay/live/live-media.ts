/*
 * Enters a live room once the server has agreed, joins its media channel and keeps it as the one
 * current room. Answers and channel events can come late, so they are compared with the Room
 * object they began with and ignored if another has taken its place. A room whose channel ended
 * for want of a connection or a login is marked isOut, and comeBack asks for it again. One that
 * the server refuses is closed and told as over.
 */
import { LIVE_DEVICES, RELAY_CODE, type RelayPushKey } from '@orlavo/shared-types/relay';
import { z } from 'zod';
import { isRecord } from '@/core/is-record';
import { systemClock } from '@/core/time/clock';
import { type MediaEngine, mediaEngine } from '../../../media';
import { type Channel, joinChannel } from '../../../media/channel';
import type { Relay } from '../../../relay';
import { isSuccess, type Operations, succeed } from '../operation';
import type { Pushes } from '../pushes';
import { createDevices } from './devices';
import type { Stage } from './stage';

const SPEAKERS_EVERY_MS = 500;
/** These say nothing about the room. */
const PASSING: number[] = [
  RELAY_CODE.disconnected,
  RELAY_CODE.noAnswer,
  RELAY_CODE.notLoggedIn,
  RELAY_CODE.sigExpired,
];

const entrySchema = z.object({ liveID: z.string(), isHost: z.boolean() });
const remoteAudioSchema = z.object({ userID: z.string(), muted: z.boolean() });

/**
 * Compared by identity, not by liveID: joining the same room again makes a new Room, and callbacks
 * of the old one fall silent.
 */
interface Room {
  liveID: string;
  channel: Channel;
  stopSpeakers: () => void;
  /** The server has gone on without this window, which still belongs here. */
  isOut: boolean;
}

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
  let room: Room | undefined;

  // The room is tested first, so nothing is sent outside one, and devices isn't touched before it
  // is assigned.
  const report = () => void (room && relay.call(LIVE_DEVICES, devices.getSent()));

  const devices = createDevices(local, pushes, stage, {
    onChange: report,
    setOutputVolume: (volume) => room?.channel.setVolume(volume),
  });

  /** Silent at once, also when the server can't be told. */
  function close() {
    // Comes before the test for a room, because a camera may be open without one.
    devices.close();
    if (!room) return;
    const { liveID, channel, stopSpeakers } = room;
    // Cleared before the channel is left, so that an onEnd brought about by leaving finds its room
    // gone and does nothing.
    room = undefined;
    stopSpeakers();
    void channel.leave();
    stage.empty();
    pushes.forgetRoom(liveID);
    onLeft(liveID);
  }

  function tellSpeakers(liveID: string, channel: Channel) {
    // An empty set of levels counts as told already. Nothing is published until somebody is in it,
    // and when it empties again that is told once.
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

  function tellOver(liveID: string, code: number) {
    close();
    const name = code === RELAY_CODE.notFound ? 'onLiveEnded' : 'onKickedOutOfLive';
    pushes.publish({ store: 'LiveListStore', name }, { liveID });
    pushes.publish({ store: 'LiveListStore', name: 'currentLive' }, { currentLive: null });
  }

  /** After a long loss, or one in the moment of joining. Until the server says no, it is asked at every chance. */
  async function comeBack() {
    const own = room;
    if (!own?.isOut || !relay.getUserId()) return;
    const { liveID } = own;
    const answer = await relay.call('joinLive', { liveID });
    // After a passing code isOut stays set, and the next 'connected' asks again.
    if (room !== own || PASSING.includes(answer.code)) return;
    if (!isSuccess(answer)) return tellOver(liveID, answer.code);
    // join replaces the Room without close, so camera and microphone stay as they are. The old
    // timer would go on beside the new one if it weren't stopped here.
    own.stopSpeakers();
    join(liveID);
  }

  function fallOut(own: Room) {
    own.isOut = true;
    void comeBack();
  }

  function join(liveID: string) {
    let isLost = false;
    const channel = joinChannel({
      relay,
      engine,
      local,
      channel: liveID,
      enter: (resume) => relay.call('channel.join', { channel: liveID, resume }),
      onConnection(state) {
        // Remembered for onEnd, which has no reason of its own to go by.
        isLost = state !== 'connected';
        stage.noteConnection(state === 'connected' ? 'connected' : 'lost');
        if (state === 'connected') report();
      },
      onEnd() {
        if (room !== own) return;
        // Otherwise the server has said why.
        if (isLost || !relay.getUserId()) fallOut(own);
        else close();
      },
    });
    // onEnd reads own, so it must not run before joinChannel has returned.
    const own: Room = { liveID, channel, stopSpeakers: tellSpeakers(liveID, channel), isOut: false };
    room = own;
    void channel.joined.then((answer) => {
      if (room !== own || isSuccess(answer)) return;
      // A connection lost while joining is no refusal: the room is kept and asked for again.
      if (PASSING.includes(answer.code)) fallOut(own);
      else tellOver(liveID, answer.code);
    });
    channel.publish({ audio: true, video: true });
    stage.show({ of: channel.videoOf, ownUserID: relay.getUserId() });
    stage.noteConnection('connected');
    report();
  }

  const enter = (api: string) => async (params: unknown) => {
    const answer = await relay.call(api, params);
    // The present room is closed only after this, so a refused entry leaves it as it was.
    if (!isSuccess(answer)) return answer;
    const { liveID, isHost } = entrySchema.parse(answer.data);
    // Entering the same room again keeps its channel. If it has fallen out, it is closed and
    // joined anew like any other.
    if (room?.liveID === liveID && !room.isOut) {
      // The server takes everybody who enters for silent.
      report();
      return answer;
    }
    if (room) close();
    local.setVideoSize(isHost ? 'full' : 'guest');
    join(liveID);
    return answer;
  };

  relay.onState((state) => state === 'connected' && void comeBack());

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
    // An api without an operation here goes to the relay unchanged.
    perform: (api: string, params: unknown) => operations[api]?.(params) ?? relay.call(api, params),
    isInRoom: () => room !== undefined,
    close,
    reset: devices.reset,
    comeBack,
    /** The host has closed one of this window's devices. */
    takePush(key: RelayPushKey) {
      if (!isRecord(key) || key.roomID !== room?.liveID) return;
      // Closed through local, as when the user does it, so follow learns of it from the tracks.
      if (key.name === 'onLocalMicrophoneClosedByAdmin') local.closeMicrophone();
      if (key.name === 'onLocalCameraClosedByAdmin') local.closeCamera();
    },
  };
}
