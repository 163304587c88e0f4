export interface StorePurchase {
  productId: string;
  price: string;
  // What a browser asks, which has no store that would.
  question: string;
  cancelLabel: string;
}
