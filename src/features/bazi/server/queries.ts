/*
 * Wraps the chart requests in cached queries. The cache key is built from the profile id, the
 * birth time and the inputs particular to each request, with the language at the end. Where birth
 * data is lacking, a skip token takes the place of the fetch function and nothing is sent. Name
 * and gender stay outside the keys, so a separate hook compares them with what was last seen for
 * that id and invalidates the affected answers.
 */
import { keepPreviousData, skipToken, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { queryClient } from '@/core/query-client';
import type { RouteProfile } from '@/features/user-profile/public/route-pair';
import { onSignOut } from '@/store/sign-out-steps';
import {
  fetchBaziHepan,
  fetchBaziJingpan,
  fetchBaziJingsuan,
  fetchBaziPaipan,
  fetchGongjuLiurishi,
} from './requests';

type Subject = RouteProfile | null | undefined;

const STALE_MS = 300_000;

/**
 * Kept at module level so that a correction made while no chart is mounted is still noticed on the
 * next mount.
 */
const askedAs = new Map<string, string>();
onSignOut(() => askedAs.clear());

/** Name and gender are in no key, yet the answers depend on them. Goes after the queries, which then ask anew. */
export function useRefetchWhenCorrected(profile: Subject) {
  const id = profile?.id;
  const person = `${profile?.gender} ${profile?.name}`;
  useEffect(() => {
    if (!id) return;
    // An id seen for the first time is compared with itself and invalidates nothing. A change from
    // "female Ana" to "female Anna" does invalidate. React runs effects in call order, so queries
    // called earlier have by then taken up the corrected profile.
    if ((askedAs.get(id) ?? person) !== person)
      void queryClient.invalidateQueries({
        queryKey: ['bazi'],
        // The id may stand further back in the key, as the second person of a pair does, so the
        // whole key is searched.
        predicate: ({ queryKey }) => queryKey.includes(id),
      });
    askedAs.set(id, person);
  }, [id, person]);
}

/**
 * Coordinates are not demanded here, only a birth time and some place. hasAddress is stricter, for
 * requests that send the address as the city.
 */
const hasPlace = (profile: Subject): profile is RouteProfile =>
  Boolean(profile?.birthTime && profile.birthPlace);
export const hasAddress = (profile: Subject): profile is RouteProfile =>
  Boolean(profile?.birthTime && profile.birthPlace?.address);

const birthOf = (profile: Subject) => [profile?.id, profile?.birthTime];
const coordinatesOf = (profile: Subject) => [profile?.birthPlace?.latitude, profile?.birthPlace?.longitude];
/**
 * A missing part becomes null and keeps its position. A missing locale shares its entry with
 * 'zh-CN'.
 */
const keyed = (name: string, parts: unknown[], locale?: string) => ({
  queryKey: ['bazi', name, ...parts.map((part) => part ?? null), locale || 'zh-CN'],
  staleTime: STALE_MS,
});

export const useBaziJingsuan = (profile: Subject, locale?: string) =>
  useQuery({
    ...keyed('jingsuan', [...birthOf(profile), ...coordinatesOf(profile)], locale),
    queryFn: hasPlace(profile) ? () => fetchBaziJingsuan(profile, locale) : skipToken,
  });

export const useBaziPaipan = (profile: Subject, locale?: string) =>
  useQuery({
    ...keyed('paipan', [...birthOf(profile), ...coordinatesOf(profile)], locale),
    queryFn: hasPlace(profile) ? () => fetchBaziPaipan(profile, locale) : skipToken,
  });

export const useBaziJingpan = (profile: Subject, locale?: string) =>
  useQuery({
    ...keyed('jingpan', [...birthOf(profile), profile?.birthPlace?.address], locale),
    queryFn: hasAddress(profile) ? () => fetchBaziJingpan(profile, locale) : skipToken,
  });

/**
 * Year and month must both be set and non-zero. While another month loads, the previous answer
 * stays as placeholder data.
 */
export const useBaziLiurishi = (profile: Subject, year?: number, month?: number, locale?: string) =>
  useQuery({
    ...keyed('liurishi', [...birthOf(profile), profile?.birthPlace?.address, year, month], locale),
    queryFn:
      hasAddress(profile) && year && month
        ? () => fetchGongjuLiurishi(profile, year, month, locale)
        : skipToken,
    placeholderData: keepPreviousData,
  });

/**
 * The key follows the order of the pair, so swapping the two people is a different query. The
 * place is required but not keyed, since the request does not send it.
 */
export const useBaziHepan = ([first, second]: readonly Subject[], locale?: string) =>
  useQuery({
    ...keyed('hepan', [...birthOf(first), ...birthOf(second)], locale),
    queryFn: hasPlace(first) && hasPlace(second) ? () => fetchBaziHepan([first, second], locale) : skipToken,
  });
