/*
 * Lets a signed-in person begin, look at, draw for, confirm and cancel the analyses of a talk over
 * HTTP. A handler first finds the caller's talk and, except when beginning, the operation in it.
 * The steps that change something leave that to `./analyses` and reply through `answer`, while the
 * GET describes the record at once. Work goes on in memory after a reply, so a later GET shows how
 * far it has come.
 */
import {
  chatDialogueAnalysisConfirmRequestSchema,
  chatDialogueAnalysisCreateRequestSchema,
  chatDialogueAnalysisDrawRequestSchema,
  chatDialogueAnalysisOperationResponseSchema,
} from '@orlavo/shared-types/chat';
import type { Context } from 'hono';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { cancelAnalysis, confirmReading, drawCards, prepareAnalysis } from './analyses';
import { TalkRefusal } from './refusal';
import { describeOperation, findTalk, isSettled, type Operation, type Talk } from './talk';

/** A request waits this long for work that may be done soon. */
const PATIENCE_MS = 1500;

export default function chatAnalyses({ api, store, clock, signedIn }: Sandbox) {
  const path = '/chat/talk/conversations/:id/analyses';
  const talkOf = (c: Context) => findTalk(store, signedIn(c), c.req.param('id') ?? '');

  // The id is looked up within this one talk, so an operation of another talk counts as not found.
  function operationOf(c: Context) {
    const talk = talkOf(c);
    const operation = talk.operations.get(c.req.param('operationId') ?? '');
    if (!operation) throw new TalkRefusal('ANALYSIS_NOT_FOUND');
    return { talk, operation };
  }

  // Replies when the work ends or after PATIENCE_MS, whichever comes first, with the record as it
  // is by then. Work of 900 ms is waited for; work of 8000 ms is described unfinished after 1500
  // ms. An operation that waits for its draw has no work yet, and an undefined in the race ends it
  // at once.
  async function answer(c: Context, talk: Talk, operation: Operation) {
    if (!isSettled(operation.record)) await Promise.race([operation.work, clock.sleep(PATIENCE_MS)]);
    return reply(c, chatDialogueAnalysisOperationResponseSchema, {
      operation: describeOperation(talk, operation),
    });
  }

  api.post(path, async (c) => {
    const talk = talkOf(c);
    const request = await read(c, chatDialogueAnalysisCreateRequestSchema);
    return answer(c, talk, prepareAnalysis(store, talk, request));
  });

  api.get(`${path}/operations/:operationId`, (c) => {
    const { talk, operation } = operationOf(c);
    return reply(c, chatDialogueAnalysisOperationResponseSchema, {
      operation: describeOperation(talk, operation),
    });
  });

  api.post(`${path}/operations/:operationId/draw`, async (c) => {
    const { talk, operation } = operationOf(c);
    const { drawId } = await read(c, chatDialogueAnalysisDrawRequestSchema);
    drawCards(talk, operation, drawId);
    return answer(c, talk, operation);
  });

  api.post(`${path}/operations/:operationId/confirm`, async (c) => {
    const { talk, operation } = operationOf(c);
    const request = await read(c, chatDialogueAnalysisConfirmRequestSchema);
    confirmReading(store, talk, operation, request);
    return answer(c, talk, operation);
  });

  api.post(`${path}/operations/:operationId/cancel`, (c) => {
    const { talk, operation } = operationOf(c);
    cancelAnalysis(store, talk, operation);
    return answer(c, talk, operation);
  });
}
