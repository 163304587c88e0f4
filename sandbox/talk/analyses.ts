/*
 * Takes an analysis from request to result by moving the status of one record. A chart goes from
 * `preparing` to `ready`; a tarot reading passes through `awaiting_draw`, `awaiting_confirmation`
 * and `registering` first, unless the question is one asked in danger. Both end in `register`,
 * which waits, builds the analysis and makes it the active one of the talk. A reading reserved at
 * the start is committed there, or released on failure or cancellation.
 */
import { randomUUID } from 'node:crypto';
import type {
  ChatDialogueAnalysisConfirmRequest,
  ChatDialogueAnalysisCreateRequest,
  ChatDialogueAnalysisOperation,
  ChatDialogueErrorCode,
} from '@orlavo/shared-types/chat';
import { DAY_MS } from '../clock';
import { profilesOf } from '../profiles/profiles';
import type { Store } from '../store';
import { commitReading, releaseReading, reserveReading } from '../tarot/credits';
import { drawReading } from '../tarot/deck';
import { isAskedInDanger } from './characters/danger/stay-close';
import { refuseWhileBusy } from './questions';
import { TalkRefusal } from './refusal';
import { takeAnalysisScript } from './scripts';
import { changeTalk, isSettled, latestOperation, type Operation, type Talk } from './talk';

/**
 * Used when the script sets no `takesMs`; a `takesMs` of 0 counts as set.
 */
const CHART_MS = 900;
const READING_MS = 300;

/** Begins an analysis. The same request, sent again, is the same analysis. */
export function prepareAnalysis(
  store: Store,
  talk: Talk,
  request: ChatDialogueAnalysisCreateRequest,
): Operation {
  const { operationId, mode, question, tarot, expectedRevision } = request;
  // Looked up before the checks: a request sent again may carry an old revision or find its own
  // analysis still preparing, and would otherwise be refused. Only the id is compared.
  const known = talk.operations.get(operationId);
  if (known) return known;
  refuseWhileBusy(talk, expectedRevision);
  const latest = latestOperation(talk);
  if (latest && !isSettled(latest.record)) throw new TalkRefusal('ANALYSIS_PREPARING');
  // `namesOf` leaves out ids that aren't among the owner's profiles, so a shorter list means at
  // least one is missing: two ids with one known give 1 < 2.
  if (namesOf(store, talk, request).length < request.profileIds.length) {
    throw new TalkRefusal('PROFILE_UNAVAILABLE');
  }
  // Whoever needs help gets it at once, and needn't draw cards for it.
  const isDrawn = tarot !== undefined && !isAskedInDanger(talk, question ?? '');
  const usageId = randomUUID();
  // Reserved before the operation is stored, so that a refusal here leaves no operation behind in
  // the talk.
  if (isDrawn) reserveReading(store, talk.ownerId, usageId);
  const operation: Operation = {
    request,
    usageId,
    script: takeAnalysisScript(store),
    record: {
      operationId,
      mode,
      question,
      tarot,
      status: isDrawn ? 'awaiting_draw' : 'preparing',
      revision: 0,
      analysis: null,
      readingId: null,
      reading: null,
      retryable: false,
    },
  };
  talk.operations.set(operationId, operation);
  // Changes no field but the revision, which goes from 0 to that of the talk.
  changeOperation(talk, operation);
  if (!isDrawn) operation.work = register(store, talk, operation, tarot ? READING_MS : CHART_MS);
  return operation;
}

/** Draws the cards. A draw that is sent again lays the same cards. */
export function drawCards(talk: Talk, operation: Operation, drawId: string) {
  const { record, request } = operation;
  // Comes before the status check, so a repeated draw is still accepted after the reading was
  // confirmed. Another `drawId` before that lays new cards, and the confirmation must then name
  // the new `readingId`.
  if (operation.drawId === drawId) return;
  if (!request.tarot || !['awaiting_draw', 'awaiting_confirmation'].includes(record.status)) {
    throw new TalkRefusal('TAROT_ACTION_UNAVAILABLE');
  }
  const reading = drawReading(request.tarot.spreadId, request.locale);
  operation.drawId = drawId;
  changeOperation(talk, operation, {
    status: 'awaiting_confirmation',
    reading,
    readingId: reading.readingId,
  });
}

