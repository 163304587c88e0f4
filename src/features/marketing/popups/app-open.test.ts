import { expect, test, vi } from 'vitest';
import type { AppActivity } from '@/platform/app-state';

let become: (activity: AppActivity) => void;
const { isPaying } = vi.hoisted(() => ({ isPaying: vi.fn() }));
vi.mock('@/platform/app-state', () => ({
  getAppActivity: () => 'active',
  subscribeAppActivity: (listener: typeof become) => {
    become = listener;
  },
}));
vi.mock('@/features/billing/public/presentation', () => ({ isPaymentPresentationBusy: isPaying }));

test("is opened anew by a return to it, and not when Google's payment sheet closes", async () => {
  const { watchAppOpens } = await import('./app-open');
  const onOpen = vi.fn();
  watchAppOpens(onOpen);
  for (const paying of [true, false]) {
    isPaying.mockReturnValue(paying);
    become('background');
    become('active');
    expect(onOpen).toHaveBeenCalledTimes(paying ? 0 : 1);
  }
});
