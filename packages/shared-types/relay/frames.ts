import { z } from 'zod';

export const RELAY_PATH = '/relay/ws';

/** Why a call failed. An operation may also refuse with a number of its own. */
export const RELAY_CODE = {
  ok: 0,
  /** This build has no relay. */
  unavailable: 9001,
  /** The socket is down, or went down before the answer: the call may have been carried out. */
  disconnected: 9002,
  noAnswer: 9003,
  invalid: 9004,
  unknownOperation: 9005,
  internal: 9006,
  notLoggedIn: 9010,
  sigInvalid: 9011,
  sigExpired: 9012,
  kicked: 9013,
  forbidden: 9020,
  notFound: 9021,
  deviceDenied: 9030,
  deviceUnavailable: 9031,
} as const;

export const relayCallSchema = z.object({
  id: z.number().int(),
  call: z.string().min(1).max(100),
  params: z.unknown().optional(),
});

const answerSchema = z.object({ code: z.number().int(), message: z.string(), data: z.unknown().optional() });

/** A plain channel, or one field of a store's state. */
const pushKeySchema = z.union([
  z.string(),
  z.object({ store: z.string(), name: z.string(), roomID: z.string().nullish() }),
]);

export const relayServerFrameSchema = z.union([
  answerSchema.extend({ id: z.number() }),
  z.object({ push: pushKeySchema, value: z.unknown().optional() }),
]);

export type RelayAnswer = z.infer<typeof answerSchema>;
export type RelayPushKey = z.infer<typeof pushKeySchema>;
export type RelayServerFrame = z.infer<typeof relayServerFrameSchema>;

/** The first frame on every socket that is let in. */
export const RELAY_READY = 'relay.ready';
