import type {
  LiveCaptionLanguage,
  TencentLiveCaptionEnvelope,
  TencentLiveCaptionSegment,
} from '@orlavo/shared-types/live-caption';
import { createStore } from 'zustand/vanilla';
import type { Clock } from '@/core/time/clock';
import {
  type BarrageMessage,
  barrageMessageId,
  isLocalBarrageTip,
} from '@/features/live-kit/chat/barrage-message';
import { MessageWindow } from './message-window';
import { decodeCaptionMessage } from './protocol/decode-message';
import { isSameSentence, newerVersion } from './protocol/segments';

const KEPT_SEGMENTS = 20;
const ANNOUNCE_EVERY_MS = 30_000;
const WAITS_BEFORE_SENDING_MS = [0, 400, 1200];

export interface CaptionState {
  /** The host has switched captions on. */
  isOn: boolean;
  /** The latest sentences, oldest first. */
  segments: readonly TencentLiveCaptionSegment[];
}

export interface CaptionPorts {
  clock: Clock;
  /** The room and its host in the SDK, and the signed-in user. */
  liveID: string;
  hostID: string;
  userID: string;
  /** Into the room's chat. Says whether it has arrived. */
  send: (envelope: TencentLiveCaptionEnvelope) => Promise<boolean>;
}

/** How the user reads captions, if at all. */
export interface Reading {
  language: LiveCaptionLanguage;
  isShown: boolean;
}

const identityOf = (message: BarrageMessage, index: number) =>
  isLocalBarrageTip(message) ? null : (barrageMessageId(message) ?? `${index}:${message.data}`);

/** What host and viewers have in common: the sentences, and telling the host who reads which language. */
export function createCaptionFeed({ clock, liveID, hostID, userID, send }: CaptionPorts) {
  const store = createStore<CaptionState>(() => ({ isOn: false, segments: [] }));
  const window = new MessageWindow();
  let announcing: AbortController | undefined;
  let lastAnnouncedAt = 0;

  function announcement({ language }: Reading) {
    lastAnnouncedAt = Math.max(clock.now(), lastAnnouncedAt + 1);
    return { v: 1, liveId: liveID, userId: userID, language, sentAt: lastAnnouncedAt } as const;
  }

  async function sendSurely(envelope: TencentLiveCaptionEnvelope, signal: AbortSignal) {
    for (const waitMs of WAITS_BEFORE_SENDING_MS) {
      if (waitMs > 0) await clock.wait(waitMs, signal);
      if (signal.aborted || (await send(envelope))) return;
    }
  }

  async function keepAnnouncing(reading: Reading, signal: AbortSignal) {
    while (!signal.aborted) {
      const words = announcement(reading);
      await sendSurely({ ...words, kind: 'demand', enabled: reading.isShown }, signal);
      await sendSurely({ ...words, kind: 'language' }, signal);
      await clock.wait(ANNOUNCE_EVERY_MS, signal);
    }
  }

  return {
    store,

    /** Again and again, until the next call or the end. */
    announce(reading: Reading) {
      announcing?.abort();
      announcing = new AbortController();
      // Only its end rejects.
      void keepAnnouncing(reading, announcing.signal).catch(() => {});
    },

    stopAnnouncing: () => announcing?.abort(),

    /** The host need not translate for this user any more. */
    sayGoodbye: (reading: Reading) => void send({ ...announcement(reading), kind: 'demand', enabled: false }),

    /** What has arrived since the last call. */
    takeNew: (messages: readonly BarrageMessage[]): TencentLiveCaptionEnvelope[] =>
      window
        .takeNew(messages, identityOf)
        .flatMap((message) => decodeCaptionMessage(message, liveID, hostID) ?? []),

    add(incoming: TencentLiveCaptionSegment) {
      const { segments } = store.getState();
      const held = segments.find((segment) => isSameSentence(segment, incoming));
      const kept = held ? newerVersion(held, incoming) : incoming;
      if (kept === held) return;
      const next = held ? segments.map((each) => (each === held ? kept : each)) : [...segments, kept];
      store.setState({
        segments: next.sort((one, other) => one.timestamp - other.timestamp).slice(-KEPT_SEGMENTS),
      });
    },

    clear() {
      if (store.getState().segments.length > 0) store.setState({ segments: [] });
    },
  };
}
