/*
 * Holds the rules of a battle as pure functions: how long it runs, who stands where, who gave most
 * and who is ahead. Times and scores come in loosely typed or incomplete, so each rule has a
 * fallback in place of an error. Scores are read through `scoreOf`, which makes a missing or
 * negative one 0.
 */
import { getSecondsLeft } from '@/core/time/countdown';
import type { LiveSeat } from '../seats/seat-state';
import type { LiveUser } from '../session/live-user';
import type { BattleInfo } from './battle-state';

const USUAL_DURATION_SECONDS = 300;
/** Larger times count milliseconds, the others seconds. */
const MILLISECONDS_FROM = 10_000_000_000;

export type Scores = ReadonlyMap<string, number>;

/** Somebody who has given something in a battle. */
export interface BattleContributor {
  /** The host for whom it counts. */
  hostUserID: string;
  userID: string;
  score: number;
  nickname: string;
  avatarURL?: string;
}

/**
 * Numeric strings pass too. Null, NaN, infinity and 0 do not, so a zero time counts as not given.
 */
const isPositive = (value: unknown) => Number.isFinite(Number(value)) && Number(value) > 0;

function readTime(value: unknown): number | undefined {
  if (!isPositive(value)) return undefined;
  return Math.floor(Number(value) > MILLISECONDS_FROM ? Number(value) / 1000 : Number(value));
}

export function remainingBattleSeconds(
  battle: BattleInfo | null | undefined,
  now = Math.floor(Date.now() / 1000),
  fallbackDuration = USUAL_DURATION_SECONDS,
): number {
  if (!battle) return 0;
  // The config's duration wins over the battle's own, and the first positive one is taken.
  const duration = Number([battle.config?.duration, battle.duration].find(isPositive) ?? fallbackDuration);
  // A given end beats start plus duration. Started 60 seconds ago with a duration of 180, the
  // battle ends at now + 120; without any start it counts from now.
  const end = readTime(battle.endTime) ?? (readTime(battle.startTime) ?? now) + duration;
  return getSecondsLeft(end * 1000, now * 1000);
}

/**
 * Finite, so two missing values subtract to 0 where Infinity would give NaN.
 */
const LAST = Number.MAX_SAFE_INTEGER;

/** From left to right. Whoever has no seat is left out. */
export function orderBattleUsersBySeatPosition(
  users: readonly LiveUser[],
  seats: readonly LiveSeat[],
): LiveUser[] {
  const waiting = new Map(users.map((user) => [user.userID, user]));
  return seats
    .flatMap(({ userInfo, region, index }) => {
      const user = waiting.get(userInfo?.userID ?? '');
      if (!user) return [];
      // Each user is placed once, by the first seat in the list that holds them.
      waiting.delete(user.userID);
      return { user, x: region?.x ?? LAST, index: index ?? LAST };
    })
    .sort((a, b) => a.x - b.x || a.index - b.index)
    .map(({ user }) => user);
}

export const scoreOf = (scores: Scores, userID: string | undefined) =>
  Math.max(0, scores.get(userID ?? '') ?? 0);

/** The left side's part of the bar. Whoever is far behind is still to be seen. */
export function leftShare(left: number, right: number): number {
  // Without any score the division would be 0 / 0. At 1 to 99 the share of 0.01 is raised to 0.15.
  const share = left + right > 0 ? left / (left + right) : 0.5;
  return Math.min(0.85, Math.max(0.15, share));
}

/**
 * `ContributorSlot` has as many centres for each side.
 */
const SEATS_OF_A_SIDE = 3;

/** The most generous first. */
export const topContributors = (
  contributors: readonly BattleContributor[],
  hostUserID: string,
  hosts: readonly LiveUser[],
): BattleContributor[] =>
  contributors
    .filter(
      (giver) =>
        giver.hostUserID === hostUserID &&
        giver.userID &&
        giver.score > 0 &&
        !hosts.some(({ userID }) => userID === giver.userID),
    )
    .sort((a, b) => b.score - a.score)
    .slice(0, SEATS_OF_A_SIDE);

export function judge(scores: Scores, hosts: readonly LiveUser[], ownID: string | undefined) {
  const own = scoreOf(scores, ownID);
  const others = hosts.filter(({ userID }) => userID !== ownID).map(({ userID }) => scoreOf(scores, userID));
  // The 0 keeps `Math.max` from giving -Infinity when there is no other host. With 10 against 7
  // and 10, the best is 10 and the result a draw.
  const best = Math.max(0, ...others);
  return own === best ? 'draw' : own > best ? 'victory' : 'defeat';
}
