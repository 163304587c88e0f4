/*
 * Puts together one flat object for the screen from the cache, the fields and the composer. Each
 * call builds a new one that doesn't follow later changes; only `liveMessages`, handed through
 * from the constants, goes on giving the current bubbles. The function changes nothing itself.
 */
import { isExpanded } from './composer';
import type { DialogueCore } from './core';
import { hasOlderPage } from './older-pages';
import { getBusyExecution, isSettled } from './state-facts';
import { canRetryUnresolved } from './turn/recovery';
import type { ChatDialogueSession, DialogueOperations } from './types';

type Constants = DialogueOperations & Pick<ChatDialogueSession, 'liveMessages'>;

/** Makes what the screen sees. */
export const createViewMaker = (core: DialogueCore, constants: Constants) =>
  function makeView(): ChatDialogueSession {
    const state = core.cache.read();
    const { fields, composer } = core;
    // Before the server's first answer there is no state, and these three are null and not
    // undefined.
    const { activeAnalysis = null, pendingAnalysis = null, activeExecution = null } = state ?? {};
    // Other analysis calls don't count as preparing.
    const isPreparing = fields.analysisCall === 'create' || fields.analysisCall === 'confirm';

    // `isExecutionUnresolved` is wider than `canRetryUnresolved`: with a busy execution on the
    // server and no `unresolvedSid`, the first is true and the second false.
    return {
      ...constants,
      state,
      activeAnalysis,
      pendingAnalysis,
      activeExecution,
      tarotReading: activeAnalysis?.reading ?? null,
      preparedDraftRevision: fields.pendingPreparation?.draftRevision,
      hasPreparedQuestion: fields.preparedQuestion !== null,
      errorCode: fields.errorCode,
      consultationOnly: fields.consultationOnly,

      inputValue: composer.draft.text,
      inputHeight: composer.draft.height,
      isExpandedInput: isExpanded(composer.draft),

      isStreaming: fields.activeStream !== null,
      progressStage: fields.progressStage,
      isStopping: fields.isStopping,
      isExecutionUnresolved: fields.unresolvedSid !== null || getBusyExecution(state) !== null,
      canRetryUnresolved: canRetryUnresolved(core),
      isPreparing,
      hasPendingPreparation:
        isPreparing ||
        fields.pendingPreparation !== null ||
        (pendingAnalysis !== null && !isSettled(pendingAnalysis)),

      messages: constants.liveMessages.get(),
      historyStatus: core.cache.getStatus(),
      hasMore: hasOlderPage(core),
      isLoadingMore: fields.isLoadingMore,
      hasOlderPageError: fields.hasOlderPageError,
    };
  };
