import type { StorePurchase } from './types';

// Asks the phone's store to sell a product. Gives the proof of the purchase, or null when nothing was bought.
// No store is connected yet.
export const buyFromStore = async (_purchase: StorePurchase): Promise<string | null> => null;
