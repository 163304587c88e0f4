/*
 * Fills in seat users from other records with the same id. Whatever gains nothing keeps its
 * identity, so comparisons by reference still see it as unchanged.
 */
import type { LiveSeat, SeatUser } from '../seats/seat-state';
import type { LiveUser } from '../session/live-user';

const isFilled = (text: string | undefined): text is string => Boolean(text?.trim());

function enrichUser(user: SeatUser, sources: readonly (Partial<LiveUser> | null | undefined)[]): SeatUser {
  const known = sources.filter((source) => source?.userID === user.userID);
  // Earlier sources go first, and within one the user name before the nickname. A name that merely
  // repeats the id is passed over.
  const name = known
    .flatMap((source) => [source?.userName, source?.nickname])
    .find((text) => isFilled(text) && text !== user.userID);
  const avatarURL = known.map((source) => source?.avatarURL).find(isFilled);
  // Finding nothing counts as no change, so a name or portrait already there is not erased.
  const isSame =
    (!name || (name === user.userName && name === user.nickname)) &&
    (!avatarURL || avatarURL === user.avatarURL);
  return isSame
    ? user
    : { ...user, ...(name && { userName: name, nickname: name }), ...(avatarURL && { avatarURL }) };
}

/** Names and portraits that the seats lack, from whoever knows them best. The same list when nothing is new. */
export function enrichSeats(
  seats: LiveSeat[],
  sources: readonly (Partial<LiveUser> | null | undefined)[],
): LiveSeat[] {
  const enriched = seats.map((seat) => {
    const userInfo = seat.userInfo?.userID ? enrichUser(seat.userInfo, sources) : seat.userInfo;
    return userInfo === seat.userInfo ? seat : { ...seat, userInfo };
  });
  return enriched.every((seat, index) => seat === seats[index]) ? seats : enriched;
}
