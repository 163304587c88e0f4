export const PLAY_SERVICES_NOT_AVAILABLE = 'PLAY_SERVICES_NOT_AVAILABLE';

export interface GooglePlaySignIn {
  configure(clientIds: { webClientId: string; iosClientId: string | null }): void;
  // A failure may carry the code above, which means the same as false.
  hasPlayServices(): Promise<boolean>;
  signIn(): Promise<{ type: 'success'; idToken: string | null } | { type: 'cancelled' }>;
  signOut(): Promise<void>;
}

// Google's SDK isn't linked into the app, so everybody signs in on Google's web page.
// A release that links the SDK answers with it here.
export const googlePlaySignIn: GooglePlaySignIn = {
  configure() {},
  hasPlayServices: async () => false,
  async signIn() {
    throw Object.assign(new Error('Google Play Services are missing'), { code: PLAY_SERVICES_NOT_AVAILABLE });
  },
  async signOut() {},
};
