/*
 * Feeds the caption store from the RTC driver for as long as a room is open and connected.
 * `startLiveRoomCaptions` watches the runtime store, derives a key for the current stay and binds
 * the driver anew whenever the key changes. Within a stay it compares each speaker's stream with
 * the one before and clears the captions of those whose stream has changed. Messages pass only if
 * their stream is assigned to the speaker they name.
 */
import type { LiveCaptionRoomState, LiveCaptionSpeaker } from '@orlavo/shared-types/live-caption';
import { decodeLiveCaptionMessages } from '@/features/captions/public/messages';
import { useVoiceRoomRuntimeStore, type VoiceRoomRuntimeState } from '../../runtime/room-state';
import type { VoiceRoomRtcDriver } from '../rtc-driver';
import { type LiveRoomCaptionStore, useLiveRoomCaptionStore } from './caption-store';

type CaptionDriver = Pick<VoiceRoomRtcDriver, 'setCaptionMessageHandler'>;

/**
 * Part of each generation, so that a return to the same room with the same key still counts as a
 * new stay.
 */
let bindings = 0;

const isCaptioned = ({ status, streamUid }: LiveCaptionSpeaker) =>
  streamUid !== null && (status === 'active' || status === 'starting');

const speakersOf = (captions: LiveCaptionRoomState | undefined) =>
  captions?.enabled ? captions.speakers.filter(isCaptioned) : [];

/** Takes what the room's transcribers send, each for its own speaker only. Gives back its own end. */
export function bindLiveRoomCaptionStream(
  driver: CaptionDriver,
  generation: string,
  readCaptions: () => LiveCaptionRoomState | undefined,
  store: LiveRoomCaptionStore = useLiveRoomCaptionStore,
): () => void {
  let isBound = true;
  // Has to precede the handler: the store ignores messages of a generation that it hasn't begun.
  store.begin(generation);
  driver.setCaptionMessageHandler((streamUid, data) => {
    // Read for each message, so a change of speakers counts at once, without a new binding.
    const speakers = speakersOf(readCaptions()).filter((speaker) => speaker.streamUid === streamUid);
    if (!isBound || speakers.length === 0) return;
    try {
      for (const message of decodeLiveCaptionMessages(data)) {
        if (speakers.some(({ speakerRtcUid }) => speakerRtcUid === message.speakerRtcUid))
          store.ingest(generation, message);
      }
    } catch {
      // One message that can't be read doesn't cost the next.
    }
  });
  return () => {
    isBound = false;
    driver.setCaptionMessageHandler(null);
    // A later binding may have begun its own generation; its captions aren't touched.
    if (store.getState().generation === generation) store.reset();
  };
}

/** One stay in one channel. A connection that is being restored goes on with its captions. */
function readRoomKey(state: VoiceRoomRuntimeState): string | null {
  const { activeEnvelope, activeRoomMediaMode, rtcConnectionState } = state;
  // 'reconnecting' isn't among these, so the key and the captions survive it.
  const isGone = rtcConnectionState === 'disconnected' || rtcConnectionState === 'failed';
  if (isGone || activeEnvelope?.snapshot.room.status !== 'open') return null;
  const { appId, selfRtcUid, snapshot } = activeEnvelope;
  const { roomId, createdAt, channelName } = snapshot.room;
  return [roomId, createdAt, activeRoomMediaMode, appId, channelName, selfRtcUid].join(':');
}

const readCaptions = () => useVoiceRoomRuntimeStore.getState().activeEnvelope?.snapshot.captions;

/** Shows the captions of whatever room is active, until it is stopped. */
export function startLiveRoomCaptions(driver: CaptionDriver): () => void {
  let roomKey: string | null = null;
  let unbind = () => {};
  let streams = new Map<number, number | null>();

  function follow(state: VoiceRoomRuntimeState) {
    const nextKey = readRoomKey(state);
    if (nextKey !== roomKey) {
      // The old binding ends first. The other way round, its end would take away the handler that
      // the new one has just set.
      unbind();
      roomKey = nextKey;
      streams = new Map();
      bindings += 1;
      unbind = nextKey ? bindLiveRoomCaptionStream(driver, `${nextKey}:${bindings}`, readCaptions) : () => {};
    }
    const captions = state.activeEnvelope?.snapshot.captions;
    const before = streams;
    streams = new Map(captions?.speakers.map(({ speakerRtcUid, streamUid }) => [speakerRtcUid, streamUid]));
    // Speakers who are gone count as changed, those who are new don't. With 3 on 9003 before and
    // on 9999 now, 3 is changed. After a new binding `before` is empty, so nobody is.
    const changed = [...before].filter(([speaker, stream]) => streams.get(speaker) !== stream);
    useLiveRoomCaptionStore.resetSpeakers(changed.map(([speaker]) => speaker));
    // With captions off or no speakers the list is empty, which removes every sentence.
    useLiveRoomCaptionStore.retainSpeakers(speakersOf(captions).map(({ speakerRtcUid }) => speakerRtcUid));
  }

  // A zustand subscription reports later changes only, so the present state is followed by hand.
  follow(useVoiceRoomRuntimeStore.getState());
  const unsubscribe = useVoiceRoomRuntimeStore.subscribe(follow);
  return () => {
    unsubscribe();
    unbind();
  };
}
