import type { StorePurchase } from './types';

// Asks the phone's store to sell a product. Gives the proof of the purchase, or null when nothing was bought.
// No store is connected yet.
export async function buyFromStore(_purchase: StorePurchase): Promise<string | null> {
  throw Object.assign(new Error('No store is connected'), { code: 'STORE_NOT_CONNECTED' });
}
