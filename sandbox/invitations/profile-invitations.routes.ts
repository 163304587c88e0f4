/*
 * Gives a signed-in person a fresh invitation token, a link that carries it, and an expiry one
 * week ahead.
 */
import { randomBytes } from 'node:crypto';
import {
  createProfileInvitationRequestSchema,
  createProfileInvitationResponseSchema,
} from '@orlavo/shared-types/profile-invitation';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';

const WEEK_MS = 7 * 24 * 3_600_000;

export default function profileInvitations({ api, store, signedIn }: Sandbox) {
  api.post('/profile-invitations', async (c) => {
    signedIn(c);
    await read(c, createProfileInvitationRequestSchema);
    // 32 random bytes become 43 characters, none of which needs escaping in a path.
    const token = randomBytes(32).toString('base64url');
    return reply(c, createProfileInvitationResponseSchema, {
      token,
      shareUrl: `https://orlavo.example/profile-invitations/${token}`,
      expiresAt: store.clock.iso(WEEK_MS),
    });
  });
}
