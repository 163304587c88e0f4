/*
 * Keeps the captions of one call in a zustand store, from two inputs: server snapshots and packets
 * from the call's data stream. A snapshot must be synced first, because it supplies the running
 * status and the speaker that takePacket checks before it decodes anything. Each decoded message
 * is merged into the entries map under its sentence key, and the lists on screen are rebuilt or
 * updated from the result. Finished sentences leave the screen through a single timer on the given
 * clock, while their emptied entries stay behind to refuse late updates. Every change of the store
 * goes through publish, which drops values that are the same as before.
 */
import type { LiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import type {
  RealtimeCallCaptionStatus,
  RealtimeCallParticipant,
  RealtimeCallSessionCaptions,
} from '@orlavo/shared-types/realtime-call';
import { shallow } from 'zustand/shallow';
import { createStore } from 'zustand/vanilla';
import type { Clock } from '@/core/time/clock';
import { compareLiveCaptionFreshness } from '@/features/captions/public/messages';
import { CAPTION_ROBOT_PREFIX } from '../media/room-events';
import type { RtcStreamMessage } from '../media/types';
import {
  type CallCaption,
  getRealtimeCallCaptionKey,
  isFinalCaption,
  mergeRealtimeCallCaptionMessage,
  type RealtimeCallCaptionMessage,
  toCaptionSpeakerRole,
  upsertRemoteCaptionTimeline,
} from './call-caption';
import { decodeTencentRealtimeCallCaptionMessages } from './decode-packet';

export interface CallCaptionState {
  isCaptionEnabled: boolean;
  captionStatus: RealtimeCallCaptionStatus;
  latestCaption: CallCaption | null;
  /** The two freshest sentences of anybody. */
  captionTimeline: CallCaption[];
  /** The other side's last two finished sentences. */
  remoteCaptionTimeline: CallCaption[];
  captionTranslationLanguages: LiveCaptionLanguage[];
}

interface CaptionListener {
  rtcUid: number | null;
  rtcUserId: string;
  participants: RealtimeCallParticipant[];
}

/**
 * The speaker is kept beside the caption, so that dropSpeakers can still match an entry whose
 * caption has expired.
 */
interface Entry {
  speakerUid: number | null;
  /** Null once it has expired. The entry stays, so that the sentence never comes back. */
  caption: CallCaption | null;
  /**
   * Set only while the caption is final. An unfinished sentence has no deadline and stays until it
   * is updated, cleared, dropped or evicted.
   */
  expiresAt?: number;
}

const CAPTION_STREAM_ID = 1;
const FINAL_CAPTION_STAYS_MS = 8000;
const MOST_ENTRIES = 100;
const TIMELINE_LENGTH = 2;

const isRunning = (status: RealtimeCallCaptionStatus) => status === 'active' || status === 'starting';
/**
 * Orders a sentence by the version of its original words where it has one, so that a translation
 * arriving later doesn't by itself move it up the timeline.
 */
const spokenAt = ({ liveMessage }: CallCaption) => liveMessage.originalVersion ?? liveMessage;

const normalizeCaptionSnapshotForDisplay = (snapshot: RealtimeCallSessionCaptions) => ({
  ...snapshot,
  sourceLanguages: snapshot.sourceLanguageCodes ?? snapshot.sourceLanguages,
});

/** The captions of one call: what the server says of their task, and the sentences on screen. */
export class CallCaptions {
  readonly store = createStore<CallCaptionState>(() => ({
    isCaptionEnabled: true,
    captionStatus: 'idle',
    latestCaption: null,
    captionTimeline: [],
    remoteCaptionTimeline: [],
    captionTranslationLanguages: [],
  }));
  private snapshot: RealtimeCallSessionCaptions | null = null;
  private readonly entries = new Map<string, Entry>();
  /**
   * Starts as a function that does nothing, so clear and scheduleExpiry can call it before any
   * timer has been set.
   */
  private cancelExpiry = () => {};

  constructor(private readonly clock: Clock) {}

  syncCaptionState(answer: RealtimeCallSessionCaptions): void {
    const held = this.snapshot;
    // Answers can arrive out of order. A lower revision is ignored, while an equal one is applied
    // again.
    if (held && answer.revision < held.revision) return;
    const next = normalizeCaptionSnapshotForDisplay(answer);
    this.snapshot = next;

    // A speaker counts as gone unless the same pair of speaker and stream is in the new answer. A
    // speaker who moved to another stream therefore loses the old sentences too, and an answer
    // without a speakers list drops everybody held.
    const gone = held?.speakers?.filter(
      ({ speakerRtcUid, streamUid }) =>
        !next.speakers?.some((each) => each.speakerRtcUid === speakerRtcUid && each.streamUid === streamUid),
    );
    if (gone?.length) this.dropSpeakers(gone.map(({ speakerRtcUid }) => speakerRtcUid));

    this.publish({ isCaptionEnabled: next.enabled, captionStatus: next.status });
    // Compares the call-wide stream only when the answer lists no speakers, since the pairs above
    // can't be compared then. Both ids must be present to count as a change.
    const isOtherStream =
      !next.speakers && held?.streamUid && next.streamUid && held.streamUid !== next.streamUid;
    if (!next.enabled || !isRunning(next.status) || isOtherStream) this.clear();
  }

  takePacket({ data, userId, streamId }: RtcStreamMessage, listener: CaptionListener): void {
    const { isCaptionEnabled, captionStatus } = this.store.getState();
    if (!isCaptionEnabled || !isRunning(captionStatus) || streamId !== CAPTION_STREAM_ID) return;
    // The sending robot's user id ends in the stream's uid, and that is what ties a packet to a
    // speaker. Packets of unknown robots or of speakers whose task isn't running are dropped.
    const speaker = this.snapshot?.speakers?.find(
      ({ status, streamUid }) =>
        isRunning(status) && streamUid && userId === CAPTION_ROBOT_PREFIX + streamUid,
    );
    if (!speaker) return;
    const messages = decodeTencentRealtimeCallCaptionMessages(data, {
      senderUserId: userId,
      receiverUserId: listener.rtcUserId,
      speakerRtcUid: speaker.speakerRtcUid,
      participants: listener.participants.map((each) => ({
        ...each,
        captionLanguage: each.captionLanguageCode ?? each.captionLanguage,
      })),
    });
    for (const message of messages) this.take(message, listener.rtcUid);
  }

  /**
   * Forgets the expired entries as well, so a sentence from before the clearing is taken as new if
   * it arrives again.
   */
  clear(): void {
    this.entries.clear();
    this.cancelExpiry();
    this.publish({ latestCaption: null, captionTimeline: [], remoteCaptionTimeline: [] });
  }

  private take(message: RealtimeCallCaptionMessage, selfUid: number | null) {
    const key = getRealtimeCallCaptionKey(message);
    const entry = this.entries.get(key);
    // An expired sentence is refused even when its deadline has passed but the timer hasn't yet
    // emptied the entry.
    if (entry && (!entry.caption || this.hasExpired(entry))) return;
    const merged = mergeRealtimeCallCaptionMessage(entry?.caption, message);
    // The merge gives back the held object when the message brings nothing new, so identity is
    // enough to stop here.
    if (merged === entry?.caption) return;

    const { speakerUid } = merged;
    const caption: CallCaption = { ...merged, speakerRole: toCaptionSpeakerRole(speakerUid, selfUid) };
    // The deadline is set when the sentence first becomes final, and later updates don't extend
    // it: final at 10000 means gone at 18000, even if a translation comes at 15000.
    const expiresAt = isFinalCaption(caption)
      ? (entry?.expiresAt ?? this.clock.now() + FINAL_CAPTION_STAYS_MS)
      : undefined;
    this.entries.set(key, { speakerUid, caption, expiresAt });
    // A Map keeps the place of a key that is set again, so the first key is the sentence that was
    // first heard longest ago. The 101st entry pushes it out, which bounds the memory of a long
    // call.
    const [oldest] = this.entries.keys();
    if (oldest && this.entries.size > MOST_ENTRIES) this.entries.delete(oldest);

    const {
      latestCaption: latest,
      remoteCaptionTimeline,
      captionTranslationLanguages,
    } = this.store.getState();
    // A late update of an older sentence must not replace a fresher one as the latest. An update
    // of the latest sentence itself gets through whatever its freshness.
    const isOvertaken =
      latest &&
      getRealtimeCallCaptionKey(latest) !== key &&
      compareLiveCaptionFreshness(message.liveMessage, latest.liveMessage) < 0;
    const languages = caption.translations.map(({ language }) => language);
    // The first caption turns a starting task active without waiting for the server. The sort runs
    // from oldest to freshest, so the slice keeps the freshest two. Only remote captions touch the
    // remote list and the translation languages, and those languages only accumulate.
    this.publish({
      captionStatus: 'active',
      latestCaption: isOvertaken ? latest : caption,
      captionTimeline: [...this.entries.values()]
        .flatMap((each) => each.caption ?? [])
        .sort((one, other) => compareLiveCaptionFreshness(spokenAt(one), spokenAt(other)))
        .slice(-TIMELINE_LENGTH),
      ...(caption.speakerRole === 'remote' && {
        remoteCaptionTimeline: upsertRemoteCaptionTimeline(remoteCaptionTimeline, caption),
        captionTranslationLanguages: [...new Set([...captionTranslationLanguages, ...languages])],
      }),
    });
    this.scheduleExpiry();
  }

  /**
   * Here the latest caption may be replaced by the freshest remaining one. After an expiry it
   * becomes null instead.
   */
  private dropSpeakers(speakerUids: (number | null)[]) {
    for (const [key, { speakerUid }] of this.entries) {
      if (speakerUids.includes(speakerUid)) this.entries.delete(key);
    }
    this.keepShown(({ speakerUid }) => !speakerUids.includes(speakerUid), { hasSuccessor: true });
  }

  /**
   * The deadline itself counts as expired, so a timer that fires exactly on time does empty its
   * entry.
   */
  private hasExpired({ expiresAt }: Entry) {
    return expiresAt !== undefined && expiresAt <= this.clock.now();
  }

  private scheduleExpiry() {
    this.cancelExpiry();
    // Emptied entries are skipped. Otherwise their past deadlines would set the timer again and
    // again.
    const times = [...this.entries.values()].flatMap(
      ({ caption, expiresAt }) => (caption && expiresAt) || [],
    );
    if (times.length === 0) return;
    // One timer serves all entries. It waits for the nearest deadline, and keepShown then
    // schedules the next.
    this.cancelExpiry = this.clock.at(Math.min(...times), () => {
      for (const entry of this.entries.values()) if (this.hasExpired(entry)) entry.caption = null;
      this.keepShown((caption) => !!this.entries.get(getRealtimeCallCaptionKey(caption))?.caption);
    });
  }

  private keepShown(stays: (caption: CallCaption) => boolean, { hasSuccessor = false } = {}) {
    // The filtered timeline is still in order of freshness, so its last member is the successor. A
    // latest caption that is already null stays null.
    const { latestCaption, captionTimeline, remoteCaptionTimeline } = this.store.getState();
    const timeline = captionTimeline.filter(stays);
    const successor = hasSuccessor ? (timeline.at(-1) ?? null) : null;
    this.publish({
      captionTimeline: timeline,
      remoteCaptionTimeline: remoteCaptionTimeline.filter(stays),
      latestCaption: latestCaption && (stays(latestCaption) ? latestCaption : successor),
    });
    this.scheduleExpiry();
  }

  /** A list with the same members stays the list that it was. */
  private publish(next: Partial<CallCaptionState>) {
    // Compares field by field and sets only what differs. When nothing does, setState isn't called
    // and subscribers aren't woken.
    const held = this.store.getState();
    const changes = Object.entries(next).filter(
      ([name, value]) => !shallow<unknown>(held[name as keyof CallCaptionState], value),
    );
    if (changes.length > 0) this.store.setState(Object.fromEntries(changes));
  }
}
