/*
 * Takes a request for the parameters screen through a route param and back. It leaves as
 * percent-encoded JSON and returns through a schema picked by its mode, so the reader gets either
 * a request of the right shape or undefined. Required values fail the whole request, while
 * optional ones are merely dropped.
 */
import { z } from 'zod';
import { jsonParam } from '@/core/route-params';
import type { ChartPair, ChartProfile } from '../chart-data/models';
import type { PairSide } from '../chart-data/parameter-models';
import type { PairMode, TimedMode } from '../modes';

/** All that the parameters screen needs to fetch its chart, so that it also works after a reload. */
export type ZodiacParametersRequest = { title: string } & (
  | { mode: 'natal'; profile: ChartProfile }
  | { mode: PairMode; selectedProfiles: ChartPair; activePairSide?: PairSide }
  | { mode: TimedMode; profile: ChartProfile; targetDate: string }
);

const present = z.string().min(1);
const trimmed = z.string().trim().min(1);
/**
 * Turns a bad optional value into undefined instead of failing what contains it: a latitude of
 * '4.6' is lost, but the profile stays usable.
 */
const ifUsable = <Schema extends z.ZodType>(schema: Schema) => schema.optional().catch(undefined);

/**
 * Parsing strips keys that are not listed here, so a new profile field must be added to survive
 * the route. Gender passes with any truthy value.
 */
const profile = z.object({
  id: present,
  name: present,
  gender: z.custom<ChartProfile['gender']>(Boolean),
  birthTime: present,
  localizedName: ifUsable(z.string()),
  birthPlace: z.object({
    address: trimmed,
    localizedAddress: ifUsable(trimmed),
    latitude: ifUsable(z.number()),
    longitude: ifUsable(z.number()),
    timezone: ifUsable(trimmed),
  }),
});

const requestSchema = z.discriminatedUnion('mode', [
  z.object({ mode: z.literal('natal'), title: trimmed, profile }),
  z.object({
    mode: z.enum(['synastry', 'composite']),
    title: trimmed,
    selectedProfiles: z.tuple([profile, profile]),
    activePairSide: ifUsable(z.enum(['a', 'b'])),
  }),
  z.object({
    mode: z.enum(['transit', 'progressed', 'solar-arc', 'solar-return', 'lunar-return']),
    title: trimmed,
    profile,
    targetDate: trimmed,
  }),
]);

/** What the route carries of a birth profile, or nothing if no chart can be made of it. */
export const toZodiacParametersRouteProfile = (value: unknown): ChartProfile | undefined =>
  profile.safeParse(value).data;

export const serializeZodiacParametersRequest = (request: ZodiacParametersRequest): string =>
  encodeURIComponent(JSON.stringify(request));

export const parseZodiacParametersRequest = (
  value: string | string[] | undefined,
): ZodiacParametersRequest | undefined => requestSchema.safeParse(jsonParam(value)).data;

/**
 * An unreadable text makes a Date whose time is NaN and throws nothing, hence the check.
 */
export function parseZodiacParametersTargetDate(text: string): Date | undefined {
  const date = new Date(text);
  return Number.isNaN(date.getTime()) ? undefined : date;
}
