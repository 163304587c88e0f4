import { hydrateAuthStore, useAuthStore } from '@/store/auth.store';
import { redirectSystemPath } from './links/redirect-system-path';

// Where a visit begins. Without a session "/" only leads on to the login page, so it begins there; and whoever is
// signed in already isn't asked again at a kept address of that page.
export async function chooseFirstPath(address: string, isOwn: boolean): Promise<string> {
  const path = redirectSystemPath({ initial: true, path: address, isOwn }) ?? '/';
  await hydrateAuthStore();
  const [entry, other] = useAuthStore.getState().isAuthenticated ? ['/', '/login'] : ['/login', '/'];
  return path === other ? entry : path;
}
