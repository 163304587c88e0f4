/*
 * Prepares, observes, ends and looks up a room's PK through calls to the server. Preparing creates
 * the PK and gives its `pkSessionId`; observing and ending use that id, or ask the server for the
 * room's current PK when it is missing. The account is checked before and after each lookup, so an
 * answer that arrives after a change of account is not used.
 */
import type { LivePkSnapshot } from '@orlavo/shared-types/live-streaming';
import { newUuid } from '@/platform/ids';
import {
  createLivePkIntent,
  dispatchLivePk,
  endLivePk,
  getCurrentLivePk,
  getLivePkCandidates,
  observeLivePk,
} from '../../server/live-pk.service';
import type { LivePageBattle } from '../live-page-business';

const OVER: LivePkSnapshot['status'][] = [
  'settling',
  'completed',
  'cancelled',
  'expired',
  'aborted',
  'review_required',
];

/**
 * The code is both the message and the `code` property. Returning `never` lets the call stand
 * after `??` where a value is expected.
 */
const fail = (code: string): never => {
  throw Object.assign(new Error(code), { code });
};

/** A host's battles with other hosts, as the server knows them. */
export function createPageBattle(roomId: string, isCurrent: () => boolean): LivePageBattle {
  const assertCurrent = () => void (isCurrent() || fail('ACCOUNT_CHANGED'));

  async function getPk() {
    assertCurrent();
    const { pk } = await getCurrentLivePk(roomId);
    assertCurrent();
    return pk;
  }

  return {
    incomingInvitationOwner: 'app',

    async prepare({ peerUserIDs, durationSeconds, isRequestCurrent }) {
      const guard = {
        assertCurrent() {
          assertCurrent();
          // Only an explicit false expires the request; without the callback it counts as current.
          if (isRequestCurrent?.() === false) fail('PK_REQUEST_EXPIRED');
        },
      };
      guard.assertCurrent();
      const { items } = await getLivePkCandidates(roomId);
      guard.assertCurrent();
      // Peers ['b', 'b', 'c'] give two rooms. One peer who is not among the candidates fails the
      // whole request before anything is created.
      const participantRoomIds = [...new Set(peerUserIDs)].map(
        (peer) =>
          items.find(({ providerUserId }) => providerUserId === peer)?.roomId ?? fail('PK_NOT_ELIGIBLE'),
      );
      const intent = { idempotencyKey: newUuid(), participantRoomIds, durationSeconds };
      const { pkSessionId } = await createLivePkIntent(roomId, intent);
      guard.assertCurrent();
      await dispatchLivePk(pkSessionId, guard);
      guard.assertCurrent();
      return { pkSessionId };
    },

    async observe({ battleID, pkSessionId }) {
      assertCurrent();
      await observeLivePk(pkSessionId ?? (await getPk())?.pkSessionId ?? fail('PK_NOT_FOUND'), battleID);
    },

    async end({ battleID, pkSessionId }) {
      assertCurrent();
      // Unlike observing, ending without a PK is no failure.
      const id = pkSessionId ?? (await getPk())?.pkSessionId;
      if (id) await endLivePk(id, battleID);
    },

    async unfinished() {
      const pk = await getPk();
      return pk?.battleId && !OVER.includes(pk.status)
        ? { pkSessionId: pk.pkSessionId, battleId: pk.battleId }
        : null;
    },
  };
}
