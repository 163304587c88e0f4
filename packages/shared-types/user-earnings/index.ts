import { z } from 'zod';

/** A sum of coins, written out: "0", "12.5". */
const earningsAmountSchema = z.string().regex(/^(0|[1-9]\d*)(\.\d)?$/);

export const userEarningsOverviewSchema = z.object({
  lifetimeIncomeAmount: earningsAmountSchema,
  todayIncomeAmount: earningsAmountSchema,
});
export type UserEarningsOverview = z.infer<typeof userEarningsOverviewSchema>;
