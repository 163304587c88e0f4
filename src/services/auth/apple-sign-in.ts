import { requestAppleSignIn } from '@/platform/apple-sign-in';

export { isAppleSignInAvailable } from '@/platform/apple-sign-in';

export interface AppleCredential {
  identityToken: string;
  fullName?: string | null;
}

// Answers null when the user cancels.
export async function signInWithApple(): Promise<AppleCredential | null> {
  const result = await requestAppleSignIn();
  if (!result) return null;
  if (!result.identityToken) throw new Error('Apple identity token is missing');
  return { identityToken: result.identityToken, fullName: result.fullName?.trim() || null };
}
