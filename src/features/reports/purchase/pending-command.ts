import { trimmedText } from '@orlavo/shared-types/common';
import {
  confirmReportPurchaseRequestSchema,
  createReportPurchaseRequestSchema,
  type ReportPurchaseSettlementMethod,
} from '@orlavo/shared-types/report-purchase';
import { z } from 'zod';
import { DAY_MS } from '@/core/time/duration';
import { keyValueStore } from '@/platform/key-value-store';
import { getUserId } from '@/store/auth.store';
import { listOf } from '@/store/stored/stored-fields';
import { storedRecord } from '@/store/stored/stored-record';
import { inWritingKey } from '../store-orders/has-open-orders';

export const REPORT_PURCHASE_PENDING_STORAGE_KEY = 'reports.purchase.pending-command.v1';
export const REPORT_PURCHASE_PENDING_COMMAND_TTL_MS = DAY_MS;

const optionalIdSchema = trimmedText().nullable().default(null);

const commandSchema = z.object({
  userId: trimmedText(),
  createdAt: z.string().refine((text) => !Number.isNaN(Date.parse(text))),
  request: createReportPurchaseRequestSchema,
  purchaseId: optionalIdSchema,
  providerTransactionId: optionalIdSchema,
  /** The store's evidence, kept to be sent again. */
  confirmation: confirmReportPurchaseRequestSchema.nullable().default(null),
  nativeTransactionId: optionalIdSchema,
  /** The store's purchase has still to be finished. */
  finishPending: z.boolean().catch(false),
  /** A store sheet has been opened for it. Apple's must not open twice. */
  nativeAttempted: z.boolean().catch(false),
  /** The report is there, and nobody is told of it any more. */
  isWritten: z.boolean().catch(false),
});
export type PendingReportPurchaseCommand = z.infer<typeof commandSchema>;

const parsePendingCommand = (value: unknown) => commandSchema.safeParse(value).data ?? null;
const recordAt = (key: string) => storedRecord({ key, lifetime: 'device', read: parsePendingCommand });

const slot = recordAt(REPORT_PURCHASE_PENDING_STORAGE_KEY);
/** Where a command waits while another user of the device has the slot: it may have been paid for. */
const setAsideFor = (userId: string) => recordAt(`${REPORT_PURCHASE_PENDING_STORAGE_KEY}.${userId}`);

/**
 * A day later, or when the clock has jumped, it stands in nobody's way any more. Only the server knows whether it was
 * paid for, so its key is kept until that was asked.
 */
export const hasExpired = ({ createdAt }: PendingReportPurchaseCommand, now: number): boolean =>
  Math.abs(now - Date.parse(createdAt)) > REPORT_PURCHASE_PENDING_COMMAND_TTL_MS;

export function readPendingReportPurchase(userId: string): PendingReportPurchaseCommand | null {
  if (!userId.trim()) return null;
  for (const record of [slot, setAsideFor(userId)]) {
    const command = record.get();
    if (!command) record.set(null);
    else if (command.userId === userId) return command;
  }
  return null;
}

/** Throws where the device can't store the key of a new order. What becomes known of it later may stay in memory. */
export function writePendingReportPurchase(value: PendingReportPurchaseCommand): void {
  const command = parsePendingCommand(value);
  if (!command) throw new Error('Cannot persist a malformed report purchase command');
  const held = slot.get();
  if (held && held.userId !== command.userId) setAsideFor(held.userId).setForSure(held);
  const isKnown = held?.request.idempotencyKey === command.request.idempotencyKey;
  if (isKnown) slot.set(command);
  else slot.setForSure(command);
  setAsideFor(command.userId).set(null);
}

/** By its key, so that a late clear of an old command never removes a newer one. */
export function clearPendingReportPurchase(idempotencyKey: string): void {
  const keys = keyValueStore.keys().filter((key) => key.startsWith(REPORT_PURCHASE_PENDING_STORAGE_KEY));
  for (const record of keys.map(recordAt)) {
    if (record.get()?.request.idempotencyKey === idempotencyKey) record.set(null);
  }
}

const inWriting = storedRecord({
  key: inWritingKey,
  lifetime: 'user',
  read: listOf(commandSchema),
});

/** Reports that are paid for, and that their buyer hasn't seen when another was ordered: none is sold again. */
export const commandsInWriting = {
  list: inWriting.get,
  add: (command: PendingReportPurchaseCommand): void =>
    inWriting.update((commands) => [
      ...commands.filter(({ purchaseId }) => purchaseId !== command.purchaseId),
      command,
    ]),
  remove: (purchaseId: string | null): void =>
    inWriting.update((commands) => {
      const others = commands.filter((command) => command.purchaseId !== purchaseId);
      return others.length > 0 ? others : null;
    }),
};

/** The order of the signed-in user for this report, whose end this device hasn't heard. */
export function findOpenOrder(reportId: string, paymentMethod: ReportPurchaseSettlementMethod) {
  const request = readPendingReportPurchase(getUserId() ?? '')?.request;
  return request?.reportId === reportId && request.paymentMethod === paymentMethod ? request : null;
}
