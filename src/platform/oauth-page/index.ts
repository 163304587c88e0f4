import { createURL } from 'expo-linking';
import { openAuthSessionAsync } from 'expo-web-browser';

// The address in this app that a sign-in page returns to.
export const getOAuthRedirectUri = (path: string): string => createURL(path);

// Shows a provider's sign-in page. Answers the address it returned to, or null when the user closed it.
export async function openOAuthPage(url: string, redirectUri: string): Promise<string | null> {
  const result = await openAuthSessionAsync(url, redirectUri);
  return result.type === 'success' ? result.url : null;
}
