import { type SoulmateTargetGender, soulmateTargetGenderSchema } from '@orlavo/shared-types/soulmate';
import { z } from 'zod';
import { getErrorStatus } from '@/core/failure';
import { refreshBillingSnapshot } from '@/features/billing/public/snapshot';
import { getUserId } from '@/store/auth.store';
import { listOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';
import { commandsInWriting, readPendingReportPurchase } from '../../purchase/pending-command';
import { isBeingWritten, isWrittenOff } from '../../purchase/purchase-rules';
import {
  getReportPurchase,
  getReportPurchaseByIdempotencyKey,
} from '../../purchase/report-purchases.service';

const unseenSchema = z.object({
  purchaseId: z.string(),
  profileId: z.string(),
  gender: soulmateTargetGenderSchema,
});
type UnseenPortrait = z.infer<typeof unseenSchema>;
export type Wish = Omit<UnseenPortrait, 'purchaseId'>;

// Paid for, and not yet shown. The purchase has let go of its command by then, so a new order would be charged again.
const unseen = storedRecord({
  key: (userId: string) => `reports.soulmate.unseen.v1.${userId}`,
  lifetime: 'user',
  read: listOf(unseenSchema),
});
const unseenPortraits = () => unseen.get() ?? [];

export function forgetPortrait(purchaseId: string) {
  commandsInWriting.remove(purchaseId);
  unseen.set(unseenPortraits().filter((one) => one.purchaseId !== purchaseId));
}

export function rememberPortrait(portrait: UnseenPortrait) {
  unseen.set([portrait, ...unseenPortraits().filter((one) => one.purchaseId !== portrait.purchaseId)]);
}

/** One that was ordered for another wish, and gave way to what is ordered now. */
export const isForAnotherWish = (purchaseId: string, { profileId, gender }: Wish) =>
  unseenPortraits().some(
    (one) => one.purchaseId === purchaseId && (one.profileId !== profileId || one.gender !== gender),
  );

export const findUnseenPortrait = (profileId: string, gender: SoulmateTargetGender) =>
  unseenPortraits().find((one) => one.profileId === profileId && one.gender === gender)?.purchaseId;

/** A portrait that will never come must not stand in the way of a new one, and its coins have come back. */
export async function forgetPortraitIfLost(purchaseId: string) {
  const isLost = await getReportPurchase(purchaseId).then(
    ({ status }) => isWrittenOff(status),
    (error: unknown) => getErrorStatus(error) === 404,
  );
  if (!isLost) return;
  forgetPortrait(purchaseId);
  await refreshBillingSnapshot().catch(() => {});
}

/** An order that was sent, and whose end this device hasn't heard. */
function openOrderFor(profileId: string | undefined) {
  const request = readPendingReportPurchase(getUserId() ?? '')?.request;
  return request?.soulmateTargetGender && request.profileIds[0] === profileId ? request : undefined;
}

/** Where the server doesn't say, the checkout is safe: it deals with the open order before it places another. */
export async function hasPaidOpenOrder(profileId: string, gender: SoulmateTargetGender) {
  const order = openOrderFor(profileId);
  if (order?.soulmateTargetGender !== gender) return false;
  const purchase = await getReportPurchaseByIdempotencyKey(order.idempotencyKey).catch(() => null);
  return isBeingWritten(purchase?.status) || purchase?.status === 'completed';
}

/** The choice that a portrait still owed to this profile was ordered with. */
export const genderOfOwedPortrait = (profileId: string | undefined) =>
  openOrderFor(profileId)?.soulmateTargetGender ??
  unseenPortraits().find((one) => one.profileId === profileId)?.gender;
