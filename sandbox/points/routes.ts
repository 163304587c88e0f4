/*
 * Connects the points center to HTTP: each handler finds out who is signed in, lets the points
 * module do the work and sends the result through a response schema. The rules and refusals stay
 * in that module.
 */
import {
  pointsCenterActivateTaskResponseSchema,
  pointsCenterCheckInResponseSchema,
  pointsCenterClaimTaskResponseSchema,
  pointsCenterCompleteTaskRequestSchema,
  pointsCenterCompleteTaskResponseSchema,
  pointsCenterResponseSchema,
} from '@orlavo/shared-types/points-center';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { activateTask, checkIn, claimTask, countVisit, pointsCenterOf, SOURCE_OF } from './points';

export default function pointsRoutes({ api, store, signedIn }: Sandbox) {
  api.get('/points-center', (c) => reply(c, pointsCenterResponseSchema, pointsCenterOf(store, signedIn(c))));

  api.post('/points-center/check-in', (c) => {
    const person = signedIn(c);
    // Must run before the center is read, or the answer would show the balance and streak from
    // before the check-in.
    const rewardBeans = checkIn(store, person);
    const { signIn, ...center } = pointsCenterOf(store, person);
    return reply(c, pointsCenterCheckInResponseSchema, {
      ...center,
      rewardBeans,
      signIn: { ...signIn, hasCheckedInToday: true },
    });
  });

  api.post('/points-center/tasks/:id/activate', (c) =>
    reply(c, pointsCenterActivateTaskResponseSchema, activateTask(store, signedIn(c), c.req.param('id'))),
  );

  api.post('/points-center/tasks/:id/complete', async (c) => {
    const person = signedIn(c);
    const visit = await read(c, pointsCenterCompleteTaskRequestSchema);
    // Echoes the visit of this request, even when an earlier one has already been recorded for the
    // task.
    return reply(c, pointsCenterCompleteTaskResponseSchema, {
      ...countVisit(store, person, c.req.param('id'), visit),
      completionSourceId: visit.sourceId,
      completionSourceType: visit.sourceType,
    });
  });

  api.post('/points-center/tasks/:id/claim', (c) => {
    const task = claimTask(store, signedIn(c), c.req.param('id'));
    // Here the source is the one stored with the first visit, and its type follows from the task,
    // since a claim sends neither.
    return reply(c, pointsCenterClaimTaskResponseSchema, {
      ...task,
      completionSourceId: task.source ?? '',
      completionSourceType: SOURCE_OF[task.targetDomain],
    });
  });
}