export function confirmReading(
  store: Store,
  talk: Talk,
  operation: Operation,
  { readingId, expectedRevision }: ChatDialogueAnalysisConfirmRequest,
) {
  const { record } = operation;
  if (record.readingId !== readingId) throw new TalkRefusal('TAROT_CONTEXT_CONFLICT');
  // A repeated confirmation ends here, before the revision is compared: the first one has moved
  // the revision on, and the repeat still carries the old one. It also keeps the work from
  // starting twice.
  if (record.status === 'registering' || record.status === 'ready') return;
  if (record.status !== 'awaiting_confirmation') throw new TalkRefusal('TAROT_ACTION_UNAVAILABLE');
  // With the record at revision 7, an expected 6 is refused, while 7 or more passes.
  if (expectedRevision < record.revision) throw new TalkRefusal('ANALYSIS_CONFLICT');
  changeOperation(talk, operation, { status: 'registering' });
  operation.work = register(store, talk, operation, READING_MS);
}

/** What is settled stays as it is. */
export function cancelAnalysis(store: Store, talk: Talk, operation: Operation) {
  if (isSettled(operation.record)) return;
  releaseReading(store, talk.ownerId, operation.usageId);
  changeOperation(talk, operation, { status: 'cancelled' });
}

async function register(store: Store, talk: Talk, operation: Operation, usualMs: number) {
  const { record, request, script, usageId } = operation;
  await store.clock.sleep(script.takesMs ?? usualMs);
  await script.until;
  // The analysis may have been cancelled during the waits above. Its reading is released by then,
  // so it must neither be committed nor become the active analysis.
  if (isSettled(record)) return;
  if (script.fails) return fail(store, talk, operation, script.fails);
  const { conversation } = talk;
  const analysis = {
    analysisId: randomUUID(),
    roleId: conversation.currentRoleId,
    mode: request.mode,
    profileIds: request.profileIds,
    profileNames: namesOf(store, talk, request),
    timeZone: request.timeZone,
    effectiveDate: request.targetDate ?? store.clock.iso(),
    expiresAt: store.clock.iso(DAY_MS),
    status: 'active' as const,
    entitlementStatus: record.reading ? ('paid' as const) : ('not_required' as const),
    ...(record.reading && { reading: record.reading }),
  };
  talk.activeAnalysis = analysis;
  // A request without profiles leaves those of the conversation as they were.
  conversation.profileIds = request.profileIds.length ? request.profileIds : conversation.profileIds;
  commitReading(store, talk.ownerId, usageId);
  changeOperation(talk, operation, { status: 'ready', analysis });
}

function fail(store: Store, talk: Talk, operation: Operation, errorCode: ChatDialogueErrorCode) {
  releaseReading(store, talk.ownerId, operation.usageId);
  changeOperation(talk, operation, { status: 'failed', errorCode, retryable: true });
}

/**
 * The talk changes first, because the record takes over the revision that the talk has afterwards.
 * The record is changed in place: `register` holds on to it across its waits and sees a
 * cancellation only through the same object.
 */
function changeOperation(
  talk: Talk,
  { record }: Operation,
  changes: Partial<ChatDialogueAnalysisOperation> = {},
) {
  changeTalk(talk);
  Object.assign(record, changes, { revision: talk.conversation.revision });
}

const namesOf = (store: Store, { ownerId }: Talk, { profileIds }: ChatDialogueAnalysisCreateRequest) =>
  profileIds.flatMap(
    (id) => profilesOf(store, { id: ownerId }).find((profile) => profile.id === id)?.name ?? [],
  );
