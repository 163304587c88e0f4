/*
 * Offers the same functions in a browser, where sign-in is never available and a request rejects.
 */
import type { AppleSignInResult } from './types';

export type { AppleSignInResult } from './types';

export const isAppleSignInAvailable = async (): Promise<boolean> => false;

export async function requestAppleSignIn(): Promise<AppleSignInResult | null> {
  throw new Error('Sign in with Apple needs an Apple device');
}
