export type { BaziHostResume, HostPanelProps, HostSwitcherContext } from '../host/host-panel';
