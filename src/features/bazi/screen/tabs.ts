/*
 * Lists the tabs once, in order, and derives their type from that list.
 */
import type { HostResume } from '@/features/charts/public/host-panel';

export const BAZI_TABS = ['birth-cal', 'chart', 'flow', 'match'] as const;

export type BaziTab = (typeof BAZI_TABS)[number];
export type BaziHostResume = HostResume & { tab?: BaziTab };
