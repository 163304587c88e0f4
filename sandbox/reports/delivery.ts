/*
 * Carries a paid order through writing to "completed", or through failure and refund, with pauses
 * on the sandbox's clock. `deliver` moves the order, the new-user benefit and the report document
 * in step, and hands failed orders that cost something to `refund`. The order's `course` sets the
 * pauses before and during writing, and where a failure stops.
 */
import type { OnboardingState } from '@orlavo/shared-types/onboarding';
import { moveOnboarding } from '../onboarding/onboarding';
import type { Store } from '../store';
import { refundCoins } from '../wallet/ledger';
import { openReportDocument } from './documents';
import { chargeOf, moveOrder, type ReportOrder } from './orders';

const REFUND_STEP_MS = 3000;

/** Takes an order from "paid" to its end, by the sandbox's clock. */
export async function deliver(store: Store, order: ReportOrder) {
  const { id, person, report, profiles, request, course } = order;
  const isFree = request.paymentMethod === 'new-user-benefit';
  // Does nothing for orders paid in another way. The defaults clear the reservation and the time
  // of use, so each call passes just what differs.
  function moveBenefit(benefit: Partial<OnboardingState['benefit']>) {
    if (isFree)
      moveOnboarding(store, person, {
        stage: 'completed',
        benefit: { status: 'available', reservedReportId: null, usedAt: null, ...benefit },
      });
  }

  moveOrder(store, order, 'paid');
  moveBenefit({ status: 'reserved', reservedReportId: report.type });
  await store.clock.sleep(course.startMs);

  // The failure comes before a document is opened, so a failed order has none. A benefit becomes
  // available again instead of being refunded.
  if (course.failsAt) {
    moveOrder(store, order, 'generation_failed');
    moveBenefit({ status: 'available' });
    if (!isFree) await refund(store, order);
    return;
  }
  const { soulmateTargetGender } = request;
  order.document = openReportDocument(store, id, {
    personId: person.id,
    reportType: report.type,
    profiles,
    soulmateTargetGender,
  });
  moveOrder(store, order, 'generating');
  await store.clock.sleep(course.writeMs);

  order.document.generationStatus = 'succeeded';
  moveOrder(store, order, 'completed');
  moveBenefit({ status: 'used', usedAt: store.clock.iso() });
}

/** Coins come back at once. The order's status follows step by step, as far as its course goes. */
async function refund(store: Store, order: ReportOrder) {
  const { person, request, course } = order;
  if (request.paymentMethod === 'orlavo-coins') refundCoins(store, person, chargeOf(order));
  for (const status of ['refund_pending', 'refunded'] as const) {
    // The check precedes each step. With `failsAt: 'generation_failed'` the loop ends at once,
    // with `'refund_pending'` it stops after one step of 3000 ms, and with `'refunded'` it takes
    // both, 6000 ms in all.
    if (order.status === course.failsAt) return;
    await store.clock.sleep(REFUND_STEP_MS);
    moveOrder(store, order, status);
  }
}
