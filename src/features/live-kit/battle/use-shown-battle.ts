import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { systemClock } from '@/core/time/clock';
import { getServerTime, toDeviceClock } from '@/core/time/server-time';
import type { LiveSeat } from '../seats/seat-state';
import type { LiveUser } from '../session/live-user';
import { orderBattleUsersBySeatPosition, remainingBattleSeconds, type Scores } from './battle';
import { type BattleInfo, useBattleState } from './battle-state';

const RESULT_MS = 5000;

interface ShownBattle {
  battleID: string;
  /** The left one first. */
  hosts: LiveUser[];
  scores: Scores;
}

const NO_SCORES: Scores = new Map();

/** When it ends, by the device's clock. */
function useEnd(battle: BattleInfo | null): number | null {
  const { battleID, startTime, endTime, duration, config } = battle ?? {};
  // biome-ignore lint/correctness/useExhaustiveDependencies: a battle without times begins when it is first seen
  return useMemo(() => {
    if (!battle || !battleID) return null;
    const now = Math.floor(getServerTime() / 1000);
    return toDeviceClock((now + remainingBattleSeconds(battle, now)) * 1000);
  }, [battleID, startTime, endTime, duration, config?.duration]);
}

/** The battle that runs, or for a while the result of the last one. */
export function useShownBattle(liveID: string, seats: readonly LiveSeat[]) {
  const { currentBattleInfo, battleUsers, battleScore } = useBattleState(liveID);
  const battleID = currentBattleInfo?.battleID || null;
  const hosts = useMemo(
    () => (battleUsers.length === 2 ? orderBattleUsersBySeatPosition(battleUsers, seats) : []),
    [battleUsers, seats],
  );
  const latest = useRef<ShownBattle | null>(null);
  const [result, setResult] = useState<ShownBattle | null>(null);

  const running = useMemo(() => {
    if (!battleID || hosts.length !== 2) return null;
    // Near the end, the scores may be taken away before the battle is.
    const known = latest.current?.battleID === battleID ? latest.current.scores : NO_SCORES;
    return { battleID, hosts, scores: battleScore?.size ? battleScore : known };
  }, [battleID, hosts, battleScore]);

  useEffect(() => {
    if (running) latest.current = running;
  }, [running]);

  // Before the next frame, which would show neither.
  useLayoutEffect(() => {
    if (battleID || !latest.current) return;
    setResult(latest.current);
    latest.current = null;
  }, [battleID]);

  useEffect(() => {
    if (result) return systemClock.at(systemClock.now() + RESULT_MS, () => setResult(null));
  }, [result]);

  return { battleID, shown: running ?? result, endsAt: useEnd(currentBattleInfo) };
}
