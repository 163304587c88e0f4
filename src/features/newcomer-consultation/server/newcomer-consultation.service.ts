/*
 * Sends the newcomer consultation requests and checks what goes out and what comes back against
 * the shared schemas. Arguments that do not fit are rejected before a request is made, and an
 * answer that does not fit makes the call fail instead of reaching the caller. Nothing is cached
 * or shared here; create-newcomer-commands adds that for the commands that change something.
 */
import {
  type CancelNewcomerConsultationAttemptRequest,
  type ContinueNewcomerConsultationRequest,
  cancelNewcomerConsultationAttemptRequestSchema,
  cancelNewcomerConsultationAttemptResponseSchema,
  continueNewcomerConsultationRequestSchema,
  continueNewcomerConsultationResponseSchema,
  getCurrentNewcomerConsultationAttemptResponseSchema,
  getNewcomerConsultationMeResponseSchema,
  newcomerConsultationAttemptParamsSchema,
  newcomerConsultationContinuationParamsSchema,
  newcomerConsultationReminderParamsSchema,
  newcomerConsultationReminderResponseSchema,
  type RefreshNewcomerConsultationReplacementRequest,
  type ReplaceNewcomerConsultationAttemptRequest,
  refreshNewcomerConsultationReplacementRequestSchema,
  refreshNewcomerConsultationReplacementResponseSchema,
  replaceNewcomerConsultationAttemptRequestSchema,
  replaceNewcomerConsultationAttemptResponseSchema,
  type StartNewcomerConsultationAttemptRequest,
  startNewcomerConsultationAttemptRequestSchema,
  startNewcomerConsultationAttemptResponseSchema,
} from '@orlavo/shared-types/newcomer-consultation';
import { apiDelete, apiGet, apiPath, apiPost, apiPut, buildApiUrl } from '@/services/api';

/**
 * The command is a fixed ending with its own leading slash, joined on after the apiPath template
 * that holds the id. With '/cancel' the path ends in the attempt id followed by /cancel.
 */
function attemptUrl(attemptId: string, command: string) {
  const params = newcomerConsultationAttemptParamsSchema.parse({ attemptId });
  return buildApiUrl(apiPath`/newcomer-consultation/attempts/${params.attemptId}` + command);
}

/**
 * A reminder is addressed by its master, so setting and cancelling use the same URL and differ
 * only in the HTTP method.
 */
function reminderUrl(masterId: string) {
  const params = newcomerConsultationReminderParamsSchema.parse({ masterId });
  return buildApiUrl(apiPath`/newcomer-consultation/reminders/${params.masterId}`);
}

export async function getNewcomerConsultationMe() {
  return getNewcomerConsultationMeResponseSchema.parse(
    await apiGet(buildApiUrl('/newcomer-consultation/me')),
  );
}

/**
 * Takes no id, as the path itself asks for the current attempt. The commands write their answers
 * to the cache as an attempt with its serverNow.
 */
export async function getCurrentNewcomerConsultationAttempt() {
  const answer = await apiGet(buildApiUrl('/newcomer-consultation/attempts/current'));
  return getCurrentNewcomerConsultationAttemptResponseSchema.parse(answer);
}

export async function startNewcomerConsultationAttempt(request: StartNewcomerConsultationAttemptRequest) {
  // The parsed body is sent, not the request itself, so whatever the schema changes or fills in
  // takes effect.
  const body = startNewcomerConsultationAttemptRequestSchema.parse(request);
  const answer = await apiPost(buildApiUrl('/newcomer-consultation/attempts'), body);
  return startNewcomerConsultationAttemptResponseSchema.parse(answer);
}

export async function cancelNewcomerConsultationAttempt(
  attemptId: string,
  request?: CancelNewcomerConsultationAttemptRequest,
) {
  // Without a request, undefined goes to the schema, which decides what is sent or throws before
  // the call.
  const body = cancelNewcomerConsultationAttemptRequestSchema.parse(request);
  const answer = await apiPost(attemptUrl(attemptId, '/cancel'), body);
  return cancelNewcomerConsultationAttemptResponseSchema.parse(answer);
}

export async function replaceNewcomerConsultationAttempt(
  attemptId: string,
  request: ReplaceNewcomerConsultationAttemptRequest,
) {
  const body = replaceNewcomerConsultationAttemptRequestSchema.parse(request);
  const answer = await apiPost(attemptUrl(attemptId, '/replace'), body);
  return replaceNewcomerConsultationAttemptResponseSchema.parse(answer);
}

export async function refreshNewcomerConsultationReplacement(
  attemptId: string,
  request: RefreshNewcomerConsultationReplacementRequest,
) {
  // The body is parsed before the URL is built, so when both are invalid the error is about the
  // body.
  const body = refreshNewcomerConsultationReplacementRequestSchema.parse(request);
  const answer = await apiPost(attemptUrl(attemptId, '/replacement/refresh'), body);
  return refreshNewcomerConsultationReplacementResponseSchema.parse(answer);
}

/**
 * Sends no body, since the master's id in the path says it all.
 */
export async function upsertNewcomerConsultationReminder(masterId: string) {
  return newcomerConsultationReminderResponseSchema.parse(await apiPut(reminderUrl(masterId)));
}

export async function cancelNewcomerConsultationReminder(masterId: string) {
  return newcomerConsultationReminderResponseSchema.parse(await apiDelete(reminderUrl(masterId)));
}

/**
 * Goes to a billing path and is addressed by the voice session, so an attempt id is not what
 * belongs here. Both the session id and the body are parsed before the request is sent.
 */
export async function continueNewcomerConsultation(
  sessionId: string,
  request: ContinueNewcomerConsultationRequest,
) {
  const params = newcomerConsultationContinuationParamsSchema.parse({ sessionId });
  const body = continueNewcomerConsultationRequestSchema.parse(request);
  const url = buildApiUrl(apiPath`/billing/voice/sessions/${params.sessionId}/continue`);
  return continueNewcomerConsultationResponseSchema.parse(await apiPost(url, body));
}
