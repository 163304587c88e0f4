/*
 * Wraps the service calls as commands for one user and keeps the query cache in step with their
 * answers. Each command passes through shared, which holds one running promise per key and reports
 * the start and end of the request. Commands that change the attempt go through changeAttempt as
 * well, which stores the answer and then has the cached queries fetched afresh.
 */
import type {
  CancelNewcomerConsultationAttemptRequest,
  ContinueNewcomerConsultationRequest,
  GetCurrentNewcomerConsultationAttemptResponse,
  RefreshNewcomerConsultationReplacementRequest,
  ReplaceNewcomerConsultationAttemptRequest,
  StartNewcomerConsultationAttemptRequest,
} from '@orlavo/shared-types/newcomer-consultation';
import type { QueryClient } from '@tanstack/react-query';
import { getUserId } from '@/store/auth.store';
import { newcomerConsultationQueryKeys as keys } from './keys';
import {
  cancelNewcomerConsultationAttempt,
  cancelNewcomerConsultationReminder,
  continueNewcomerConsultation,
  refreshNewcomerConsultationReplacement,
  replaceNewcomerConsultationAttempt,
  startNewcomerConsultationAttempt,
  upsertNewcomerConsultationReminder,
} from './newcomer-consultation.service';

/** The commands of one holder. The same command, asked for while it runs, shares its request. */
export function createNewcomerCommands(
  client: QueryClient,
  userId: string | null | undefined,
  onRunningChange: (change: 1 | -1) => void,
) {
  const inFlight = new Map<string, Promise<unknown>>();

  // Callers who join get the same answer or the same failure, and the running count moves once per
  // request, not per caller. The cast relies on each key prefix belonging to one command, so a new
  // command needs its own prefix.
  function shared<Answer>(key: string, send: () => Promise<Answer>): Promise<Answer> {
    const running = inFlight.get(key);
    if (running) return running as Promise<Answer>;
    onRunningChange(1);
    // The cleanup also runs after a failure, so a retry sends a new request. It runs later than
    // the set below, even for a quick answer. send must return a promise and not throw directly,
    // or the count would stay raised.
    const request = send().finally(() => {
      inFlight.delete(key);
      onRunningChange(-1);
    });
    inFlight.set(key, request);
    return request;
  }

  function refreshBoth() {
    void client.invalidateQueries({ queryKey: keys.attempt(userId) });
    void client.invalidateQueries({ queryKey: keys.me(userId) });
  }

  function keep(key: readonly unknown[], value: unknown) {
    // The signed-in user can change while a request is under way; a late answer is then not
    // written to the cache.
    if (getUserId() === userId) client.setQueryData(key, value);
  }

  const changeAttempt = <Answer extends GetCurrentNewcomerConsultationAttemptResponse>(
    key: string,
    send: () => Promise<Answer>,
  ) =>
    shared(key, async () => {
      try {
        const answer = await send();
        keep(keys.attempt(userId), { attempt: answer.attempt, serverNow: answer.serverNow });
        return answer;
      } finally {
        // Runs after a failure too, since the server may have carried out a command whose answer
        // was lost.
        refreshBoth();
      }
    });

  return {
    start: (request: StartNewcomerConsultationAttemptRequest) =>
      changeAttempt(`start:${request.commandId}`, () => startNewcomerConsultationAttempt(request)),
    // The flag is part of the key, so a cancel that asks for a replacement does not join one that
    // does not.
    cancelAttempt: (attemptId: string, request?: CancelNewcomerConsultationAttemptRequest) =>
      changeAttempt(`cancel:${attemptId}:${request?.recommendReplacement ?? false}`, async () => {
        const answer = await cancelNewcomerConsultationAttempt(attemptId, request);
        keep(keys.me(userId), { benefit: answer.benefit, serverNow: answer.serverNow });
        return answer;
      }),
    replace: (attemptId: string, request: ReplaceNewcomerConsultationAttemptRequest) =>
      changeAttempt(`replace:${attemptId}:${request.commandId}`, () =>
        replaceNewcomerConsultationAttempt(attemptId, request),
      ),
    refreshReplacement: (attemptId: string, request: RefreshNewcomerConsultationReplacementRequest) =>
      changeAttempt(`refresh-replacement:${attemptId}:${request.commandId}`, () =>
        refreshNewcomerConsultationReplacement(attemptId, request),
      ),
    upsertReminder: (masterId: string) =>
      shared(`reminder-upsert:${masterId}`, () => upsertNewcomerConsultationReminder(masterId)),
    cancelReminder: (masterId: string) =>
      shared(`reminder-cancel:${masterId}`, () => cancelNewcomerConsultationReminder(masterId)),
    // Writes nothing from the answer to the cache; it only marks both queries stale, whether the
    // call succeeds or fails.
    continuePaid: (sessionId: string, request: ContinueNewcomerConsultationRequest) =>
      shared(`continue:${sessionId}:${request.commandId}`, () =>
        continueNewcomerConsultation(sessionId, request).finally(refreshBoth),
      ),
  };
}
