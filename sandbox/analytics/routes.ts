/*
 * Takes behaviour events at two addresses, checks their bodies against the shared schemas and
 * answers that they were accepted. Nothing is stored. The second address also calls signedIn
 * first.
 */
import {
  behaviorEventRequestSchema,
  behaviorEventResponseSchema,
  userBehaviorEventRequestSchema,
} from '@orlavo/shared-types/behavior';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';

export default function behaviour({ api, signedIn }: Sandbox) {
  api.post('/behavior-analytics/events', async (c) => {
    // The result is dropped, but the await matters: a body that fails to read ends the handler
    // before it can reply.
    await read(c, behaviorEventRequestSchema);
    return reply(c, behaviorEventResponseSchema, { accepted: true });
  });

  api.post('/behavior-analytics/user-events', async (c) => {
    signedIn(c);
    await read(c, userBehaviorEventRequestSchema);
    return reply(c, behaviorEventResponseSchema, { accepted: true });
  });
}
