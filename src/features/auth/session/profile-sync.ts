import { createListeners } from '@/core/listeners';

interface ProfileAccount {
  userId: string;
  locale: string;
  hasAcceptedTerms: boolean;
}

interface ProfileState {
  profiles: readonly { userId: string }[];
  syncError: Error | null;
  syncFromRemote(): Promise<unknown>;
  invalidateLocalizedDisplayFields(): void;
  selectDefaultProfile(): void;
}

// The birth profiles on this device, loaded when somebody signs in.
interface ProfileFeature {
  useUserProfileStore: { getState(): ProfileState };
  clearUserProfileState(): void;
}

// Profiles made on the device belong to this owner until the server has confirmed them.
const DEVICE_OWNER = 'local-user';

export const profileSyncKey = ({ userId, locale }: ProfileAccount): string => `${userId}:${locale}`;

// Brings the signed-in user's profiles onto the device, once for each user and language.
export function createProfileSync(loadFeature: () => Promise<ProfileFeature>) {
  const listeners = createListeners();
  let wantedKey: string | null = null;
  let runningKey: string | null = null;
  let synced: ProfileAccount | null = null;

  function finish(account: ProfileAccount | null) {
    if (synced === account) return;
    synced = account;
    listeners.tell();
  }

  async function sync({ userId }: ProfileAccount, key: string) {
    const { useUserProfileStore, clearUserProfileState } = await loadFeature();
    if (wantedKey !== key) return;
    const { getState } = useUserProfileStore;
    if (synced?.userId === userId) getState().invalidateLocalizedDisplayFields();
    const isForeign = (profile: { userId: string }) => ![userId, DEVICE_OWNER].includes(profile.userId);
    if (getState().profiles.some(isForeign)) clearUserProfileState();
    await getState().syncFromRemote();
    const { profiles, syncError, selectDefaultProfile } = getState();
    if (wantedKey === key && !syncError && profiles.length > 0) selectDefaultProfile();
  }

  async function run(account: ProfileAccount, key: string) {
    runningKey = key;
    // Without its profiles the app opens all the same; the next sign-in asks for them again.
    await sync(account, key).catch(() => {});
    if (runningKey === key) runningKey = null;
    if (wantedKey === key) finish(account);
  }

  return {
    // Takes whoever is signed in now, or null.
    follow(account: ProfileAccount | null): void {
      const key = account && profileSyncKey(account);
      wantedKey = key;
      if (!account || !key) {
        runningKey = null;
        finish(null);
        return;
      }
      const isSynced = synced !== null && profileSyncKey(synced) === key;
      if (account.hasAcceptedTerms && !isSynced && runningKey !== key) void run(account, key);
    },
    getSyncedKey: (): string | null => synced && profileSyncKey(synced),
    subscribe: listeners.add,
  };
}
