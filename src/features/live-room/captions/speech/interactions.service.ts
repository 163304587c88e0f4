/*
 * Speaks to the server about the interactions of one live room: reads their state, claims and
 * releases the collector, and uploads transcripts. Bodies are parsed against their schema before
 * they leave, and the answers that are used before they are handed on. Data of the wrong shape
 * therefore rejects the call, just as a failed request does, and callers need only one way to
 * handle both.
 */
import {
  type LiveInteractionCollectorRelease,
  type LiveInteractionCollectorRequest,
  type LiveInteractionTranscriptRequest,
  liveInteractionClientStateSchema,
  liveInteractionCollectorReleaseSchema,
  liveInteractionCollectorRequestSchema,
  liveInteractionCollectorSchema,
  liveInteractionTranscriptRequestSchema,
  liveInteractionTranscriptResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import { type ApiRequestOptions, apiGet, apiPath, apiPost, buildApiUrl, withQuery } from '@/services/api';

/**
 * The lease and the uploader call these from timers, so a failure raises no global toast and is
 * left to them.
 */
const IN_BACKGROUND: ApiRequestOptions = { timeout: 2000, skipGlobalErrorToast: true };

/**
 * The subject is joined on outside the `apiPath` template, because one of them holds a slash of
 * its own.
 */
const addressOf = (roomId: string, subject: string) =>
  buildApiUrl(`${apiPath`/live-interactions/rooms/live/${roomId}`}/${subject}`);

export const getLiveInteractionState = async (roomId: string, sessionId: string) =>
  liveInteractionClientStateSchema.parse(
    await apiGet(withQuery(addressOf(roomId, 'state'), { sessionId }), IN_BACKGROUND),
  );

export const claimLiveInteractionCollector = async (
  roomId: string,
  request: LiveInteractionCollectorRequest,
) =>
  liveInteractionCollectorSchema.parse(
    await apiPost(
      addressOf(roomId, 'collector'),
      liveInteractionCollectorRequestSchema.parse(request),
      IN_BACKGROUND,
    ),
  );

export const uploadLiveInteractionTranscripts = async (
  roomId: string,
  request: LiveInteractionTranscriptRequest,
) =>
  liveInteractionTranscriptResponseSchema.parse(
    await apiPost(
      addressOf(roomId, 'transcripts'),
      liveInteractionTranscriptRequestSchema.parse(request),
      IN_BACKGROUND,
    ),
  );

export async function releaseLiveInteractionCollector(
  roomId: string,
  release: LiveInteractionCollectorRelease,
): Promise<void> {
  // The answer isn't read: that the request succeeded is all a release needs.
  await apiPost(
    addressOf(roomId, 'collector/release'),
    liveInteractionCollectorReleaseSchema.parse(release),
    IN_BACKGROUND,
  );
}
