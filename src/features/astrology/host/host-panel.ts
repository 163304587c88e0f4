import type { RouteProfile } from '@/features/user-profile/public/route-pair';
import type { AstrologyMode } from '../modes';

// What the host and its two panels say to each other.

export interface HostSwitcherContext {
  isPairResult: boolean;
  pairProfiles: readonly RouteProfile[];
}

// A panel applies each request once, and knows it by its token.
interface HostResume {
  token: number;
  selectedProfiles?: readonly RouteProfile[];
}

export const BAZI_TABS = ['birth-cal', 'chart', 'flow', 'match'] as const;

export type AstrologyHostResume = HostResume & { mode?: AstrologyMode };
export type BaziHostResume = HostResume & { tab?: (typeof BAZI_TABS)[number] };

export type HostPanelProps<Resume> = {
  embeddedInHost?: boolean;
  hostResume?: Resume;
  hostSurfaceActive?: boolean;
  onHostPickerVisibilityChange?: (isOpen: boolean) => void;
  onHostSwitcherContextChange?: (context: HostSwitcherContext) => void;
};

export interface AstrologyPanelHandle {
  pressSynastrySwitcher: () => void;
}
