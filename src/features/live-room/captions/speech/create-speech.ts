/*
 * Ties together three parts: the transcription, which runs a task for each wanted speaker, the
 * lease, which allows collecting the host's words, and the uploader, which sends them. Wishes, the
 * host's microphone and the grant are held here, and each change is pushed down through `apply`.
 * Two timers drive the rest: one recovers old tasks and renews the lease, the other expires the
 * lease and flushes sentences. Finished words of the host come back from the transcription and
 * pass the lease checks before they are queued.
 */
import type { LiveCaptionLanguage } from '@orlavo/shared-types/live-caption';
import type { Clock } from '@/core/time/clock';
import type * as transcriber from '@/features/live-kit/bridge/transcriber';
import { toTranscriberLanguage } from '../protocol/languages';
import { createCollectorLease, type Grant, type LeaseServer } from './create-collector-lease';
import { createTranscriptUploader } from './create-transcript-uploader';
import { createTranscription, type SpeechWish, type TranscribedWords } from './create-transcription';
import type { uploadLiveInteractionTranscripts } from './interactions.service';

const SYNC_EVERY_MS = 5000;
const TICK_EVERY_MS = 500;
const CLOCKS_DIFFER_MS = 5000;

interface SpeechScope {
  accountId: string;
  /** The room and its session on the server. */
  roomId: string;
  sessionId: string;
  /** The room and its host in the SDK. */
  liveID: string;
  hostID: string;
  /** What the host speaks. */
  language: LiveCaptionLanguage;
}

interface SpeechPorts {
  clock: Clock;
  newId: () => string;
  server: LeaseServer & { upload: typeof uploadLiveInteractionTranscripts };
  transcriber: Pick<
    typeof transcriber,
    | 'startLiveCaptionTranscriber'
    | 'stopLiveCaptionTranscriber'
    | 'updateLiveCaptionTaskDemand'
    | 'subscribeLiveCaptionTranscriber'
    | 'readLiveCaptionTaskJournal'
    | 'recoverLiveCaptionTask'
    | 'getLiveCaptionMonotonicTime'
  >;
}

/**
 * The host's phone writes down what is said in the room. The words serve the captions, and the host's own also the
 * robot on the server that reacts to them.
 */
