import { newId } from '../people/people';
import { type Store, shelf } from '../store';
import { COIN_PRODUCTS, titleOf } from './catalog';
import { charges } from './charges';

export interface Listing {
  id: string;
  title: string;
  displayPrice: string;
}

export interface StorePurchase {
  token: string;
  /** The browser's account at the store, which is not the user's in the app. */
  account: string;
  productId: string;
  accountToken: string | null;
  /** Still to be paid, in cash at a shop. */
  isPending?: boolean;
  isFinished: boolean;
}

export type StoreCall = 'prices' | 'list' | 'finish';

/** What the app store knows. */
export const appStore = shelf(() => ({
  listings: new Map<string, Listing>(
    COIN_PRODUCTS.filter(({ provider }) => provider === 'google').map((product) => [
      product.storeProductId,
      {
        id: product.storeProductId,
        title: titleOf(product),
        displayPrice: product.priceSnapshot.displayPrice,
      },
    ]),
  ),
  purchases: new Map<string, StorePurchase>(),
  failuresLeft: new Map<StoreCall, number>(),
}));

export const listInStore = (store: Store, listing: Listing) =>
  void store.get(appStore).listings.set(listing.id, listing);

/** What a server learns when it shows the store a token: nothing, until it is paid for. */
export function storePurchaseOf(store: Store, token = '') {
  const purchase = store.get(appStore).purchases.get(token);
  return purchase?.isPending ? undefined : purchase;
}

export const unfinishedOf = (store: Store, account: string) =>
  [...store.get(appStore).purchases.values()].filter((one) => one.account === account && !one.isFinished);

export function sellInStore(
  store: Store,
  listing: Listing,
  order: Pick<StorePurchase, 'account' | 'accountToken' | 'isPending'>,
) {
  const purchase = { ...order, token: `play.${newId()}`, productId: listing.id, isFinished: false };
  store.get(appStore).purchases.set(purchase.token, purchase);
  if (!purchase.isPending) charge(store, purchase);
  return purchase;
}

function charge(store: Store, { token: id, productId }: StorePurchase) {
  const listing = store.get(appStore).listings.get(productId);
  if (!listing) return;
  store.get(charges).set(id, { id, provider: 'google', title: listing.title, price: listing.displayPrice });
}

/** Whoever chose to pay at a shop has been there. */
export function payPendingPurchases(store: Store) {
  for (const purchase of store.get(appStore).purchases.values()) {
    if (!purchase.isPending) continue;
    purchase.isPending = false;
    charge(store, purchase);
  }
}

/** The store gives the money back and forgets the purchase. */
export function voidStorePurchase(store: Store, token: string) {
  store.get(appStore).purchases.delete(token);
  store.get(charges).delete(token);
}
