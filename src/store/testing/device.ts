import type { AuthSession } from '@orlavo/shared-types/auth';
import { keyValueStore } from '@/platform/key-value-store';
import { useAuthStore } from '../auth.store';

/** Null signs out, and leaves the device as it is. */
export const signInAs = (id: string | null): void =>
  useAuthStore.setState({
    isAuthenticated: id !== null,
    authSession: id === null ? null : ({ user: { id } } as AuthSession),
  });

export function wipeDevice(): void {
  for (const key of keyValueStore.keys()) keyValueStore.remove(key);
}
