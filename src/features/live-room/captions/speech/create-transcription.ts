import type {
  LiveCaptionEvent,
  LiveCaptionOwnership,
  LiveCaptionTask,
  LiveCaptionTaskDemand,
} from '@/platform/live-bridge';
import type { TranscriberLanguage } from '../protocol/languages';

/** Whose speech is written down, and into what it is translated. */
export interface SpeechWish {
  userID: string;
  sourceLanguage: TranscriberLanguage;
  targetLanguages: readonly TranscriberLanguage[];
}

export type TranscribedWords = Extract<LiveCaptionEvent, { type: 'message' }> & { taskGeneration: string };

/** The lease under which the host's speech is collected. */
type Authorization = Pick<
  LiveCaptionOwnership,
  'policyEpoch' | 'collectorEpoch' | 'collectorRequestSequence'
>;

interface Demand {
  captions: readonly SpeechWish[];
  /** The host's own speech, for the collector, while the deadline lies ahead. */
  host?: SpeechWish;
  hostDeadline: number;
  authorization?: Authorization;
}

interface TranscriptionPorts {
  scope: Pick<LiveCaptionOwnership, 'accountId' | 'roomId' | 'sessionId' | 'mediaOwnerId'>;
  start: (task: LiveCaptionTask) => void;
  update: (demand: LiveCaptionTaskDemand) => void;
  stop: (robotId: string) => void;
  newId: () => string;
  /** By the transcriber's clock. */
  now: () => number;
}

interface Wish extends SpeechWish {
  captionRequired: boolean;
  robotDeadline: number;
}

interface Task {
  robotId: string;
  generation: string;
  /** What it was started with. A task of an earlier run has none. */
  wish?: Wish;
  /** While it ends, its speaker gets no other. */
  phase: 'starting' | 'running' | 'ending';
  lastEvent: number;
  hasFailed?: boolean;
}

const speechOf = ({ sourceLanguage, targetLanguages }: SpeechWish) =>
  [sourceLanguage, ...[...new Set(targetLanguages)].sort()].join();

/** Keeps one task of the phone's transcriber for each speaker whose words are wanted. */
export function createTranscription({ scope, start, update, stop, newId, now }: TranscriptionPorts) {
  const tasks = new Map<string, Task>();
  const listeners = new Set<(words: TranscribedWords) => void>();
  let wishes = new Map<string, Wish>();
  let authorization: Authorization = { policyEpoch: 0, collectorEpoch: 0, collectorRequestSequence: 0 };
  let commands = 0;
  let isClosed = false;

  function end(task: Task) {
    task.phase = 'ending';
    try {
      stop(task.robotId);
    } catch {
      // The transcriber cleans up by itself, and says so.
    }
  }

  function command(
    task: Task,
    { captionRequired, robotDeadline }: Wish,
    send: (owned: LiveCaptionOwnership) => void,
  ) {
    commands += 1;
    const { generation: nativeGeneration } = task;
    try {
      send({
        ...scope,
        ...authorization,
        requestSequence: commands,
        nativeGeneration,
        captionRequired,
        robotDeadline,
      });
    } catch {
      end(task);
    }
  }

  function begin(userID: string, wish: Wish) {
    const generation = newId();
    const robotId = `ovcap_${generation.replaceAll('-', '')}`;
    const task: Task = { robotId, generation, wish, phase: 'starting', lastEvent: 0 };
    tasks.set(userID, task);
    const translationLanguages = [...new Set(wish.targetLanguages)].sort();
    const { sourceLanguage } = wish;
    command(task, wish, (ownership) =>
      start({ robotId, sourceLanguage, userIds: [userID], translationLanguages, ownership }),
    );
  }

  function reconcile(userID: string) {
    const task = tasks.get(userID);
    const wish = wishes.get(userID);
    if (!task) return wish && begin(userID, wish);
    if (task.phase === 'ending') return;
    const { robotId, wish: current } = task;
    if (!wish || !current || speechOf(wish) !== speechOf(current)) return end(task);
    const { captionRequired, robotDeadline } = wish;
    if (captionRequired === current.captionRequired && robotDeadline === current.robotDeadline) return;
    task.wish = wish;
    command(task, wish, (ownership) => update({ ...ownership, robotId }));
  }

  function wishesOf({ captions, host, hostDeadline }: Demand) {
    const wanted = new Map<string, Wish>();
    for (const speech of captions)
      wanted.set(speech.userID, { ...speech, captionRequired: true, robotDeadline: 0 });
    if (host && hostDeadline > now()) {
      const alone = { ...host, targetLanguages: [], captionRequired: false };
      wanted.set(host.userID, { ...(wanted.get(host.userID) ?? alone), robotDeadline: hostDeadline });
    }
    return wanted;
  }

  return {
    /** All that is wanted now. Repeating it tries again for a speaker whose task has failed. */
    setDemand(demand: Demand) {
      if (isClosed) return;
      authorization = demand.authorization ?? authorization;
      wishes = wishesOf(demand);
      for (const userID of new Set([...tasks.keys(), ...wishes.keys()])) reconcile(userID);
    },

    /** A task of an earlier run keeps its speaker until it has ended. */
    restore(userID: string, task: Pick<Task, 'robotId' | 'generation'>) {
      if (!tasks.has(userID)) tasks.set(userID, { ...task, phase: 'ending', lastEvent: 0 });
    },

    notice(event: LiveCaptionEvent) {
      const [userID, task] = [...tasks].find(([, { robotId }]) => robotId === event.robotId) ?? [];
      if (!userID || !task || event.roomId !== scope.roomId) return;
      if (event.nativeGeneration && event.nativeGeneration !== task.generation) return;
      const { eventSequence = task.lastEvent + 1 } = event;
      if (eventSequence <= task.lastEvent) return;
      task.lastEvent = eventSequence;

      if (event.type === 'stopped') {
        tasks.delete(userID);
        // After a failure, the next demand is soon enough: it would fail again at once.
        if (!task.hasFailed) reconcile(userID);
        return;
      }
      if (task.phase === 'ending') return;
      if (event.type === 'cleanup') {
        task.phase = 'ending';
      } else if (event.type === 'error') {
        task.hasFailed = true;
        end(task);
      } else if (event.type === 'started') {
        task.phase = 'running';
      } else if (event.type === 'message' && task.phase === 'running' && event.speakerUserId === userID) {
        for (const listener of listeners) listener({ ...event, taskGeneration: task.generation });
      }
    },

    /** Gives back its own end. */
    subscribe(listener: (words: TranscribedWords) => void) {
      listeners.add(listener);
      return (): void => {
        listeners.delete(listener);
      };
    },

    close() {
      isClosed = true;
      wishes.clear();
      listeners.clear();
      for (const task of tasks.values()) if (task.phase !== 'ending') end(task);
    },
  };
}
