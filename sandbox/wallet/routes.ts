/*
 * Answers the app's two billing requests: the wallet and general prices at start-up, and the check
 * before a consultation. Both ask `signedIn` for the person first, then read the body against its
 * schema, and reply through the schema of the response.
 */
import {
  appBootstrapRequestSchema,
  appBootstrapResponseSchema,
  billingEligibilityRequestSchema,
  billingEligibilityResponseSchema,
} from '@orlavo/shared-types/billing';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { knownMaster } from '../masters/masters';
import { eligibilityOf } from './eligibility';
import { walletOf } from './ledger';
import { PRICING } from './pricing';

export default function billing({ api, store, signedIn }: Sandbox) {
  api.post('/app/bootstrap', async (c) => {
    const person = signedIn(c);
    // The body is read for its check against the schema alone; its content doesn't affect the
    // answer.
    await read(c, appBootstrapRequestSchema);
    return reply(c, appBootstrapResponseSchema, {
      phase: 'PAID_PHASE',
      showRecharge: true,
      cashPayEnabled: true,
      walletSnapshot: walletOf(store, person),
      campaignGrantResult: { granted: false, grantType: null, grantedCoins: 0 },
      pricing: PRICING,
      announcements: [],
    });
  });

  api.post('/billing/check-eligibility', async (c) => {
    const person = signedIn(c);
    const { scene, masterId } = await read(c, billingEligibilityRequestSchema);
    // This uses up a refusal set for the next check, so a repeated request may be answered
    // differently.
    return reply(
      c,
      billingEligibilityResponseSchema,
      eligibilityOf(store, person, knownMaster(store, masterId), scene),
    );
  });
}
