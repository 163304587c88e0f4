import { hydrateAuthStore, useAuthStore } from '@/store/auth.store';
import { redirectSystemPath } from './links/redirect-system-path';

// Where a visit begins. Without a session "/" only leads on to the login page, so it begins there.
export async function chooseFirstPath(address: string): Promise<string> {
  const path = redirectSystemPath({ initial: true, path: address }) ?? '/';
  await hydrateAuthStore();
  return path === '/' && !useAuthStore.getState().isAuthenticated ? '/login' : path;
}
