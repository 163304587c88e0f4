/*
 * Describes the coin wallet carried by billing answers; the total is sent, not computed or
 * compared with its parts here.
 */
import { z } from 'zod';
import { countSchema, utcDateTimeSchema } from '../common';

export const walletSnapshotSchema = z.object({
  /** Both balances together. */
  availableCoins: countSchema,
  balancePermanent: countSchema,
  balanceDaily: countSchema,
  nextGrantAt: utcDateTimeSchema.nullable(),
});
export type WalletSnapshot = z.infer<typeof walletSnapshotSchema>;
