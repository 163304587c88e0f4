import { useAuthStore } from '@/store/auth.store';

/** How the user shows up in the room. */
export function useOwnProfile(fallbackName: string) {
  const user = useAuthStore((state) => state.authSession?.user);
  return {
    userId: user?.id,
    name: user?.name?.trim() || user?.email?.trim() || fallbackName,
    avatarUrl: user?.avatarUrl?.trim() || null,
  };
}
