/*
 * Remembers on the device that the terms were accepted; taking it back removes the entry instead
 * of storing a no.
 */
import { keyValueStore } from '@/platform/key-value-store';

const STORAGE_KEY = 'auth.social-login-agreement.accepted';

export const hasStoredAgreement = (): boolean => keyValueStore.get(STORAGE_KEY) === 'true';

export function storeAgreement(isAccepted: boolean): void {
  if (isAccepted) keyValueStore.set(STORAGE_KEY, 'true');
  else keyValueStore.remove(STORAGE_KEY);
}
