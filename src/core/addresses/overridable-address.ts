import { keyValueStore } from '@/platform/key-value-store';
import { resolveServerAddress } from '../build-settings';

export const withoutTrailingSlashes = (address: string) => address.trim().replace(/\/+$/, '');

// An address that the build sets and a developer can replace on the device, until it is reset.
export function createOverridableAddress({ key, builtIn }: { key: string; builtIn: string }) {
  const getOverride = (): string | null => withoutTrailingSlashes(keyValueStore.get(key) ?? '') || null;
  const getBuiltIn = (): string => withoutTrailingSlashes(resolveServerAddress(builtIn));
  return {
    get: (): string => getOverride() ?? getBuiltIn(),
    getBuiltIn,
    getOverride,
    // Answers the address as it is now in force.
    setOverride(address: string): string {
      const override = withoutTrailingSlashes(address);
      keyValueStore.set(key, override);
      return override;
    },
    clearOverride: (): void => keyValueStore.remove(key),
  };
}
