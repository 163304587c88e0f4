import type { GooglePlaySignIn } from './types';

export { type GooglePlaySignIn, PLAY_SERVICES_NOT_AVAILABLE } from './types';

// A browser has Google's web page alone.
export const googlePlaySignIn: GooglePlaySignIn | null = null;
