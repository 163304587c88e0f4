/*
 * Holds the caption sentences of one stay in a channel, as a zustand store with its actions
 * attached. `begin` has to name the stay first; `ingest` then takes messages for that generation
 * alone, merges each into the sentence with the same id and trims the speaker to their last two.
 * Sentences that expire, are trimmed or lose their speaker pass through `keep`, which retires
 * their ids so that a late message can't bring them back.
 */
import { create } from 'zustand';
import { systemClock } from '@/core/time/clock';
import { type LiveCaptionMessage, mergeLiveCaptionMessage } from '@/features/captions/public/messages';

/** A sentence on the screen. */
export interface RoomCaption extends LiveCaptionMessage {
  speakerRtcUid: number;
  /** Begins with the generation. */
  id: string;
  /** Null until the sentence is final. */
  expiresAt: number | null;
}

interface RoomCaptionState {
  /** Names one stay in one channel. */
  generation: string | null;
  /**
   * In order of first arrival: an update replaces its sentence in place.
   */
  items: RoomCaption[];
}

const FINAL_CAPTION_STAYS_MS = 8000;
const CAPTIONS_OF_A_SPEAKER = 2;
const RETIRED_IDS_KEPT = 256;
const EMPTY: RoomCaptionState = { generation: null, items: [] };

/** The captions of the room that the user is in. A sentence that has gone doesn't come back. */
export function createLiveRoomCaptionStore() {
  const store = create<RoomCaptionState>(() => EMPTY);
  const retired = new Set<string>();
  let cancelExpiry = () => {};

  // Without a sentence id this gives the prefix of all of a speaker's ids. The closing colon keeps
  // speaker 3 from matching speaker 30.
  const idOf = (speakerUid: number, sentenceId = '') =>
    `${store.getState().generation}:${speakerUid}:${sentenceId}`;

  function scheduleExpiry() {
    cancelExpiry();
    const times = store.getState().items.flatMap(({ expiresAt }) => expiresAt ?? []);
    if (times.length === 0) return;
    // One timer serves the whole list. It waits for the earliest end, and the change made through
    // `keep` then sets it for the next.
    cancelExpiry = systemClock.at(Math.min(...times), () => {
      const now = systemClock.now();
      keep(store.getState().items, ({ expiresAt }) => expiresAt === null || expiresAt > now);
    });
  }

  function retire(id: string) {
    retired.add(id);
    // A Set iterates in the order of insertion, so the first entry is the oldest: the 257th id
    // pushes it out.
    const [oldest] = retired;
    if (oldest && retired.size > RETIRED_IDS_KEPT) retired.delete(oldest);
  }

  function keep(items: RoomCaption[], stays: (item: RoomCaption) => boolean) {
    const kept = items.filter(stays);
    for (const item of items) if (!kept.includes(item)) retire(item.id);
    const held = store.getState().items;
    // `items` may hold a sentence that the store doesn't have yet, so the outcome is compared with
    // the store, by identity. Without a difference no subscriber is woken.
    if (kept.length === held.length && kept.every((item, index) => item === held[index])) return;
    store.setState({ items: kept });
    scheduleExpiry();
  }

  function clear(next: RoomCaptionState) {
    cancelExpiry();
    retired.clear();
    const { generation, items } = store.getState();
    if (generation !== next.generation || items.length > 0) store.setState(next);
  }

  const actions = {
    begin(generation: string): void {
      if (store.getState().generation !== generation) clear({ generation, items: [] });
    },

    reset: (): void => clear(EMPTY),

    /** Everybody else has no captions any more. */
    retainSpeakers(speakerUids: number[]): void {
      keep(store.getState().items, ({ speakerRtcUid }) => speakerUids.includes(speakerRtcUid));
    },

    /** Their captions begin anew. */
    resetSpeakers(speakerUids: number[]): void {
      const { items } = store.getState();
      for (const prefix of speakerUids.map((uid) => idOf(uid)))
        for (const id of retired) if (id.startsWith(prefix)) retired.delete(id);
      // Not done through `keep`, which would retire the very ids that were just released.
      const kept = items.filter(({ speakerRtcUid }) => !speakerUids.includes(speakerRtcUid));
      if (kept.length === items.length) return;
      store.setState({ items: kept });
      scheduleExpiry();
    },

    ingest(generation: string, message: LiveCaptionMessage): void {
      const { generation: current, items } = store.getState();
      const { speakerRtcUid } = message;
      if (generation !== current || speakerRtcUid === null) return;
      const id = idOf(speakerRtcUid, message.sentenceId);
      if (retired.has(id)) return;
      const held = items.find((item) => item.id === id);
      const merged = mergeLiveCaptionMessage(held, message);
      const hasWords = merged.originalText || Object.keys(merged.translations).length > 0;
      if (merged === held || !hasWords) return;

      // The end is set once. A sentence final at 1000 ms goes at 9000, even if a translation
      // arrives at 6000.
      const endsAt = held?.expiresAt ?? systemClock.now() + FINAL_CAPTION_STAYS_MS;
      const next = { ...merged, speakerRtcUid, id, expiresAt: merged.isFinal ? endsAt : null };
      const all = held ? items.map((item) => (item === held ? next : item)) : [...items, next];
      const own = all.filter((item) => item.speakerRtcUid === speakerRtcUid).slice(-CAPTIONS_OF_A_SPEAKER);
      // A speaker's third sentence pushes out their first, which is thereby retired; other
      // speakers lose nothing.
      keep(all, (item) => item.speakerRtcUid !== speakerRtcUid || own.includes(item));
    },
  };
  return Object.assign(store, actions);
}

export type LiveRoomCaptionStore = ReturnType<typeof createLiveRoomCaptionStore>;

export const useLiveRoomCaptionStore = createLiveRoomCaptionStore();
