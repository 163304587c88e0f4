import { expect, test, vi } from 'vitest';
import { announceFirstPage } from '@/core/first-page-in-view';
// With its ending it is the phone's twin.
import { loadAfterLaunch } from './load-after-launch.ts';

const quietMoments = vi.hoisted(() => [] as (() => void)[]);
vi.mock('@/platform/idle', () => ({ whenIdle: (work: () => void) => quietMoments.push(work) }));
vi.mock('@/features/marketing/coordinators/MarketingCoordinator', () => ({ MarketingCoordinator: 1 }));
vi.mock('@/features/reports/coordinators/ReportDeliveryCoordinator', () => {
  throw new Error('broken');
});

test('phones take one part in each quiet moment, and the next one where a part fails', async () => {
  const told: string[] = [];
  loadAfterLaunch('ReportDeliveryCoordinator').catch(() => told.push('reports failed'));
  loadAfterLaunch('MarketingCoordinator').then(() => told.push('marketing'));
  announceFirstPage();
  await vi.waitFor(() => expect(quietMoments).toHaveLength(1));
  expect(told).toEqual([]);
  quietMoments[0]?.();
  await vi.waitFor(() => expect(quietMoments).toHaveLength(2));
  expect(told).toEqual(['reports failed']);
  quietMoments[1]?.();
  await vi.waitFor(() => expect(told).toEqual(['reports failed', 'marketing']));
});
