import { memoizeLast } from '../memoize-last';
import { mergeDialogueTimeline } from '../timeline/merge-dialogue-timeline';
import { toRenderedMessage } from '../timeline/rendered-message';
import { isExpanded } from './composer';
import type { DialogueCore } from './core';
import { hasOlderPage } from './older-pages';
import { canRetryUnresolved } from './recovery';
import { getBusyExecution, isSettled } from './state-facts';
import type { ChatDialogueSession, DialogueOperations } from './types';

const NO_ITEMS: [] = [];

/** Makes what the screen sees. Only what has changed since the last view is a new object. */
export function createViewMaker(core: DialogueCore, operations: DialogueOperations) {
  const mergeServerItems = memoizeLast(mergeDialogueTimeline);
  const mergeAll = memoizeLast(mergeDialogueTimeline);
  const toBubbles = memoizeLast((items: ReturnType<typeof mergeDialogueTimeline>) =>
    items.flatMap(toRenderedMessage),
  );

  return function makeView(): ChatDialogueSession {
    const state = core.cache.read();
    const { fields, composer } = core;
    const { activeAnalysis = null, pendingAnalysis = null, activeExecution = null } = state ?? {};
    const isPreparing = fields.analysisCall === 'create' || fields.analysisCall === 'confirm';
    const serverItems = mergeServerItems(fields.olderTimeline, state?.timeline ?? NO_ITEMS);

    return {
      ...operations,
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

      messages: toBubbles(mergeAll(serverItems, fields.transients)),
      historyStatus: core.cache.getStatus(),
      hasMore: hasOlderPage(core),
      isLoadingMore: fields.isLoadingMore,
      hasOlderPageError: fields.hasOlderPageError,
    };
  };
}
