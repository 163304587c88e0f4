import { removeRecordsOfUser } from '@/store/stored/session-records';

/** What outlasts a sign-out because its user may come back: nobody comes back to a deleted account. */
export async function forgetAccount(userId: string): Promise<void> {
  removeRecordsOfUser(userId);
  const { useHomeFortuneStore } = await import('@/features/home/public/fortune-cache');
  useHomeFortuneStore.getState().clearState();
}
