import type { HostResume } from '@/features/charts/public/host-panel';
import type { AstrologyMode } from '../modes';

export type AstrologyHostResume = HostResume & { mode?: AstrologyMode };

export interface AstrologyPanelHandle {
  pressSynastrySwitcher: () => void;
}
