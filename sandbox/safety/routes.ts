/*
 * Blocks, unblocks and reports on behalf of the signed-in person. Blocks are kept between account
 * ids, so routes that get a master's id first turn it into the master's `userId`. Reports are read
 * and answered with a new id, but not stored.
 */
import {
  blockMasterResponseSchema,
  reportAiResponseRequestSchema,
  reportAiResponseResponseSchema,
  reportAndBlockUserRequestSchema,
  reportAndBlockUserResponseSchema,
  reportMasterRequestSchema,
  reportMasterResponseSchema,
  unblockMasterResponseSchema,
} from '@orlavo/shared-types/safety';
import type { Context } from 'hono';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { knownMaster } from '../masters/masters';
import { newId } from '../people/people';
import { block, blocks, interactionState } from './blocks';

export default function safety({ api, store, signedIn }: Sandbox) {
  const masterIn = (c: Context) => knownMaster(store, c.req.param('id') ?? '');

  // Unblocking somebody who was not blocked changes nothing and succeeds. The state can still be
  // `blocked_by_master`, because the other's block stays.
  function unblock(c: Context, otherId: string) {
    const { id } = signedIn(c);
    store.get(blocks).get(id)?.delete(otherId);
    const state = interactionState(store, id, otherId);
    return reply(c, unblockMasterResponseSchema, { blocked: false, interactionState: state });
  }

  api.post('/safety/masters/:id/block', (c) => {
    const { id } = signedIn(c);
    const { userId } = masterIn(c);
    block(store, id, userId);
    const state = interactionState(store, id, userId);
    return reply(c, blockMasterResponseSchema, { blocked: true, interactionState: state });
  });

  // Here `:id` is a master's and has to be looked up; in the next route it already is an
  // account's.
  api.post('/safety/masters/:id/unblock', (c) => unblock(c, masterIn(c).userId));
  api.post('/safety/users/:id/unblock', (c) => unblock(c, c.req.param('id')));

  api.post('/safety/users/:id/report-and-block', async (c) => {
    const { id } = signedIn(c);
    // Read before the block, so that a body which `read` refuses leaves nobody blocked.
    await read(c, reportAndBlockUserRequestSchema);
    block(store, id, c.req.param('id'));
    return reply(c, reportAndBlockUserResponseSchema, { reportId: newId(), blocked: true });
  });

  api.post('/safety/reports/masters/:id', async (c) => {
    const { id } = signedIn(c);
    await read(c, reportMasterRequestSchema);
    // A report alone blocks nobody: the answer tells how the two already stood.
    const state = interactionState(store, id, masterIn(c).userId);
    return reply(c, reportMasterResponseSchema, {
      reportId: newId(),
      blocked: state === 'blocked_by_me' || state === 'mutual_block',
      interactionState: state,
    });
  });

  api.post('/safety/reports/ai-responses', async (c) => {
    signedIn(c);
    await read(c, reportAiResponseRequestSchema);
    return reply(c, reportAiResponseResponseSchema, { reportId: newId() });
  });
}
