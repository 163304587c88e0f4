/*
 * Wires the parts of a dialogue session around one `core` and offers them as a view to subscribe
 * to. A change to the fields, the composer or the cached state ends in `onChange`, which drops the
 * view, tells the listeners and has the followers look again. A growing answer takes a shorter way
 * and tells just the timelines. The session starts with `open`, and the function it returns has to
 * be called to unsubscribe, end the work and cancel an unsettled analysis.
 */
import type { QueryClient } from '@tanstack/react-query';
import { createListeners } from '@/core/listeners';
import type { Clock } from '@/core/time/clock';
import type { AuthGeneration } from '@/services/auth';
import type { ChatDialogueState } from '../server/chat-dialogue.service';
import { createAnalysisFollower } from './analysis/analysis-follower';
import { createPrepareAnalysis } from './analysis/prepare-analysis';
import { createTarotDraw } from './analysis/tarot-draw';
import { type ComposerDraft, createComposer } from './composer';
import type { ConversationService } from './conversation-service';
import { createDialogueCore } from './core';
import { createMessageList } from './message-list';
import { createLoadMore } from './older-pages';
import { createStateCache } from './state-cache';
import { isSettled } from './state-facts';
import { reactToState } from './state-reactions';
import { createExecutionFollower } from './turn/execution-follower';
import { createRunHandoffStream } from './turn/handoff-stream';
import { createPreparedQuestion } from './turn/prepared-question';
import { createRecovery } from './turn/recovery';
import { createRegenerate } from './turn/regenerate';
import { createStopStreaming } from './turn/stop';
import { createSendDialogueTurn } from './turn/turn';
import type { ChatDialogueSession, DialogueOperations, DialogueSettings } from './types';
import { createViewMaker } from './view';

interface DialogueSessionSetup {
  conversationId: string;
  userId: string | undefined;
  getSettings: () => DialogueSettings;
  draft: ComposerDraft;
  service: ConversationService;
  queryClient: QueryClient;
  clock: Clock;
  newId: () => string;
  captureAuthGeneration: () => AuthGeneration;
  createCompletionTracker: () => ((sid: string) => void) | undefined;
}

/** One conversation of one user, while a screen shows it. */
export function createDialogueSession({
  conversationId,
  userId,
  queryClient,
  draft,
  ...surroundings
}: DialogueSessionSetup) {
  const { service, captureAuthGeneration } = surroundings;
  const screens = createListeners();
  const timelines = createListeners();
  let view: ChatDialogueSession | null = null;
  let isUpdateDue = false;

  function onChange() {
    // Dropped before anyone is told, since a listener may ask for the view at once and would get
    // the old one.
    view = null;
    screens.tell();
    timelines.tell();
    // Three `set` calls in one step lead to a single round of the followers.
    if (isUpdateDue) return;
    isUpdateDue = true;
    // One step may change several things: the followers look when all of them are in place.
    Promise.resolve().then(() => {
      // Reset before the round, so that a change made by a follower asks for another one.
      isUpdateDue = false;
      for (const follower of followers) follower.update();
    });
  }

  const cache = createStateCache({ queryClient, userId, conversationId, load: service.getState });
  const composer = createComposer(draft, onChange);
  // Growth leaves the view object as it is, so the screens aren't told about each new piece of an
  // answer.
  const core = createDialogueCore({ ...surroundings, cache, composer, onChange, onGrowth: timelines.tell });

  const sendDialogueTurn = createSendDialogueTurn(core);
  const executionFollower = createExecutionFollower(core);
  const recovery = createRecovery(core, { sendDialogueTurn, executionFollower });
  // `selfAsking` is updated with the other followers and is no operation, so it is kept out of
  // what the view offers.
  const { selfAsking, ...preparedQuestion } = createPreparedQuestion(core, sendDialogueTurn);
  // `onChange` is defined before this list but reads it in a microtask, which can't run until the
  // construction is through.
  const followers = [executionFollower, createAnalysisFollower(core), selfAsking];

  const operations: DialogueOperations = {
    clearError: () => core.set({ errorCode: null }),
    setConsultationOnly: (consultationOnly) => core.set({ consultationOnly }),
    setInputValue: composer.setText,
    updateInputHeight: composer.setHeight,
    getComposerDraftRevision: () => composer.draft.revision,

    // Without a text the draft is sent with its own revision, which replaces one given in the
    // options. An empty string counts as a text and goes out with the options unchanged.
    sendMessage: (text, options) =>
      text === undefined
        ? sendDialogueTurn(draft.text, { ...options, composerDraftRevision: draft.revision })
        : sendDialogueTurn(text, options),
    stopStreaming: createStopStreaming(core),
    regenerate: createRegenerate(core, { sendDialogueTurn, retryUnresolved: recovery.retryUnresolved }),
    ...recovery,
    refresh: core.refresh,
    retryHistory: cache.reload,
    loadMore: createLoadMore(core),

    prepareAnalysis: createPrepareAnalysis(core),
    ...createTarotDraw(core),
    ...preparedQuestion,
    runHandoffStream: createRunHandoffStream(core),
  };
  const liveMessages = { subscribe: timelines.add, get: createMessageList(core) };
  const makeView = createViewMaker(core, { ...operations, liveMessages });

  return {
    subscribe: screens.add,
    // Between two changes the same object comes back, so that readers can compare views by
    // reference.
    getView: () => {
      view ??= makeView();
      return view;
    },

    /** Begins afresh, and gives back its end. */
    open() {
      // Belongs to one opening: after reopening, the first state is again met without a previous
      // one.
      let seen: ChatDialogueState | undefined;
      const look = () => {
        const previous = seen;
        // Moves on before the reaction, so that a cache write made inside it is compared with this
        // state and not with the one before.
        seen = cache.read();
        if (seen && seen !== previous) reactToState(core, previous, seen);
        onChange();
      };
      // Has to come before the first look, because it resets the fields and would wipe out what
      // the reaction to a cached state has set.
      core.open();
      const unsubscribe = cache.subscribe(look);
      // The cache may hold a state from before the subscription, and this look takes it in.
      look();

      return () => {
        // Comes first, so that cache changes during and after the closing cause no more reactions.
        unsubscribe();
        core.close();
        const operation = cache.read()?.pendingAnalysis;
        // The cancellation is sent only while the user of this session is still the one signed in.
        // Its failure is ignored, since the session has already ended.
        const isStillSignedIn = captureAuthGeneration().ownerUserId === userId;
        if (operation && !isSettled(operation) && isStillSignedIn) {
          service.cancelAnalysis(operation.operationId).catch(() => {});
        }
      };
    },
  };
}
