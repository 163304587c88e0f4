import type { Clock } from '@/core/time/clock';
import type { AuthGeneration } from '@/services/auth';
import type { ChatDialogueState } from '../server/chat-dialogue.service';
import type { Composer } from './composer';
import type { ConversationService } from './conversation-service';
import { type DialogueFields, IDLE, INITIAL_FIELDS } from './fields';
import type { StateCache } from './state-cache';
import type { DialogueSettings } from './types';

interface CoreSetup {
  service: ConversationService;
  cache: StateCache;
  composer: Composer;
  clock: Clock;
  newId: () => string;
  captureAuthGeneration: () => AuthGeneration;
  createCompletionTracker: () => ((sid: string) => void) | undefined;
  getSettings: () => DialogueSettings;
  onChange: () => void;
  /** An answer has grown, and nothing else has changed. */
  onGrowth: () => void;
}

export type DialogueCore = ReturnType<typeof createDialogueCore>;

type Guard = 'analysisCall' | 'isRecovering' | 'isRegenerating' | 'isLoadingMore';

/** What all parts of a session share: its fields, the server's state, and the fence around late answers. */
export function createDialogueCore(setup: CoreSetup) {
  let fields = INITIAL_FIELDS;
  let generation = 0;
  let isOpen = false;

  const core = {
    ...setup,
    get isOpen() {
      return isOpen;
    },
    get fields(): Readonly<DialogueFields> {
      return fields;
    },
    get generation() {
      return generation;
    },

    set(change: Partial<DialogueFields>) {
      fields = { ...fields, ...change };
      setup.onChange();
    },

    grow(transients: DialogueFields['transients']) {
      fields = { ...fields, transients };
      setup.onGrowth();
    },

    open() {
      isOpen = true;
      generation += 1;
      core.set(INITIAL_FIELDS);
    },
    close() {
      isOpen = false;
      core.dropWork();
    },
    /** Ends all work under way: whatever it still brings is ignored. */
    dropWork() {
      fields.activeStream?.abort.abort();
      generation += 1;
      core.set(IDLE);
    },

    /** Every step that follows a wait asks the result whether it still belongs here. */
    beginWork(): () => boolean {
      const begun = generation;
      const auth = setup.captureAuthGeneration();
      return () => begun === generation && auth.isCurrent();
    },

    /** Runs the work unless other work has set the same mark. */
    async alone<G extends Guard, T>(
      guard: G,
      mark: NonNullable<DialogueFields[G]>,
      work: (isCurrent: () => boolean) => Promise<T>,
    ): Promise<T | undefined> {
      if (fields[guard]) return undefined;
      const begun = generation;
      core.set({ [guard]: mark });
      try {
        return await work(core.beginWork());
      } finally {
        if (begun === generation) core.set({ [guard]: IDLE[guard] });
      }
    },

    async refresh(): Promise<ChatDialogueState> {
      const isCurrent = core.beginWork();
      const state = await setup.service.getState();
      if (isCurrent()) setup.cache.apply(state);
      return state;
    },

    /** The refreshed state, or undefined when the server can't be asked. */
    tryRefresh: (): Promise<ChatDialogueState | undefined> => core.refresh().catch(() => undefined),
  };
  return core;
}
