/*
 * Decides what a tap on a seat leads to, without doing any of it: the caller learns whom it met,
 * whether a panel opens and whether the listener is told, or gets null for a tap without effect.
 * The first check that applies wins, so the page's claim comes before the separate rules for
 * viewers and hosts.
 */
import type { LiveSeat } from '../seats/seat-state';
import type { LiveUser } from '../session/live-user';

export type TappedUser = Partial<LiveUser> & { seatIndex?: number };

interface Stage {
  isLiving: boolean;
  isAnchor: boolean;
  seats: LiveSeat[];
  /** The signed-in user, also by the id that the page knows. */
  loginUser: Partial<LiveUser> | undefined;
  selfID: string | undefined;
  ownerID: string | undefined;
  hasGuests: boolean;
  hasOtherHosts: boolean;
  /** The page takes the taps itself. */
  isTakenByPage: boolean;
  hasPanel: boolean;
}

interface Outcome {
  user: TappedUser;
  opensPanel: boolean;
  isTold: boolean;
}

export const tappedUserOf = ({ index, userInfo }: LiveSeat): TappedUser => ({
  ...userInfo,
  seatIndex: index,
});

/**
 * Asked only for taps that the page takes. Viewers have a panel just for themselves; hosts for
 * anybody while there are guests, otherwise for themselves when alone or linked.
 */
function hasPanelFor(stage: Stage, userID: string | undefined) {
  const isSelf = userID !== undefined && userID === stage.selfID;
  if (!stage.isAnchor) return isSelf;
  return stage.hasGuests || (isSelf && (stage.seats.length === 1 || stage.hasOtherHosts));
}

/** What a tap on a seat means. For the page, `opensPanel` says whether it may open the kit's panel. */
export function routeTap(stage: Stage, seat: LiveSeat): Outcome | null {
  const { isLiving, isAnchor, hasPanel, loginUser, selfID, ownerID } = stage;
  const { userInfo } = seat;
  if (!isLiving || (!isAnchor && !userInfo)) return null;
  const user = tappedUserOf(seat);
  // One or the other: the listener hears of the tap only where no panel can open.
  const either = (whose: TappedUser): Outcome => ({ user: whose, opensPanel: hasPanel, isTold: !hasPanel });

  if (stage.isTakenByPage && userInfo?.userID)
    return { user, opensPanel: hasPanel && hasPanelFor(stage, userInfo.userID), isTold: true };
  if (!isAnchor) {
    const isSelf = userInfo?.userID === selfID;
    if (userInfo?.userID === ownerID && !isSelf) return null;
    return isSelf ? either(user) : { user, opensPanel: false, isTold: true };
  }
  // A host's tap on an empty seat stands for the host, and no seat index is added.
  if (!userInfo) return either({ ...loginUser });
  if (stage.seats.length === 1) return { user, opensPanel: hasPanel, isTold: true };
  const isOwnOfLinked = stage.hasOtherHosts && userInfo.userID === loginUser?.userID;
  return stage.hasGuests || isOwnOfLinked ? either(user) : null;
}
