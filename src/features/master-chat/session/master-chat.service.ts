/*
 * Creates, activates, syncs and ends text consultations over the API, and lists the pending
 * alerts. Ids and request bodies are parsed before a request goes out and answers before they
 * reach the caller, so malformed data on either side makes the call reject.
 */
import {
  consultationActivationResponseSchema,
  consultationEndResponseSchema,
} from '@orlavo/shared-types/billing';
import {
  type CreateMasterChatSessionRequest,
  createMasterChatSessionRequestSchema,
  createMasterChatSessionResponseSchema,
  listPendingTextConsultationAlertsResponseSchema,
  masterChatSessionIdSchema,
} from '@orlavo/shared-types/master-chat';
import { systemClock } from '@/core/time/clock';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';
import { getUserId } from '@/store/auth.store';
import { createConsultationSync } from './create-consultation-sync';

/**
 * The action is passed without a slash, since the template has it.
 */
const billingUrl = (sessionId: string, action: string) =>
  buildApiUrl(apiPath`/billing/text/sessions/${masterChatSessionIdSchema.parse(sessionId)}/${action}`);

export async function createMasterChatSession(request: CreateMasterChatSessionRequest) {
  const body = createMasterChatSessionRequestSchema.parse(request);
  return createMasterChatSessionResponseSchema.parse(
    await apiPost(buildApiUrl('/master-chat/sessions'), body),
  );
}

export async function listPendingTextConsultationAlerts() {
  return listPendingTextConsultationAlertsResponseSchema.parse(
    await apiGet(buildApiUrl('/master-chat/sessions/pending-alerts')),
  );
}

/** Turns a session into a paid order, once the customer's question has been sent. */
export async function activateMasterChatSession(sessionId: string) {
  const url = buildApiUrl(
    apiPath`/master-chat/sessions/${masterChatSessionIdSchema.parse(sessionId)}/activate`,
  );
  return consultationActivationResponseSchema.parse(await apiPost(url));
}

/** Reports a message to the billing side and gives the order's state. 404: the session has no order. */
export const syncMasterChatConsultation = createConsultationSync({
  // The queue per session lives inside this one instance, so callers have to share it: a second
  // instance would not wait for the syncs of this one. The answer can be returned raw because the
  // sync parses it, and a failed parse goes through the same retry decision as a failed post.
  post: (sessionId, body) => apiPost(billingUrl(sessionId, 'sync'), body),
  getUserId,
  clock: systemClock,
});

export async function endMasterChatConsultation(sessionId: string) {
  return consultationEndResponseSchema.parse(await apiPost(billingUrl(sessionId, 'end')));
}
