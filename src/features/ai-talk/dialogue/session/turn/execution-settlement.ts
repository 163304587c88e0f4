import type { ChatDialogueState } from '../../server/chat-dialogue.service';
import { isOfTurn } from '../../timeline/transient-messages';
import type { DialogueCore } from '../core';
import { getBusyExecution, isBusy } from '../state-facts';
import { removeTransients } from './answer-stream';

/** The outcome is known: new turns may start. */
export const settleExecution = (core: DialogueCore) =>
  core.set({ unresolvedSid: null, isStopping: false, lastRequest: null });

const withdraw = (core: DialogueCore, errorCode: string) => {
  if (core.fields.errorCode === errorCode) core.set({ errorCode: null });
};

/** Settles the unresolved turn once a state of the server shows how it ended. */
export function resolveFromState(core: DialogueCore, state: ChatDialogueState) {
  const { unresolvedSid, lastRequest } = core.fields;
  const busy = getBusyExecution(state);
  // The connection broke, and the server goes on writing.
  const isBeingWritten = busy && busy.sid === lastRequest?.payload.sid && busy.status !== 'unknown';
  const isOver = unresolvedSid !== null && hasEnded(state, unresolvedSid);
  if (isOver) settleExecution(core);
  if (isOver || isBeingWritten) withdraw(core, 'EXECUTION_UNKNOWN');
  if (!busy && !core.fields.unresolvedSid) withdraw(core, 'EXECUTION_IN_PROGRESS');
}

const hasEnded = ({ activeExecution, timeline }: ChatDialogueState, sid: string): boolean =>
  (activeExecution?.sid === sid && !isBusy(activeExecution)) ||
  timeline.some(
    (item) =>
      item.kind === 'message' && item.role === 'assistant' && item.sid === sid && item.status !== 'streaming',
  );

/**
 * The server says that it has no such turn. Unless a fresh state shows one at work after all, the turn
 * never took place: it leaves no trace, and its question still stands in the composer.
 */
export async function settleMissingExecution(core: DialogueCore, sid: string): Promise<boolean> {
  const isCurrent = core.beginWork();
  const state = await core.tryRefresh();
  if (!state || !isCurrent() || getBusyExecution(state)) return false;
  if (core.fields.unresolvedSid === sid) settleExecution(core);
  dropUnknownTurn(core, state, sid);
  return true;
}

export function dropUnknownTurn(core: DialogueCore, state: ChatDialogueState, sid: string) {
  const isKnown = state.activeExecution?.sid === sid || state.timeline.some((item) => isOfTurn(item, sid));
  if (!isKnown) removeTransients(core, sid);
}
