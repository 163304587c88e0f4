import type { InvitationRecord } from '@orlavo/shared-types/invitation';
import { LIN } from '../people/seed';

const LINS_FIRST_GUESTS =
  `Siew Ping, Hafiz, Wei Jie, Kanya, Thu Trang, Bopha, Dewi, Jun Hao, Aina, Niran, Quốc Bảo, Rizky,
  Xin Yi, Farah, Chanthou, Malee, Zhi Hao, Intan, Hoài An, Kavitha, Amir`.split(/,\s+/);

/** Invitations from before the server kept a tree: a name and a date, and no node. The newest first. */
export const LEGACY_INVITATIONS: Record<string, InvitationRecord[]> = {
  [LIN.id]: LINS_FIRST_GUESTS.map((displayName, index) => ({
    displayName,
    invitedAt: new Date(Date.parse('2026-01-27T11:20:00Z') - index * 1409 * 60_000).toISOString(),
  })),
};
