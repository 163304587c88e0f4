export type { LiveInfo } from '../live-list/live-list-store';
export { useLiveListState } from '../live-list/use-live-list-state';
export { hostedLive } from '../session/hosted-live';
export type { LiveUser } from '../session/live-user';
