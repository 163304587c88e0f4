/**
 * Searches the navigation tree, nested navigators included, for a call's pages; without a state
 * none is open.
 */
interface NavigationState {
  routes: readonly { name: string; state?: NavigationState }[];
}

const CALL_ROOM = 'realtime-call-room';
const CALL_PAGE = 'master-voice-call-consult';

/**
 * The slash matters: "realtime-call-room/index" counts as the call room, "realtime-call-rooms"
 * doesn't.
 */
const hasRoute = (state: NavigationState | undefined, route: string): boolean =>
  state?.routes.some(
    ({ name, state: nested }) => name === route || name.startsWith(`${route}/`) || hasRoute(nested, route),
  ) ?? false;

/** Which of a call's pages are open, also under others. */
export const findCallRoutes = (state: NavigationState | undefined) => {
  const isCallRoomOpen = hasRoute(state, CALL_ROOM);
  return { isCallRoomOpen, isCallOpen: isCallRoomOpen || hasRoute(state, CALL_PAGE) };
};
