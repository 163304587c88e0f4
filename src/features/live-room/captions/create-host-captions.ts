/*
 * Works out, from the seats, the audience and the announcements in the chat, who is to be
 * transcribed into which languages, and passes that to speech. The words speech hands back become
 * checked segments, which go to the host's own store while captions are shown there, and into the
 * chat when they are worth sending. Notices, new announcements and a timer all lead to
 * updateSpeech, which replaces the speakers as a whole; broadcast relies on the speakers it left.
 * Before start and after its end, notice and read only keep their data up to date and send
 * nothing.
 */
import {
  type LiveCaptionLanguage,
  type TencentLiveCaptionSegment,
  tencentLiveCaptionSegmentSchema,
} from '@orlavo/shared-types/live-caption';
import type { BarrageMessage } from '@/features/live-kit/chat/barrage-message';
import type { LiveSeat } from '@/features/live-kit/seats/seat-state';
import { type CaptionPorts, createCaptionFeed, type Reading } from './create-caption-feed';
import { toCaptionLanguage, toTranscriberLanguage } from './protocol/languages';
import { noteAnnouncement, pruneReaders, type Readers } from './protocol/readers';
import { isWorthSending, type SentVersion } from './protocol/segments';
import { findSpeakers, isHostHeard, type Speaker, type SpeakingHost } from './protocol/speakers';
import type { Speech } from './speech/create-speech';
import type { TranscribedWords } from './speech/create-transcription';

const PRUNE_EVERY_MS = 10_000;
const REMEMBERED_SENTENCES = 100;

export interface HostedRoomView extends Reading {
  /** The host's own switch. */
  isOn: boolean;
  seats: readonly LiveSeat[];
  audienceIDs: readonly string[];
  host: SpeakingHost;
}

interface HostCaptionPorts extends CaptionPorts {
  speech: Pick<Speech, 'wantCaptions' | 'noticeHost' | 'subscribe'>;
  /** What is spoken in the room. */
  language: LiveCaptionLanguage;
}

