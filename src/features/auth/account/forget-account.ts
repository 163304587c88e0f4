import { removeRecordsOfUser } from '@/store/session-records';

/** What outlasts a sign-out because its user may come back: nobody comes back to a deleted account. */
export async function forgetAccount(userId: string): Promise<void> {
  removeRecordsOfUser(userId);
  const [{ useHomeFortuneStore }, { clearArticleHistoryIds, clearPartyHistoryIds }] = await Promise.all([
    import('@/features/home/public/fortune-cache'),
    import('@/features/moments/public/history'),
  ]);
  useHomeFortuneStore.getState().clearState();
  clearArticleHistoryIds();
  clearPartyHistoryIds();
}
