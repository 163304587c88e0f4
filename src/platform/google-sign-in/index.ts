import { GoogleSignin, type SignInResponse } from '@react-native-google-signin/google-signin';
import { Platform } from 'react-native';
import type { GooglePlaySignIn } from './types';

export { type GooglePlaySignIn, PLAY_SERVICES_NOT_AVAILABLE } from './types';

let isUsable = Platform.OS === 'android';

export const googlePlaySignIn: GooglePlaySignIn | null = {
  configure({ webClientId, iosClientId }) {
    // On iPhones the sheet belongs to a client id of its own, and ends the app without one.
    isUsable ||= iosClientId !== null;
    if (isUsable) GoogleSignin.configure({ webClientId, iosClientId: iosClientId ?? undefined });
  },
  hasPlayServices: async () =>
    isUsable && GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: false }),
  async signIn() {
    // The library's types for browsers say otherwise.
    const answer: object = await GoogleSignin.signIn();
    const { type, data } = answer as SignInResponse;
    return type === 'success' ? { type, idToken: data.idToken } : { type };
  },
  signOut: async () => isUsable && GoogleSignin.signOut(),
};
