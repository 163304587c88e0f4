/*
 * Gives a callback that ends the stay in the room, going on to the summary if there is one. If
 * another page lies on top, the call's pages are cut out from beneath it; otherwise the selectors
 * are dismissed and the room itself is replaced or left.
 */
import { router, useNavigation } from 'expo-router';
import type { NavigationProp, ParamListBase } from 'expo-router/react-navigation';
import { useCallback, useEffect, useRef } from 'react';
import { loadPageAhead } from '@/platform/page-code';
import {
  buildRealtimeCallSummaryRoute,
  CALL_SUMMARY_PATH,
  type RealtimeCallSummaryTarget,
} from '../summary/realtimeCallSummaryRoute';
import { leaveRealtimeCallRoom } from './leave-room';

const ROOM = 'realtime-call-room';
/** With those on which its customer chooses a chart. */
const CALL_PAGES = [ROOM, 'realtime-call-single-profile-selector', 'realtime-call-pair-profile-selector'];

const isOther = ({ name }: { name: string }) => !CALL_PAGES.includes(name);

/** Takes the call's own pages away. What else has been opened over them stays, with all that was typed there. */
export function useRoomExit() {
  // The ref lets the callback keep one identity for the life of the component.
  const latest = useRef(useNavigation<NavigationProp<ParamListBase>>());

  useEffect(() => loadPageAhead(CALL_SUMMARY_PATH), []);

  return useCallback((summary: RealtimeCallSummaryTarget | null) => {
    const navigation = latest.current;
    const state = navigation.getState();
    const pages = state.routes.slice(0, state.index + 1);
    const route = summary && buildRealtimeCallSummaryRoute(summary);

    if (pages.slice(-1).some(isOther)) {
      const routes = pages.filter(isOther);
      // From tabs, room, profile this leaves tabs, profile with index 1, so the top page stays in
      // view.
      navigation.reset({ ...state, routes, index: routes.length - 1 });
      if (route) router.push(route);
      return;
    }
    // For tabs, room, selector this is 3 - 1 - 1 = 1 page to dismiss, which brings the room to the
    // top before it is replaced.
    const selectors = pages.length - 1 - pages.findLastIndex(({ name }) => name === ROOM);
    if (selectors > 0) router.dismiss(selectors);
    if (route) router.replace(route);
    else leaveRealtimeCallRoom();
  }, []);
}
