/*
 * Shows people whom they have invited: a summary with the newest two, and a paged history that can
 * be followed down to the guests of their guests. The tree isn't stored as such; it follows from
 * the `invitedBy` of each person, searched anew for each request. Older invitations without a node
 * are mixed into the rows, but can't be opened further.
 */
import {
  type InvitationHistoryRecord,
  invitationHistoryQuerySchema,
  invitationHistoryResponseSchema,
  invitationSummarySchema,
} from '@orlavo/shared-types/invitation';
import type { Context } from 'hono';
import { readQuery, reply } from '../contract';
import type { Sandbox } from '../domain';
import { everybody, personById } from '../people/people';
import type { Person } from '../people/person';
import { refuseInvitation } from './invitations';
import { LEGACY_INVITATIONS } from './seed';

/** History rows are known by the first 24 digits of the person's id. */
const nodeIdOf = ({ id }: Person) => id.slice(0, 24);

export default function invitations({ api, store, signedIn }: Sandbox) {
  const invitedBy = ({ id }: Person) => everybody(store).filter((person) => person.invitedBy === id);

  const rowOf = (person: Person): InvitationHistoryRecord => ({
    displayName: person.name,
    invitedAt: person.joinedAt,
    nodeId: nodeIdOf(person),
    hasChildren: invitedBy(person).length > 0,
  });

  // Newest first. The dates are compared as text, which works as long as all have the same ISO
  // form.
  const rowsOf = (person: Person) =>
    [...invitedBy(person).map(rowOf), ...(LEGACY_INVITATIONS[person.id] ?? [])].sort((one, other) =>
      other.invitedAt.localeCompare(one.invitedAt),
    );

  // Climbs from inviter to inviter until it meets the ancestor or somebody without one. Nobody
  // descends from themselves, so the asker's own node doesn't count.
  function descendsFrom({ invitedBy }: Person, ancestor: Person): boolean {
    const inviter = invitedBy ? personById(store, invitedBy) : undefined;
    return inviter !== undefined && (inviter === ancestor || descendsFrom(inviter, ancestor));
  }

  function history(c: Context, person: Person) {
    const { cursor, limit } = readQuery(c, invitationHistoryQuerySchema);
    // The cursor is an offset written as text. With 25 guests and a limit of 10, the pages start
    // at 0, 10 and 20, and the last gives null.
    const from = Number(cursor ?? 0);
    const guests = rowsOf(person);
    return reply(c, invitationHistoryResponseSchema, {
      items: guests.slice(from, from + limit),
      nextCursor: from + limit < guests.length ? String(from + limit) : null,
    });
  }

  api.put('/invitations/me', (c) => {
    const person = signedIn(c);
    if (!person.phoneNumber)
      throw refuseInvitation('INVITATION_PHONE_REQUIRED', 'Link a phone number first.');
    // Includes the older invitations, so the count agrees with the length of the history.
    const guests = rowsOf(person);
    return reply(c, invitationSummarySchema, {
      inviteCode: person.inviteCode,
      invitedCount: guests.length,
      recentInvitations: guests.slice(0, 2),
    });
  });

  api.get('/invitations/me/history', (c) => history(c, signedIn(c)));

  api.get('/invitations/me/history/:nodeId/children', (c) => {
    const asker = signedIn(c);
    const guest = everybody(store).find((person) => nodeIdOf(person) === c.req.param('nodeId').toLowerCase());
    // An unknown node and one outside the asker's tree get the same answer, which doesn't tell
    // whether such a person exists.
    if (!guest || !descendsFrom(guest, asker))
      throw refuseInvitation('INVITATION_HISTORY_NODE_NOT_FOUND', 'This part of the history is gone.');
    return history(c, guest);
  });
}
