export interface Balance {
  permanent: number;
  daily: number;
}

/** One line of the ledger: what came into a person's two balances or, below zero, left them. */
export interface Entry extends Readonly<Balance> {
  personId: string;
  kind: 'grant' | 'charge' | 'refund';
  /** What may move this person's coins only once: an idempotency key, an order, a minute of a call. */
  key: string;
  /** What it was for, such as "tarot_pack". */
  reason: string;
  at: string;
}

export const totalOf = (entries: readonly Balance[]): Balance => ({
  permanent: entries.reduce((sum, { permanent }) => sum + permanent, 0),
  daily: entries.reduce((sum, { daily }) => sum + daily, 0),
});
