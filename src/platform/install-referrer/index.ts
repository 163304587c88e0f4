import * as Application from 'expo-application';
import { Platform } from 'react-native';

// Where the store says that the installation came from.
export const getInstallReferrer = async (): Promise<string | null> =>
  Platform.OS === 'android' ? Application.getInstallReferrerAsync() : null;
