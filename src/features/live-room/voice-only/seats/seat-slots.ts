import type { LiveSeat, SeatUser } from '@/features/live-kit/seats/seat-state';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { appI18n } from '@/i18n';

export interface SeatSlot extends Pick<LiveSeat, 'index' | 'isLocked'> {
  user: SeatUser | null;
}

/** The host's place in a voice room. */
const OWNER_SEAT = 0;

/** All seats of the room. The owner has theirs before the SDK tells so, unless they sit on another. */
export function layOutSeats(
  seatList: readonly LiveSeat[],
  count: number,
  owner?: SeatUser | null,
): SeatSlot[] {
  const isOwnerSeated = seatList.some(({ userInfo }) => userInfo?.userID === owner?.userID);
  return Array.from({ length: count }, (_, index) => {
    const seat = seatList.find((one) => one.index === index);
    const seated = seat?.userInfo?.userID ? seat.userInfo : null;
    const standsIn = index === OWNER_SEAT && owner?.userID && !isOwnerSeated ? owner : null;
    return { index, isLocked: seat?.isLocked ?? false, user: seated ?? standsIn };
  });
}

/** The native side gives it as a number or as a text. */
export const isMicrophoneOn = ({ microphoneStatus }: SeatUser): boolean =>
  ([1, 'ON', 'on'] as unknown[]).includes(microphoneStatus);

/** Who speaks loudest, also on a seat that isn't drawn. In silence, the first who sits there. */
export function findSpeaker(slots: readonly SeatSlot[], levels: ReadonlyMap<string, number> | null) {
  const levelOf = (user: SeatUser) => levels?.get(user.userID) ?? 0;
  return slots
    .flatMap(({ user }) => user ?? [])
    .reduce<SeatUser | null>(
      (loudest, user) => (loudest && levelOf(user) <= levelOf(loudest) ? loudest : user),
      null,
    );
}

/** For a sentence about them. The id that the SDK uses is nothing to read. */
export const nameOf = ({ nickname, userName }: LiveUser): string =>
  nickname || userName || appI18n.t('liveKit:common.unknown');
