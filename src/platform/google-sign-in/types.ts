export const PLAY_SERVICES_NOT_AVAILABLE = 'PLAY_SERVICES_NOT_AVAILABLE';

// Google's own sheet.
export interface GooglePlaySignIn {
  configure(clientIds: { webClientId: string; iosClientId: string | null }): void;
  // A failure may carry the code above, which means the same as false.
  hasPlayServices(): Promise<boolean>;
  signIn(): Promise<{ type: 'success'; idToken: string | null } | { type: 'cancelled' }>;
  signOut(): Promise<unknown>;
}
