/*
 * Sends the requests around consultation sessions: creating, reading, listing, messaging logins,
 * activation, sync and end. Session ids are parsed before they enter a path, and answers are
 * parsed before a caller gets them, so a malformed value makes the call reject. The sync is the
 * exception in form: it is built by createConsultationSync, which receives the post function, the
 * user lookup and the clock.
 */
import {
  consultationActivationResponseSchema,
  consultationEndResponseSchema,
} from '@orlavo/shared-types/billing';
import {
  type CreateMasterChatSessionRequest,
  createMasterChatAuthResponseSchema,
  createMasterChatSessionRequestSchema,
  createMasterChatSessionResponseSchema,
  getMasterChatSessionResponseSchema,
  listMasterChatSessionsResponseSchema,
  listPendingTextConsultationAlertsResponseSchema,
  type MasterChatCredential,
  masterChatSessionIdSchema,
} from '@orlavo/shared-types/master-chat';
import { systemClock } from '@/core/clock';
import { apiGet, apiPath, apiPost, buildApiUrl } from '@/services/api';
import { getUserId } from '@/store/auth.store';
import { createConsultationSync } from './create-consultation-sync';

/**
 * The action is appended as it stands and needs its own leading slash: '/auth' gives the session's
 * path followed by /auth, and no action gives the session itself.
 */
const sessionUrl = (sessionId: string, action = '') =>
  buildApiUrl(apiPath`/master-chat/sessions/${masterChatSessionIdSchema.parse(sessionId)}` + action);

/**
 * Here the slash is part of the template, so actions are passed bare, as 'sync' or 'end'.
 */
const billingUrl = (sessionId: string, action: string) =>
  buildApiUrl(apiPath`/billing/text/sessions/${masterChatSessionIdSchema.parse(sessionId)}/${action}`);

export async function createMasterChatSession(request: CreateMasterChatSessionRequest) {
  // Parsing first means that a bad request throws before anything is sent.
  const body = createMasterChatSessionRequestSchema.parse(request);
  return createMasterChatSessionResponseSchema.parse(
    await apiPost(buildApiUrl('/master-chat/sessions'), body),
  );
}

export async function getMasterChatSession(sessionId: string) {
  return getMasterChatSessionResponseSchema.parse(await apiGet(sessionUrl(sessionId)));
}

/** Every consultation in which the user takes part, as customer or as master. */
export async function listMasterChatSessions() {
  return listMasterChatSessionsResponseSchema.parse(await apiGet(buildApiUrl('/master-chat/sessions')));
}

export async function listPendingTextConsultationAlerts() {
  return listPendingTextConsultationAlertsResponseSchema.parse(
    await apiGet(buildApiUrl('/master-chat/sessions/pending-alerts')),
  );
}

export async function createMasterChatAuth(sessionId: string) {
  return createMasterChatAuthResponseSchema.parse(await apiPost(sessionUrl(sessionId, '/auth')));
}

/** The user's messaging login outside any one consultation. */
export async function createTencentCommunicationAuth() {
  const answer = await apiPost(buildApiUrl('/master-chat/tencent-auth'));
  // Takes the first credential of the answer. The cast speaks to the compiler only and checks
  // nothing at run time.
  return createMasterChatAuthResponseSchema.parse(answer).credentials[0] as MasterChatCredential;
}

/** Turns a session into a paid order, once the customer's question has been sent. */
export async function activateMasterChatSession(sessionId: string) {
  return consultationActivationResponseSchema.parse(await apiPost(sessionUrl(sessionId, '/activate')));
}

/** Reports a message to the billing side and gives the order's state. 404: the session has no order. */
export const syncMasterChatConsultation = createConsultationSync({
  // Hands back the raw answer, unlike the other calls here, which parse theirs on the spot.
  post: (sessionId, body) => apiPost(billingUrl(sessionId, 'sync'), body),
  getUserId,
  clock: systemClock,
});

export async function endMasterChatConsultation(sessionId: string) {
  return consultationEndResponseSchema.parse(await apiPost(billingUrl(sessionId, 'end')));
}
