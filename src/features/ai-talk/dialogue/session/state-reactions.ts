/*
 * Brings the session into line with a server state that has just come in. Messages leaving the
 * newest page are saved first; then an arrived question is cleared, the unresolved turn settled
 * and the local bubbles retired. The running stream is checked last and is abandoned when the
 * conversation no longer matches it.
 */
import type { ChatDialogueState } from '../server/chat-dialogue.service';
import { isOfTurn, retireTransients } from '../timeline/transient-messages';
import { adoptOutcomeFromState } from './analysis/analysis-outcome';
import type { DialogueCore } from './core';
import type { ActiveStream } from './fields';
import { keepLeavingItems } from './older-pages';
import { getActiveAnalysisId } from './state-facts';
import { dropUnknownTurn, resolveFromState } from './turn/execution-settlement';

/** What a new state of the server means for a session that may be in the middle of something. */
export function reactToState(
  core: DialogueCore,
  previous: ChatDialogueState | undefined,
  next: ChatDialogueState,
) {
  // Compared by identity, so an equal conversation in a new object counts as changed. The first
  // state is reported too, but leaves the lists alone.
  if (next.conversation !== previous?.conversation) {
    core.getSettings().onConversation(next.conversation);
    if (previous) core.cache.markListsStale();
  }
  if (getActiveAnalysisId(next) !== getActiveAnalysisId(previous)) core.set({ consultationOnly: false });
  if (previous) keepLeavingItems(core, previous, next);

  clearArrivedQuestion(core, next);
  resolveFromState(core, next);
  core.set({ transients: retireTransients(core.fields.transients, next.timeline) });
  adoptOutcomeFromState(core, next);
  const stream = core.fields.activeStream;
  if (stream && !fits(stream, next)) abandonStream(core, stream);
}

/** The server may have taken a question whose answer never came. */
function clearArrivedQuestion(core: DialogueCore, { timeline }: ChatDialogueState) {
  const { lastRequest, preparedQuestion } = core.fields;
  const hasArrived = (sid: string) => timeline.some((item) => isOfTurn(item, sid));
  if (lastRequest && hasArrived(lastRequest.payload.sid)) core.composer.clear(lastRequest.draftRevision);
  // A prepared question left standing after its arrival could be sent a second time.
  if (preparedQuestion && hasArrived(preparedQuestion.sid)) core.set({ preparedQuestion: null });
}

/** The conversation may have gone on elsewhere, with another character or another analysis. */
function fits(stream: ActiveStream, state: ChatDialogueState): boolean {
  const { currentRoleId, handoff } = state.conversation;
  // Around a hand-off the role may be the old or the new one, so the operation's id is accepted as
  // well.
  if (stream.handoffOperationId) {
    return currentRoleId === stream.role || handoff?.operationId === stream.handoffOperationId;
  }
  return currentRoleId === stream.role && getActiveAnalysisId(state) === stream.baseAnalysisId;
}

async function abandonStream(core: DialogueCore, stream: ActiveStream) {
  core.dropWork();
  const isCurrent = core.beginWork();
  const state = await core.tryRefresh();
  // Without a fresh state nobody can tell whether the question arrived, so its bubbles stay.
  if (state && isCurrent() && !stream.isAccepted) dropUnknownTurn(core, state, stream.sid);
}
