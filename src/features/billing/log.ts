import { getErrorMessage } from '@/core/failure';

/** `logPayment('[native] order:start', { orderId })`. Never give it a token, a nonce or a signature. */
export function logPayment(line: string, details: object): void {
  console.info(`[payments]${line}`, details);
}

/** For a step whose failure doesn't fail the purchase. */
export const logFailure = (label: string) => (error: unknown) =>
  logPayment(` ${label}:failed`, { message: getErrorMessage(error) });

export const shorten = (value: string): string =>
  value.length <= 8 ? `len:${value.length}` : `${value.slice(0, 4)}...${value.slice(-4)}`;
