import { onlineManager } from '@tanstack/react-query';
import { expect, it, vi } from 'vitest';
import type { NetworkState } from '@/platform/network-state';
import { followNetwork, whenNetworkIsBack } from './follow-network';

const system = vi.hoisted(() => ({ now: {} as NetworkState, tell: (_state: NetworkState) => {} }));
vi.mock('@/platform/network-state', () => ({
  getNetworkState: async () => system.now,
  subscribeNetworkState: (listener: typeof system.tell) => {
    system.tell = listener;
    return () => {};
  },
}));

it('hears that the network is back after a start without one, and after a tunnel', async () => {
  const act = vi.fn();
  whenNetworkIsBack(act);
  // Android tells of no network that isn't there.
  system.now = { isConnected: false, isInternetReachable: false };
  followNetwork();
  await expect.poll(() => onlineManager.isOnline()).toBe(false);
  system.tell({ isConnected: true, isInternetReachable: true });
  expect(act).toHaveBeenCalledTimes(1);

  system.tell({ isConnected: true, isInternetReachable: false });
  expect(act).toHaveBeenCalledTimes(1);
  system.tell({ isConnected: true, isInternetReachable: true });
  expect(act).toHaveBeenCalledTimes(2);
});
