export type { BaziHostResume, HostPanelProps, HostSwitcherContext } from '../host/host-panel';
export { BAZI_TABS } from '../host/host-panel';
