import { Linking } from 'react-native';

// Hands a web address or a "mailto:" link to the system. Rejects when no app takes it.
export const openExternalLink = (url: string): Promise<unknown> => Linking.openURL(url);