export function createSpeech(scope: SpeechScope, { clock, newId, server, transcriber }: SpeechPorts) {
  const { accountId, roomId, sessionId, liveID, hostID, language } = scope;
  const sourceLanguage = toTranscriberLanguage(language) ?? 'en';
  let captions: readonly SpeechWish[] = [];
  let isHostHeard = false;
  let grant: Grant | null = null;
  let isReady = false;
  let isClosed = false;
  // The last reading of the transcriber's clock. Reading it is asynchronous, but the parts below
  // need a time at once, so they share this one; each tick refreshes it through `lease.expire`.
  let time = 0;

  const readTime = async () => {
    // An unreadable clock counts as Infinity, which lies past every deadline: the grant is
    // withdrawn rather than kept for an unknown time.
    time = await transcriber.getLiveCaptionMonotonicTime().catch(() => Number.POSITIVE_INFINITY);
    return time;
  };

  const transcription = createTranscription({
    scope: { accountId, roomId: liveID, sessionId, mediaOwnerId: hostID },
    start: transcriber.startLiveCaptionTranscriber,
    update: transcriber.updateLiveCaptionTaskDemand,
    stop: transcriber.stopLiveCaptionTranscriber,
    newId,
    now: () => time,
  });
  const uploader = createTranscriptUploader({
    now: () => time,
    wallNow: clock.now,
    send: (request) => server.upload(roomId, request),
  });
  const lease = createCollectorLease({
    roomId,
    sessionId,
    clientId: newId(),
    sourceLanguage: language,
    server,
    readTime,
    wallNow: clock.now,
    // Runs for renewals too, so the running task learns of the later deadline. The uploader gets
    // the grant only while the host is heard.
    onGrant(next) {
      grant = next;
      uploader.authorize(isHostHeard ? next : null);
      apply();
    },
  });

  function apply() {
    if (!isReady || isClosed) return;
    // Without a grant the deadline is 0, which never lies ahead, so the host's task ends unless
    // captions want it as well.
    transcription.setDemand({
      captions,
      host: isHostHeard ? { userID: hostID, sourceLanguage, targetLanguages: [] } : undefined,
      hostDeadline: grant?.deadline ?? 0,
      authorization: grant
        ? {
            policyEpoch: grant.policyEpoch,
            collectorEpoch: grant.collectorEpoch,
            collectorRequestSequence: grant.requestSequence,
          }
        : undefined,
    });
  }

  /** The tasks of an earlier run must end before their speakers get others. */
  async function recoverTasks() {
    // If either read here fails, `isReady` stays false and the next sync, 5 seconds later, starts
    // the recovery again.
    const journal = await transcriber.readLiveCaptionTaskJournal();
    time = await transcriber.getLiveCaptionMonotonicTime();
    if (isClosed) return;
    for (const entry of journal) {
      if (entry.phase === 'released' || entry.accountId !== accountId || entry.roomId !== liveID) continue;
      const { robotId, nativeGeneration: generation } = entry;
      // Entries of other sessions are restored too: the speaker stays taken until that task
      // reports its stop, and only then can a new one begin.
      transcription.restore(entry.speakerUserId, { robotId, generation });
      if (entry.sessionId === sessionId)
        transcriber.recoverLiveCaptionTask(robotId, accountId, liveID, sessionId);
    }
    isReady = true;
  }

  async function sync() {
    if (!isReady) await recoverTasks();
    if (isClosed) return;
    // Before the lease, so that captions don't wait for the server or depend on its answer.
    apply();
    await lease.sync();
  }

  async function tick() {
    // Goes first because it also refreshes the time by which the uploader judges the deadline.
    await lease.expire();
    if (!isClosed) await uploader.flush();
  }

  async function collect(words: TranscribedWords) {
    const { speakerUserId, isCompleted, taskGeneration, segmentId, sourceText, timestamp } = words;
    if (speakerUserId !== hostID || !isCompleted) return;
    // Taken before the wait below, so that a slow clock reading doesn't make the words look
    // younger.
    const capturedAt = clock.now();
    await lease.expire();
    // Asked again after the wait, during which the host may have been muted, the lease lost or
    // everything closed.
    if (isClosed || !isHostHeard || !grant) return;
    // Words from before the lease are not covered by it. Ahead, 5 seconds are tolerated: captured
    // at 12,000, a timestamp of 17,000 passes and 17,001 doesn't.
    if (timestamp < grant.authorizedAt || timestamp > capturedAt + CLOCKS_DIFFER_MS) return;
    uploader.enqueue({
      taskGeneration,
      segmentId,
      sourceText,
      sourceLanguage: language,
      capturedAt,
      isCompleted,
    });
  }

  const ignoreFailure = () => {};

  return {
    /** Whose speech is wanted as captions. */
    wantCaptions(wanted: readonly SpeechWish[]) {
      captions = wanted;
      apply();
    },

    noticeHost(isHeard: boolean) {
      if (isHeard === isHostHeard) return;
      isHostHeard = isHeard;
      // The grant itself is kept while the host is silent, so that speaking again needs no new
      // claim. What waited in the uploader is dropped.
      uploader.authorize(isHeard ? grant : null);
      apply();
    },

    subscribe: transcription.subscribe,

    /** Gives back its own end. */
    start() {
      // Listens before the first sync, which may already start or recover tasks whose events would
      // otherwise be missed.
      const events = transcriber.subscribeLiveCaptionTranscriber(transcription.notice);
      transcription.subscribe((words) => void collect(words).catch(ignoreFailure));
      const runSync = () => void sync().catch(ignoreFailure);
      runSync();
      const stopSyncs = clock.every(SYNC_EVERY_MS, runSync);
      const stopTicks = clock.every(TICK_EVERY_MS, () => void tick().catch(ignoreFailure));
      return () => {
        // Set first, so that work still waiting for an answer stops when it resumes.
        isClosed = true;
        stopSyncs();
        stopTicks();
        lease.close();
        // Needed here because closing the lease clears its grant without calling `onGrant`.
        uploader.authorize(null);
        transcription.close();
        events.remove();
      };
    },
  };
}

export type Speech = ReturnType<typeof createSpeech>;
