import type { LivePkRoomResponse } from '@orlavo/shared-types/live-streaming';

interface Request {
  /** In which order the requests began. */
  turn: number;
  /** The battle that it was about, where it was about one. */
  pkSessionId?: string;
}

/**
 * Answers about a room's battle arrive in any order. Of one battle the highest revision stays; between two, an
 * answer counts unless a later request has been answered already.
 */
export function createSnapshotOrder() {
  const requests = new WeakMap<LivePkRoomResponse, Request>();
  let turns = 0;
  let latestTaken = 0;

  const begin = (pkSessionId?: string): Request => ({ turn: ++turns, pkSessionId });

  function choose(held: LivePkRoomResponse | undefined, next: LivePkRoomResponse): LivePkRoomResponse {
    if (held === next) return next;
    const { turn, pkSessionId } = requests.get(next) ?? begin();
    const isSame = held?.pk && held.pk.pkSessionId === next.pk?.pkSessionId;
    if (pkSessionId && !(isSame && next.pk?.pkSessionId === pkSessionId)) return held ?? { pk: null };
    if (isSame) {
      const [known, told] = [held.pk?.revision ?? 0, next.pk?.revision ?? 0];
      if (told < known) return held;
      latestTaken = Math.max(latestTaken, turn);
      return told === known ? held : next;
    }
    if (held && turn < latestTaken) return held;
    latestTaken = turn;
    return held && !held.pk && !next.pk ? held : next;
  }

  return {
    begin,
    choose,
    /** Says which request this answers. */
    tag(answer: LivePkRoomResponse, request: Request) {
      requests.set(answer, request);
      return answer;
    },
  };
}