/** The host's side of a room's captions: translates whoever speaks for whoever reads. */
export function createHostCaptions(ports: HostCaptionPorts, initial: HostedRoomView) {
  const { clock, liveID, hostID, send, speech, language } = ports;
  const feed = createCaptionFeed(ports);
  const sourceLanguage = toTranscriberLanguage(language) ?? 'en';
  // Two caption languages can share a transcriber language, and the first one listed stands for
  // both: zh-TW becomes zh and comes back as zh-CN. Khmer has none, so it ends up as en and en-US.
  const spokenLanguage = toCaptionLanguage(sourceLanguage) ?? 'en-US';
  let view = initial;
  // Viewers take only what is newer, also than what an earlier run of the app has said.
  let revision = clock.now();
  let readers: Readers = new Map();
  let speakers = new Map<string, Speaker>();
  const sent = new Map<string, SentVersion>();
  let isRunning = false;

  // Repeats the current revision, which only a switch raises: a viewer who has it ignores the
  // message, and one who missed it accepts it.
  function tellState() {
    const { isOn: enabled } = view;
    const state = { v: 1, kind: 'control', action: 'state', liveId: liveID } as const;
    void send({ ...state, enabled, revision, sentAt: clock.now() });
  }

  // The host's own wish comes from the view, so the host's entry among the readers is skipped.
  // With zh spoken and viewers reading th-TH, zh-TW and km-KH, the set holds th and zh, and taking
  // out the source leaves th.
  function targetLanguages(present: ReadonlySet<string>) {
    const read = view.isShown ? [view.language] : [];
    for (const [userID, reader] of readers)
      if (userID !== hostID && present.has(userID) && reader.wantsCaptions) read.push(reader.language);
    const targets = new Set(read.flatMap((each) => toTranscriberLanguage(each) ?? []));
    targets.delete(sourceLanguage);
    return [...targets];
  }

  function updateSpeech() {
    const { seats, audienceIDs, host, isOn } = view;
    const seated = seats.flatMap(({ userInfo }) => userInfo?.userID ?? []);
    const present = new Set([hostID, ...audienceIDs, ...seated]);
    readers = pruneReaders(readers, present, clock.now());
    const targets = targetLanguages(present);
    // With the switch off or nothing to translate into, there are no speakers: the host's own
    // sentences are cleared and speech is given an empty list.
    const wanted = isOn && targets.length > 0 ? findSpeakers(seats, host) : [];
    speakers = new Map(wanted.map((speaker) => [speaker.userID, speaker]));
    if (speakers.size === 0) feed.clear();
    speech.noticeHost(isHostHeard(seats, host));
    speech.wantCaptions(wanted.map(({ userID }) => ({ userID, sourceLanguage, targetLanguages: targets })));
  }

  // Undefined if the schema refuses the result. Blank translations and unknown languages are left
  // out, and th becomes th-TH. The timestamp is cut to a whole number of at least 0, so 1500.9
  // gives 1500.
  function toSegment(words: TranscribedWords): TencentLiveCaptionSegment | undefined {
    const translations = Object.entries(words.translationTexts).flatMap(([target, text]) => {
      const translated = toCaptionLanguage(target);
      return translated && text.trim() ? [[translated, text]] : [];
    });
    return tencentLiveCaptionSegmentSchema.safeParse({
      v: 1,
      kind: 'segment',
      liveId: liveID,
      taskId: words.robotId,
      segmentId: words.segmentId,
      speakerUserId: words.speakerUserId,
      speakerName: speakers.get(words.speakerUserId)?.name,
      sourceLanguage: spokenLanguage,
      sourceText: words.sourceText,
      translations: Object.fromEntries(translations),
      timestamp: Math.max(0, Math.trunc(words.timestamp)),
      isCompleted: words.isCompleted,
    }).data;
  }

  function broadcast(words: TranscribedWords) {
    // Words can still come in for somebody who is no longer wanted, and no name would be found for
    // them.
    if (!view.isOn || !speakers.has(words.speakerUserId)) return;
    const segment = toSegment(words);
    if (!segment) return;
    if (view.isShown) feed.add(segment);

    const key = `${segment.taskId}:${segment.segmentId}`;
    const now = clock.now();
    if (!isWorthSending(sent.get(key), segment, now)) return;
    // A map keeps a key's old place when it is set again, so deleting first moves it to the end.
    // The first key is then the sentence sent longest ago, which is dropped when there are 101.
    sent.delete(key);
    sent.set(key, { segment, sentAt: now });
    const [oldest] = sent.keys();
    if (sent.size > REMEMBERED_SENTENCES && oldest !== undefined) sent.delete(oldest);
    void send(segment);
  }

  return {
    store: feed.store,

    notice(next: HostedRoomView) {
      const before = view;
      // Kept even while not running, so that start begins from the latest view.
      view = next;
      const isSwitched = next.isOn !== before.isOn;
      const isChanged = next.isShown !== before.isShown || next.language !== before.language;
      if (isSwitched || next.isShown !== before.isShown) feed.clear();
      if (!isRunning) return;
      if (isSwitched) {
        revision += 1;
        feed.store.setState({ isOn: next.isOn });
        tellState();
      }
      if (isChanged) feed.announce(next);
      // Needed without a switch or a change of reading too, as the seats, the audience or the
      // host's microphone may differ.
      updateSpeech();
    },

    read(messages: readonly BarrageMessage[]) {
      const known = readers;
      // However many requests one list brings, they get a single answer.
      let isAsked = false;
      for (const envelope of feed.takeNew(messages)) {
        if (envelope.kind === 'language' || envelope.kind === 'demand')
          readers = noteAnnouncement(readers, envelope, clock.now());
        if (envelope.kind === 'segment' && view.isOn && view.isShown) feed.add(envelope);
        isAsked ||= envelope.kind === 'control' && envelope.action === 'request-state';
      }
      if (!isRunning) return;
      if (isAsked) tellState();
      // Compared by identity: a different map means the wishes have to be worked out again.
      if (readers !== known) updateSpeech();
    },

    /** Gives back its own end. */
    start() {
      isRunning = true;
      feed.store.setState({ isOn: view.isOn });
      tellState();
      feed.announce(view);
      updateSpeech();
      const stopHearing = speech.subscribe(broadcast);
      // Time passes for the readers even when no message or notice comes in.
      const stopPruning = clock.every(PRUNE_EVERY_MS, updateSpeech);
      return () => {
        isRunning = false;
        feed.stopAnnouncing();
        stopHearing();
        stopPruning();
      };
    },
  };
}
