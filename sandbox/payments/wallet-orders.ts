import type { NativeClientPayParams, NativePaymentProvider } from '@orlavo/shared-types/payment';
import { MINUTE_MS } from '../clock';
import { newId } from '../people/people';
import { type Store, shelf } from '../store';
import { inYuan } from './catalog';
import { charges } from './charges';

const OPEN_FOR_MS = 30 * MINUTE_MS;

interface WalletOrderSetup {
  provider: NativePaymentProvider;
  title: string;
  /** In fen. */
  amountMinor: number;
  /** The wallet's notice to the server, which may come long after the payment. */
  onPaid(): void;
}

export interface WalletOrder extends WalletOrderSetup {
  id: string;
  expiresAt: string;
  state: 'open' | 'paid' | 'closed';
  clientPayParams: NativeClientPayParams;
  /** It can't be paid any more. False when it has been. */
  close(): boolean;
}

/** What Alipay and WeChat Pay know. */
export const wallets = shelf(() => ({
  orders: new Map<string, WalletOrder>(),
  /** The notices that wait, while they are held. */
  heldNotices: null as (() => void)[] | null,
}));

const payParamsOf = (store: Store, provider: NativePaymentProvider, id: string): NativeClientPayParams =>
  provider === 'alipay'
    ? { provider, orderString: id }
    : {
        provider,
        appId: 'wx0000sandbox000',
        partnerId: '1900000109',
        prepayId: id,
        nonceStr: newId(),
        timeStamp: String(Math.floor(store.clock.now() / 1000)),
        packageValue: 'Sign=WXPay',
        sign: newId(),
      };

export function openWalletOrder(store: Store, setup: WalletOrderSetup): WalletOrder {
  const id = newId();
  const order: WalletOrder = {
    ...setup,
    id,
    state: 'open',
    expiresAt: store.clock.iso(OPEN_FOR_MS),
    clientPayParams: payParamsOf(store, setup.provider, id),
    close() {
      if (order.state === 'open') order.state = 'closed';
      return order.state === 'closed';
    },
  };
  store.get(wallets).orders.set(id, order);
  store.clock.after(OPEN_FOR_MS, order.close);
  return order;
}

/** Takes the money once, and tells the server. False for an order that is closed. */
export function payWalletOrder(store: Store, order: WalletOrder): boolean {
  if (order.state !== 'open') return order.state === 'paid';
  const { id, provider, title, amountMinor, onPaid } = order;
  order.state = 'paid';
  store.get(charges).set(id, { id, provider, title, price: inYuan(amountMinor) });
  const { heldNotices } = store.get(wallets);
  if (heldNotices) heldNotices.push(onPaid);
  else onPaid();
  return true;
}
