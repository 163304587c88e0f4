/*
 * Holds the server calls of a PK between live rooms: finding candidates, reading the current state
 * and the contributions, and creating, dispatching, observing and ending one. Each goes through
 * `live-request`, which checks the answer against a schema, and bodies are checked before they are
 * sent. Most are a single request; `dispatchLivePk` may repeat itself once after an unclear
 * failure, and `endLivePk` asks again while the result is pending.
 */
import {
  type LivePkIntent,
  liveCoHostCandidatesSchema,
  livePkCandidatesSchema,
  livePkContributionsQuerySchema,
  livePkContributionsSchema,
  livePkDispatchRequestSchema,
  livePkIntentSchema,
  livePkObservationSchema,
  livePkRoomResponseSchema,
  livePkSnapshotSchema,
} from '@orlavo/shared-types/live-streaming';
import { getErrorCode, getErrorStatus } from '@/core/failure';
import { systemClock } from '@/core/time/clock';
import { ApiError, apiPath } from '@/services/api';
import { getFromLive, postToLive } from './live-request';

/**
 * Four attempts have three waits between them, so `endLivePk` spends at most 1.5 seconds waiting,
 * besides the requests themselves.
 */
const RESULT_ATTEMPTS = 4;
const RESULT_WAIT_MS = 500;

export const getLiveCoHostCandidates = async (roomId: string) =>
  getFromLive(apiPath`/live-streaming/rooms/${roomId}/cohost-candidates`, liveCoHostCandidatesSchema);

export const getLivePkCandidates = async (roomId: string) =>
  getFromLive(apiPath`/live-streaming/rooms/${roomId}/pk-candidates`, livePkCandidatesSchema);

export const getCurrentLivePk = async (roomId: string) =>
  getFromLive(apiPath`/live-streaming/rooms/${roomId}/pk`, livePkRoomResponseSchema);

/**
 * The `signal` lets the caller give up the request, for example when another battle is to be
 * shown.
 */
export const getLivePkContributions = async (roomId: string, battleId: string, signal: AbortSignal) =>
  getFromLive(apiPath`/live-streaming/rooms/${roomId}/pk-contributions`, livePkContributionsSchema, {
    params: livePkContributionsQuerySchema.parse({ battleId }),
    signal,
  });

export const createLivePkIntent = async (roomId: string, intent: LivePkIntent) =>
  postToLive(
    apiPath`/live-streaming/rooms/${roomId}/pk-intents`,
    livePkIntentSchema.parse(intent),
    livePkSnapshotSchema,
  );

function hasUnknownOutcome(error: unknown) {
  const status = getErrorStatus(error);
  // Without a status, with 408 or from 500 up, the server may have acted all the same. A 409 is a
  // clear no, and an answer that fails its schema is no `ApiError`, so neither is sent again.
  return error instanceof ApiError && (status === undefined || status === 408 || status >= 500);
}

/** With a guard, a dispatch whose outcome is unknown is sent once more, unless the guard throws. */
export async function dispatchLivePk(pkSessionId: string, guard?: { assertCurrent(): void }) {
  const path = apiPath`/live-streaming/pk/${pkSessionId}/dispatch`;
  const dispatch = (request: { replayDispatched?: true }) =>
    postToLive(path, livePkDispatchRequestSchema.parse(request), livePkSnapshotSchema);
  try {
    // The `await` is needed: a promise returned bare would reject outside this `try`, and the
    // second sending would never happen.
    return await dispatch({});
  } catch (error) {
    if (!guard || !hasUnknownOutcome(error)) throw error;
    // Time has passed since the first sending, so the caller is asked again. If this throws, its
    // error takes the place of the first one.
    guard.assertCurrent();
    // Marks the request as a repeat for the server. A failure here goes straight to the caller;
    // there is no third sending.
    return dispatch({ replayDispatched: true });
  }
}

export const observeLivePk = async (pkSessionId: string, battleId: string) =>
  postToLive(
    apiPath`/live-streaming/pk/${pkSessionId}/provider-observations`,
    livePkObservationSchema.parse({ battleId }),
    livePkSnapshotSchema,
  );

/** Waits a little for a result that is still being counted. */
export async function endLivePk(pkSessionId: string, battleId: string) {
  const path = apiPath`/live-streaming/pk/${pkSessionId}/provider-end-observations`;
  // Checked once before the loop, so a malformed ID fails at once and sends nothing.
  const observation = livePkObservationSchema.parse({ battleId });
  for (let attempt = 1; ; attempt++) {
    try {
      return await postToLive(path, observation, livePkSnapshotSchema);
    } catch (error) {
      // Any other error ends the loop at once, and the last attempt passes on even a pending one.
      // That is why the loop needs no end condition.
      if (getErrorCode(error) !== 'PK_RESULT_PENDING' || attempt === RESULT_ATTEMPTS) throw error;
      await systemClock.wait(RESULT_WAIT_MS);
    }
  }
}
