export interface AppleSignInResult {
  identityToken: string | null;
  // Apple tells the name at the first sign-in only.
  fullName: string | null;
}
