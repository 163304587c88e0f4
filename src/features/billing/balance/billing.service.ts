/*
 * Reads the wallet and its prices from the server and asks whether a consultation may start.
 * Requests and answers both pass through the shared schemas, so a malformed one throws before it
 * is sent or used. Only refreshBillingSnapshot writes to the billing store; bootstrapBilling just
 * returns what it read.
 */
import {
  type AppBootstrapResponse,
  appBootstrapRequestSchema,
  appBootstrapResponseSchema,
  type BillingEligibilityRequest,
  billingEligibilityRequestSchema,
  billingEligibilityResponseSchema,
} from '@orlavo/shared-types/billing';
import { apiPost, buildApiUrl } from '@/services/api';
import { captureAuthGeneration, getAuthDeviceContext } from '@/services/auth';
import { useBillingStore } from '@/store/billing.store';

export async function bootstrapBilling(): Promise<AppBootstrapResponse> {
  const { deviceId, platform, appVersion, buildVersion } = await getAuthDeviceContext();
  const request = appBootstrapRequestSchema.parse({ deviceId, platform, appVersion, buildVersion });
  return appBootstrapResponseSchema.parse(await apiPost(buildApiUrl('/app/bootstrap'), request));
}

// Without `isCurrent`, an answer that comes after a sign-out is returned and not stored.
export async function refreshBillingSnapshot(isCurrent?: () => boolean): Promise<AppBootstrapResponse> {
  // Taken before the request: after the wait it would belong to whoever is signed in by then.
  const generation = captureAuthGeneration();
  const data = await bootstrapBilling();
  // A missing `isCurrent` gives undefined, which passes. A caller that does hand one in gets a
  // rejection whichever of the two checks fails.
  if (generation.isCurrent() && isCurrent?.() !== false) useBillingStore.getState().setBootstrapReady(data);
  else if (isCurrent) throw new Error('Billing snapshot owner changed');
  return data;
}

/** Whether the user may start a paid consultation with this master. */
export async function checkBillingEligibility(request: BillingEligibilityRequest) {
  const body = billingEligibilityRequestSchema.parse(request);
  return billingEligibilityResponseSchema.parse(
    await apiPost(buildApiUrl('/billing/check-eligibility'), body),
  );
}
