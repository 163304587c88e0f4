/*
 * Handles Apple purchases for the signed-in person: creating an intent, confirming it, noting its
 * outcome, rechecking it, recovering lost ones, and the consent to share consumption. The routes
 * look up intents only among the person's own, and leave the decision about coins to
 * confirmIntent. A recharge that was left waiting is found again through the intentId in its
 * reconciliation, which is how recheck can settle it.
 */
import {
  type AppleIapConsumptionConsentResponse,
  appleIapConfirmResponseSchema,
  appleIapConsumptionConsentRequestSchema,
  appleIapConsumptionConsentResponseSchema,
  appleIapIntentResponseSchema,
  appleIapRecheckResponseSchema,
  confirmAppleIapIntentRequestSchema,
  createAppleIapIntentRequestSchema,
  recoverAppleIapRequestSchema,
  recoverAppleIapResponseSchema,
  updateAppleIapIntentOutcomeRequestSchema,
} from '@orlavo/shared-types/payment';
import type { Context } from 'hono';
import { read, reply } from '../contract';
import type { Sandbox } from '../domain';
import { Refusal } from '../refusal';
import { shelf } from '../store';
import { confirmIntent, intents, issueIntent } from './apple-intents';
import { coinProduct } from './catalog';
import { grantRecharge, recharges } from './recharges';

const consents = shelf(() => new Map<string, AppleIapConsumptionConsentResponse>());

export default function appleRoutes({ api, store, clock, signedIn }: Sandbox) {
  function intentsOf(c: Context) {
    const { id } = signedIn(c);
    return store.get(intents).filter(({ personId }) => personId === id);
  }

  function namedIntent(c: Context) {
    // Searches the person's own intents, so somebody else's id gives the same 404 as an unknown
    // one.
    const intent = intentsOf(c).find(({ answer }) => answer.intentId === c.req.param('id'));
    if (!intent) throw new Refusal(404, 'APPLE_IAP_INTENT_NOT_FOUND');
    return intent;
  }

  api.post('/payments/apple-iap/intents', async (c) => {
    const { id } = signedIn(c);
    const { clientRequestId, productKey } = await read(c, createAppleIapIntentRequestSchema);
    const product = coinProduct('apple', productKey);
    if (!product) throw new Refusal(400, 'APPLE_IAP_PRODUCT_INVALID');
    // The same clientRequestId gets the intent it got before, so a repeated request creates no
    // second one.
    const earlier = intentsOf(c).find(({ answer }) => answer.clientRequestId === clientRequestId);
    // Compares the objects themselves. This works because coinProduct hands out entries of one
    // list that is built once, whichever of its two names is used.
    if (earlier && earlier.product !== product) throw new Refusal(409, 'APPLE_IAP_INTENT_CONFLICT');
    return reply(
      c,
      appleIapIntentResponseSchema,
      (earlier ?? issueIntent(store, id, product, clientRequestId)).answer,
    );
  });

  api.post('/payments/apple-iap/intents/:id/confirm', async (c) => {
    const intent = namedIntent(c);
    const { credential } = await read(c, confirmAppleIapIntentRequestSchema);
    return reply(c, appleIapConfirmResponseSchema, confirmIntent(store, intent, credential));
  });

  api.post('/payments/apple-iap/intents/:id/outcome', async (c) => {
    const { answer } = namedIntent(c);
    // The request is read before anything is assigned, so one that fails to be read changes
    // nothing. The time comes last and overrides any updatedAt before it.
    Object.assign(answer, await read(c, updateAppleIapIntentOutcomeRequestSchema), {
      updatedAt: clock.iso(),
    });
    return reply(c, appleIapIntentResponseSchema, answer);
  });

  // One that nobody has looked at is taken up, and one that is being looked at is settled.
  api.post('/payments/apple-iap/intents/:id/recheck', (c) => {
    const { intentId } = namedIntent(c).answer;
    const recharge = store.get(recharges).find((one) => one.reconciliation?.intentId === intentId);
    const answer = (status: 'queued' | 'manual_review' | 'closed' | 'fulfilled') =>
      reply(c, appleIapRecheckResponseSchema, { intentId, status });
    // Without a recharge there is nothing to wait for, as with an intent that was never confirmed
    // or was rejected.
    if (!recharge?.reconciliation) return answer('closed');
    // Copied before the change below, so the answer goes by the old status. One under processing
    // is granted and reported as fulfilled; one not yet taken up becomes processing and is
    // reported as queued.
    const { status } = recharge.reconciliation;
    // These two are left as they are, however often somebody asks.
    if (status === 'manual_review' || status === 'closed') return answer(status);
    if (status === 'processing') grantRecharge(store, recharge);
    else recharge.reconciliation.status = 'processing';
    return answer(status === 'processing' ? 'fulfilled' : 'queued');
  });

  api.post('/payments/apple-iap/recovery', async (c) => {
    const own = intentsOf(c);
    const { credentials } = await read(c, recoverAppleIapRequestSchema);
    const results = credentials.flatMap((credential) => {
      // randomUUID writes lower case, so the credential's token is lowered to match. A credential
      // with no token, or with one from another person's intent, finds nothing and is left out of
      // the results.
      const intent = own.find(
        ({ answer }) => answer.appAccountToken === credential.appAccountToken?.toLowerCase(),
      );
      return intent ? confirmIntent(store, intent, credential) : [];
    });
    return reply(c, recoverAppleIapResponseSchema, { results });
  });

  // Sends null as long as the person has not answered.
  api.get('/payments/apple-iap/consumption-consent', (c) =>
    c.json(store.get(consents).get(signedIn(c).id) ?? null),
  );

  api.post('/payments/apple-iap/consumption-consent', async (c) => {
    const { id } = signedIn(c);
    const request = await read(c, appleIapConsumptionConsentRequestSchema);
    // Giving consent clears revokedAt and refusing sets it. The new record replaces the former
    // one, so no earlier answers are kept.
    const consent = { ...request, effectiveAt: clock.iso(), revokedAt: request.granted ? null : clock.iso() };
    store.get(consents).set(id, consent);
    return reply(c, appleIapConsumptionConsentResponseSchema, consent);
  });
}
