/*
 * Registers the relay operations by which a connection joins a channel, publishes, signals,
 * reports its level and leaves. Joining first settles who the person is, by login, token or
 * signature, and enterChannel then checks the admission. The later operations look up the
 * membership by connection. At the end, listeners take members out when a connection closes, a
 * login ends or access is withdrawn.
 */
import {
  callJoinSchema,
  channelJoinSchema,
  channelLeaveSchema,
  channelLevelSchema,
  channelPublishSchema,
  channelSignalSchema,
  RELAY_CODE,
} from '@orlavo/shared-types/relay';
import { accessEnded } from '../auth/sessions';
import type { Sandbox } from '../domain';
import { interactionState } from '../safety/blocks';
import { admittedTo, enterChannel, removeMember, reportLevel } from './channels';
import { type Connection, connectionClosed } from './connections';
import { passSignal, relink } from './links';
import { loggedOut } from './logins';
import { members, membershipsOf, membersOf } from './members';
import { openOperation } from './operations';
import { forbidden, RelayRefusal } from './refusal';
import { personWithRtcToken, revokeRtcTokens } from './rtc-tokens';
import { checkUserSig } from './signatures';

export default function channelRoutes({ store }: Sandbox) {
  // Matched by connection and not by person, so a window that lost its place to another can't act
  // through the new membership.
  const find = (connection: Connection, channel: string) =>
    membersOf(store, channel).find((member) => member.connection === connection);
  function memberOn(connection: Connection, channel: string) {
    const member = find(connection, channel);
    if (!member) throw forbidden('Not in this channel');
    return member;
  }

  openOperation(store, 'channel.join', channelJoinSchema, (connection, { channel, token, resume }) => {
    // Remembered in the membership, because a logout ends only what was joined by login.
    const byLogin = token === undefined;
    // With a token, the person comes from the token, whoever is logged in on this connection.
    const person = byLogin ? connection.person : personWithRtcToken(store, channel, token);
    if (!person) throw new RelayRefusal(RELAY_CODE.notLoggedIn, 'Log in first');
    enterChannel(store, { channel, person, connection, byLogin, resume });
  });

  openOperation(store, 'communication.join', callJoinSchema, (connection, { roomId, resume, ...proof }) => {
    const { person } = checkUserSig(store, proof);
    // Looks at everybody admitted, including those who haven't joined yet, so a block stops the
    // call whoever enters first.
    if (admittedTo(store, roomId).some((otherId) => interactionState(store, person.id, otherId) !== 'none')) {
      throw forbidden('One of you has blocked the other');
    }
    enterChannel(store, { channel: roomId, person, connection, byLogin: false, resume });
  });

  openOperation(store, 'channel.leave', channelLeaveSchema, (connection, { channel }) => {
    // Leaving a channel one isn't in passes silently, so a repeated leave does no harm.
    const member = find(connection, channel);
    if (member) removeMember(store, member, 'left');
  });

  // The wish is kept, and counts as far and as long as the admission allows it.
  openOperation(store, 'channel.publish', channelPublishSchema, (connection, { channel, ...wanted }) => {
    // Replaces the whole earlier wish. It must follow the join, as enterChannel starts a member
    // with NOTHING, even on a resume.
    memberOn(connection, channel).wanted = wanted;
    relink(store);
  });

  openOperation(store, 'channel.signal', channelSignalSchema, (connection, { channel, link, signal }) =>
    passSignal(store, memberOn(connection, channel), link, signal),
  );

  openOperation(store, 'channel.level', channelLevelSchema, (connection, { channel, level }) =>
    reportLevel(store, memberOn(connection, channel), level),
  );

  connectionClosed.on(store, (connection) => {
    // A Set may lose the current entry during the loop. "lost" sends no expelled event, as the
    // connection is gone.
    for (const member of store.get(members))
      if (member.connection === connection) removeMember(store, member, 'lost');
  });
  loggedOut.on(store, ({ person, reason }) => {
    // After any other reason the memberships stay.
    if (reason !== 'logout' && reason !== 'kicked') return;
    for (const member of membershipsOf(store, person.id)) {
      // Those who came with a token or a signature remain, since their proof doesn't rest on the
      // login.
      if (member.byLogin) removeMember(store, member, reason === 'logout' ? 'removed' : 'kicked');
    }
  });
  accessEnded.on(store, (person) => {
    revokeRtcTokens(store, person);
    // Unlike a logout, this also puts out those who joined by token or signature.
    for (const member of membershipsOf(store, person.id)) removeMember(store, member, 'kicked');
  });
}
