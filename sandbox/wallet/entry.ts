export interface Balance {
  permanent: number;
  daily: number;
}

/** One line of the ledger: what came into a person's two balances or, below zero, left them. */
export interface Entry extends Readonly<Balance> {
  personId: string;
  kind: 'grant' | 'charge' | 'refund';
  /**
   * What may move this person's coins only once: an order, a minute of a call. It begins with what it is, or a key
   * that a client chose for one order could stand for another.
   */
  key: string;
  /** What it was for, such as "tarot_pack". */
  reason: string;
  at: string;
}

export const totalOf = (entries: readonly Balance[]): Balance => ({
  permanent: entries.reduce((sum, { permanent }) => sum + permanent, 0),
  daily: entries.reduce((sum, { daily }) => sum + daily, 0),
});
