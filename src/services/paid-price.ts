import { getErrorCode } from '@/core/failure';
import { OrderRefused } from './paid-command';

const OTHER_PRICE = 'OTHER_PRICE';

/**
 * First in the `send` of a paid command whose request can't name the price that its button has shown: orders nothing
 * when the server asks for another one now. What isn't on sale any more is for the order itself to be refused.
 */
export async function checkPrice(shown: number | undefined, ask: () => Promise<number | undefined>) {
  // Earlier versions have stored requests without it.
  const price = shown === undefined ? undefined : await ask();
  if (price !== undefined && price !== shown) throw new OrderRefused(OTHER_PRICE);
}

export const isOtherPrice = (error: unknown): boolean => getErrorCode(error) === OTHER_PRICE;
