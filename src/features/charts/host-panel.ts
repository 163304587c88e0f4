import type { RouteProfile } from '@/features/user-profile/public/route-pair';

// What the host and its two panels say to each other.

export interface HostSwitcherContext {
  isPairResult: boolean;
  pairProfiles: readonly RouteProfile[];
}

// A panel applies each request once, and knows it by its token.
export interface HostResume {
  token: number;
  selectedProfiles?: readonly RouteProfile[];
}

export type HostPanelProps<Resume> = {
  embeddedInHost?: boolean;
  hostResume?: Resume;
  hostSurfaceActive?: boolean;
  onHostPickerVisibilityChange?: (isOpen: boolean) => void;
  onHostSwitcherContextChange?: (context: HostSwitcherContext) => void;
};
