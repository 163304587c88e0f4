import { z } from 'zod';

export const relayLoginSchema = z.object({
  sdkAppID: z.number(),
  userID: z.string(),
  userSig: z.string(),
  /** After a lost socket. It never takes the login from another window. */
  resume: z.boolean().optional(),
});

export const RELAY_LOGIN_EVENTS = 'relay.login';

/** After "sigExpired" and "kicked" the socket is nobody's. */
export const relayLoginEventSchema = z.enum(['sigWillExpire', 'sigExpired', 'kicked']);

export type RelayLogin = Omit<z.infer<typeof relayLoginSchema>, 'resume'>;
export type RelayLoginEvent = z.infer<typeof relayLoginEventSchema>;
