/*
 * Runs Apple's sign-in and reduces its answer to a token and a name in one string.
 */
import * as AppleAuthentication from 'expo-apple-authentication';
import type { AppleSignInResult } from './types';

export type { AppleSignInResult } from './types';

export const isAppleSignInAvailable = (): Promise<boolean> => AppleAuthentication.isAvailableAsync();

// Answers null when the user closes Apple's sheet.
export async function requestAppleSignIn(): Promise<AppleSignInResult | null> {
  try {
    const { identityToken, fullName } = await AppleAuthentication.signInAsync({
      requestedScopes: [
        AppleAuthentication.AppleAuthenticationScope.FULL_NAME,
        AppleAuthentication.AppleAuthenticationScope.EMAIL,
      ],
    });
    // A missing name stays null and isn't formatted.
    return { identityToken, fullName: fullName && AppleAuthentication.formatFullName(fullName) };
  } catch (error) {
    // Only closing the sheet becomes null. Other errors go on to the caller, who must handle them.
    if ((error as { code?: string }).code === 'ERR_REQUEST_CANCELED') return null;
    throw error;
  }
}
