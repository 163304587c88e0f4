import { LIVE_MESSAGES, type LiveMessages, RELAY_CODE, type RelayPushKey } from '@orlavo/shared-types/relay';
import { z } from 'zod';
import type { Relay } from '../../relay';
import type { NativeResponse } from '../types';
import { createChatLists } from './live/chat-lists';
import type { LiveMedia } from './live/live-media';
import { liveStage, type Stage } from './live/stage';
import { isSuccess, type Operations, succeed } from './operation';
import type { Pushes } from './pushes';

/** These need devices or a channel, which are loaded with the first of them. */
const WITH_MEDIA = [
  'openLocalMicrophone',
  'openLocalCamera',
  'switchCamera',
  'muteMicrophone',
  'unmuteMicrophone',
  'muteRemoteAudio',
  'setCaptureVolume',
  'setOutputVolume',
  'setAudioRoute',
  'updateVideoQuality',
  'switchMirror',
  'setSmoothLevel',
  'setWhitenessLevel',
  'setRuddyLevel',
  'setAudioChangerType',
  'setAudioReverbType',
  'setVoiceEarMonitorEnable',
  'setVoiceEarMonitorVolume',
] as const;

/** Every logout closes the devices first. Before any was opened there is nothing to load. */
const CLOSES = ['closeLocalCamera', 'closeLocalMicrophone'] as const;

const NO_SCREEN = { code: RELAY_CODE.deviceUnavailable, message: 'The screen is not shared here' };

const tipSchema = z.object({ liveID: z.string(), message: z.looseObject({}) });

/** What the door does itself in live rooms. All else goes to the service under its own name. */
export function createRooms(relay: Relay, pushes: Pushes, stage: Stage = liveStage) {
  const chats = createChatLists(pushes);
  let loading: Promise<LiveMedia> | undefined;
  let media: LiveMedia | undefined;
  let owesLeaving = false;

  function load() {
    loading ??= import('./live/live-media').then(
      ({ createLiveMedia }) => {
        media = createLiveMedia(relay, pushes, stage, chats.forget);
        return media;
      },
      (error) => {
        loading = undefined;
        throw error;
      },
    );
    return loading;
  }

  /** This window is in no room any more, whatever the service knows. */
  function close() {
    media?.close();
    pushes.publish({ store: 'LiveListStore', name: 'currentLive' }, { currentLive: null });
  }

  /** Whoever was told of a failure must not be in the room after all. */
  const enter = (api: 'createLive' | 'joinLive') => async (params: unknown) => {
    const { perform, isInRoom } = await load();
    const answer = await perform(api, params);
    if (answer.code === RELAY_CODE.disconnected && !isInRoom()) owesLeaving = true;
    return answer;
  };

  async function leave(api: 'leaveLive' | 'endLive', params: unknown) {
    await loading?.catch(() => {});
    // A kick has put this window out of its room already.
    const answer = relay.getUserId() ? await relay.call(api, params) : succeed();
    owesLeaving = api === 'leaveLive' && answer.code === RELAY_CODE.disconnected;
    if (!isSuccess(answer) && !owesLeaving) return answer;
    close();
    return succeed(answer.data);
  }

  /** A gift whose answer was lost may have been given. Nobody knows, so no answer comes, and the kit's time is up. */
  async function sendGift(params: unknown): Promise<NativeResponse> {
    const isSent = relay.getState() === 'connected';
    const answer = await relay.call('sendGift', params);
    return isSent && answer.code === RELAY_CODE.disconnected ? new Promise(() => {}) : answer;
  }

  relay.onState((state) => {
    if (state !== 'connected' || !owesLeaving) return;
    owesLeaving = false;
    void relay.call('leaveLive');
  });

  const operations: Operations = {
    ...Object.fromEntries(
      WITH_MEDIA.map((api) => [api, async (params: unknown) => (await load()).perform(api, params)]),
    ),
    ...Object.fromEntries(
      CLOSES.map((api) => [api, (params: unknown) => media?.perform(api, params) ?? succeed()]),
    ),
    createLive: enter('createLive'),
    joinLive: enter('joinLive'),
    leaveLive: (params) => leave('leaveLive', params),
    endLive: (params) => leave('endLive', params),
    sendGift,
    appendLocalTip(params) {
      const { liveID, message } = tipSchema.parse(params);
      chats.addTip(liveID, message);
      return succeed();
    },
    startScreenShare: () => NO_SCREEN,
    stopScreenShare: () => NO_SCREEN,
  };

  return {
    operations,
    /** The login has ended. */
    close() {
      close();
      media?.reset();
    },
    /** There is a login again. */
    comeBack: () => media?.comeBack(),
    /** Whether the push was for the door itself. */
    take(key: RelayPushKey, value: unknown): boolean {
      media?.takePush(key);
      if (key !== LIVE_MESSAGES) return false;
      chats.receive(value as LiveMessages);
      return true;
    },
  };
}
