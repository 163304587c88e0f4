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

/** What a server learns when it shows the store a token. */
export const storePurchaseOf = (store: Store, token = '') => store.get(appStore).purchases.get(token);

export const unfinishedOf = (store: Store, account: string) =>
  [...store.get(appStore).purchases.values()].filter((one) => one.account === account && !one.isFinished);

export function sellInStore(
  store: Store,
  listing: Listing,
  buyer: Pick<StorePurchase, 'account' | 'accountToken'>,
) {
  const purchase = { ...buyer, token: `play.${newId()}`, productId: listing.id, isFinished: false };
  const { token: id } = purchase;
  store.get(appStore).purchases.set(id, purchase);
  store.get(charges).set(id, { id, provider: 'google', title: listing.title, price: listing.displayPrice });
  return purchase;
}

/** The store gives the money back and forgets the purchase. */
export function voidStorePurchase(store: Store, token: string) {
  store.get(appStore).purchases.delete(token);
  store.get(charges).delete(token);
}
