/*
 * Sends the user's caption switch and caption language to the server and applies the session that
 * comes back to the call. Both paths go through updateCaptions, which turns failures into an error
 * message and a yes or no. syncLanguage uses that answer to decide whether the same language may
 * be asked for again.
 */
import type {
  RealtimeCallCaptionLanguage,
  UpdateRealtimeCallSessionCaptionsRequest,
} from '@orlavo/shared-types/realtime-call';
import { isFinalRefusal } from '@/core/failure';
import { type Call, toErrorMessage } from '../session/call';
import type { Presence } from '../session/create-presence';

/** Whether the call is written along, and in which language the user reads it. */
export function createCaptionSettings(call: Call, presence: Presence) {
  const { userId, service, getCaptionLanguage } = call.dependencies;
  // The last language the server accepted or finally refused. It is null after a lost request,
  // which lets the next sync try again.
  let askedLanguage: RealtimeCallCaptionLanguage | null = null;
  let isAskingLanguage = false;

  /** Tells whether the server has had its say. */
  async function updateCaptions(request: UpdateRealtimeCallSessionCaptionsRequest) {
    const { sessionId } = call.state;
    if (!call.isLive || !sessionId) return false;
    try {
      const session = await service.updateRealtimeCallSessionCaptions(sessionId, request);
      // The call may have ended during the request. The server did answer then, but its session
      // must not be applied.
      if (!call.isLive) return true;
      if (session.status === 'ended') call.followServerEnd('caption_language_update_ended');
      else call.applySession(session);
      return true;
    } catch (error) {
      if (call.isLive) call.publish({ errorMessage: toErrorMessage(error) });
      // A final refusal counts as an answer, so syncLanguage won't repeat it. Other failures
      // don't.
      return isFinalRefusal(error);
    }
  }

  return {
    async setEnabled(enabled: boolean) {
      // A second switch during a running request is ignored, not queued.
      if (call.state.isUpdatingCaptionEnabled) return;
      call.publish({ isUpdatingCaptionEnabled: true });
      await updateCaptions({ enabled });
      call.publish({ isUpdatingCaptionEnabled: false });
    },

    /** A language that the server hasn't taken isn't asked for again. One whose request was lost is. */
    async syncLanguage() {
      if (isAskingLanguage) return;
      const own = presence.participants.find((each) => each.userId === userId);
      const captionLanguage = getCaptionLanguage();
      const known = [own?.captionLanguageCode ?? own?.captionLanguage, askedLanguage];
      // Waits until the user is among the participants, and never turns captions on by itself,
      // although the request carries enabled: true.
      if (!own || known.includes(captionLanguage) || !call.captions.store.getState().isCaptionEnabled) return;
      isAskingLanguage = true;
      const isAnswered = await updateCaptions({ enabled: true, captionLanguage });
      askedLanguage = isAnswered ? captionLanguage : null;
      isAskingLanguage = false;
    },
  };
}

export type CaptionSettings = ReturnType<typeof createCaptionSettings>;
