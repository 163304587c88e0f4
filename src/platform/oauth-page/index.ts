import { openAuthSessionAsync } from 'expo-web-browser';
import { buildSettings, resolveServerAddress } from '@/core/build-settings';

// Providers return to web addresses alone: a page of our own site hands their answer on to this app.
export const getOAuthRedirectUri = (path: string): string =>
  resolveServerAddress(`${buildSettings.webBaseUrl}/${path}`);

// Shows a provider's sign-in page. Answers the address that returned to this path, or null when the user closed it.
export async function openOAuthPage(url: string, path: string): Promise<string | null> {
  // On Android it stands over the app's own page: whoever looks up a code elsewhere finds it again by the icon.
  const result = await openAuthSessionAsync(url, `orlavo://${path}`, { createTask: false });
  return result.type === 'success' ? result.url : null;
}
