import {
  type InvitationHistoryRecord,
  invitationHistoryQuerySchema,
  invitationHistoryResponseSchema,
  invitationSummarySchema,
} from '@orlavo/shared-types/invitation';
import type { Context } from 'hono';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { everybody } from '../people/people';
import type { Person } from '../people/person';
import { refuseInvitation } from './invitations';

/** History rows are known by the first 24 digits of the person's id. */
const nodeIdOf = ({ id }: Person) => id.slice(0, 24);

export default function invitations({ api, store, signedIn }: Sandbox) {
  const invitedBy = ({ id }: Person) =>
    everybody(store)
      .filter((person) => person.invitedBy === id)
      .sort((one, other) => other.joinedAt.localeCompare(one.joinedAt));

  const rowOf = (person: Person): InvitationHistoryRecord => ({
    displayName: person.name,
    invitedAt: person.joinedAt,
    nodeId: nodeIdOf(person),
    hasChildren: invitedBy(person).length > 0,
  });

  function history(c: Context, person: Person) {
    const { cursor, limit } = readQuery(c, invitationHistoryQuerySchema);
    const from = Number(cursor ?? 0);
    const guests = invitedBy(person);
    return reply(c, invitationHistoryResponseSchema, {
      items: guests.slice(from, from + limit).map(rowOf),
      nextCursor: from + limit < guests.length ? String(from + limit) : null,
    });
  }

  api.put('/invitations/me', (c) => {
    const person = signedIn(c);
    if (!person.phoneNumber)
      throw refuseInvitation('INVITATION_PHONE_REQUIRED', 'Link a phone number first.');
    const guests = invitedBy(person);
    return reply(c, invitationSummarySchema, {
      inviteCode: person.inviteCode,
      invitedCount: guests.length,
      recentInvitations: guests.slice(0, 2).map(rowOf),
    });
  });

  api.get('/invitations/me/history', (c) => history(c, signedIn(c)));

  api.get('/invitations/me/history/:nodeId/children', (c) => {
    signedIn(c);
    const guest = everybody(store).find((person) => nodeIdOf(person) === c.req.param('nodeId').toLowerCase());
    if (!guest)
      throw refuseInvitation('INVITATION_HISTORY_NODE_NOT_FOUND', 'This part of the history is gone.');
    return history(c, guest);
  });
}
