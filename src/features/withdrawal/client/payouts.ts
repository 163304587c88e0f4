import { createWithdrawRequestSchema } from '@orlavo/shared-types/withdrawal';
import { z } from 'zod';
import { DAY_MS } from '@/core/time/duration';
import { CLOCK_TOLERANCE_MS, getServerTime } from '@/core/time/server-time';
import { paidCommand } from '@/services/paid-command';
import type { OwnerId, WithdrawalBody, WithdrawalClient, WithdrawalHistoryItem } from './withdrawal-client';

const payoutSchema = createWithdrawRequestSchema.extend({
  idempotencyKey: z.uuid(),
  ownerId: z.string().nullable(),
  /** By the server's clock. */
  askedAt: z.number(),
});

const createPayouts = (client: WithdrawalClient) =>
  paidCommand({
    name: `withdrawal.${client.source}`,
    schema: payoutSchema,
    subject: ({ amount, bankAccountId }) => JSON.stringify([amount, bankAccountId]),
    send: ({ ownerId, amount, bankAccountId, idempotencyKey }) =>
      client.createRequest(ownerId, { amount, bankAccountId }, idempotencyKey),
  });

const commands = new Map<WithdrawalClient, ReturnType<typeof createPayouts>>();

/** Each source of money pays out one request at a time, in all windows. */
function payoutsOf(client: WithdrawalClient) {
  const command = commands.get(client) ?? createPayouts(client);
  commands.set(client, command);
  return command;
}

/** Tells when another window has paid out, or was refused. */
export const watchOtherWindows = (client: WithdrawalClient) => payoutsOf(client).watchOthers;

/** Whoever has seen a payout in the history, and asks for the same again, wants another one. */
export function settleListed(client: WithdrawalClient, items: WithdrawalHistoryItem[]): void {
  const payouts = payoutsOf(client);
  for (const { idempotencyKey, amount, askedAt } of payouts.unsettled()) {
    const isListed = items.some(
      (item) =>
        Number(item.amount) === Number(amount) && Date.parse(item.createdAt) >= askedAt - CLOCK_TOLERANCE_MS,
    );
    if (isListed) payouts.release(idempotencyKey);
  }
}

/** After an answer that was lost, the same again is sent under its old key, which the server pays once. */
export async function payOut(client: WithdrawalClient, ownerId: OwnerId, body: WithdrawalBody) {
  const payouts = payoutsOf(client);
  const askedAt = getServerTime();
  // Nobody repeats a request of the day before.
  if (payouts.unsettled().some((earlier) => askedAt - earlier.askedAt > DAY_MS)) {
    const history = await client.getHistory().catch(() => null);
    if (history) settleListed(client, history.page.items);
  }
  const result = await payouts.run({ ...body, ownerId: ownerId ?? null, askedAt });
  if (result.outcome !== 'answered') throw result.error;
  return result.answer;
}
