/*
 * Requests live streaming capabilities and sessions from the server, parsing each response with
 * its shared schema so that a malformed one rejects here.
 */
import {
  liveStreamingCapabilitiesResponseSchema,
  liveStreamingSessionResponseSchema,
} from '@orlavo/shared-types/live-streaming';
import { apiGet, apiPost, buildApiUrl } from '@/services/api';

export async function getLiveStreamingCapabilities() {
  return liveStreamingCapabilitiesResponseSchema.parse(
    await apiGet(buildApiUrl('/live-streaming/capabilities')),
  );
}

export async function createLiveStreamingSession() {
  return liveStreamingSessionResponseSchema.parse(await apiPost(buildApiUrl('/live-streaming/session'), {}));
}
