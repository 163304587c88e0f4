export type { HostPanelProps, HostResume, HostSwitcherContext } from '../host-panel';
