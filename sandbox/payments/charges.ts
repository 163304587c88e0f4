import { shelf } from '../store';

export interface Charge {
  /** The store's token, or the wallet's order. */
  id: string;
  provider: 'google' | 'alipay' | 'wechat';
  title: string;
  price: string;
}

/** The money that the store and the wallets have taken and not given back, the oldest first. */
export const charges = shelf(() => new Map<string, Charge>());
