import { router, useNavigation } from 'expo-router';
import { useCallback, useRef } from 'react';
import {
  buildRealtimeCallSummaryRoute,
  type RealtimeCallSummaryTarget,
} from '../summary/realtimeCallSummaryRoute';
import { leaveRealtimeCallRoom } from './leave-room';

const ROOM_ROUTE = 'realtime-call-room';

/** Takes the room away, and with it a chart or a selector that lies over it. */
export function useRoomExit() {
  const latest = useRef(useNavigation());

  return useCallback((summary: RealtimeCallSummaryTarget | null) => {
    const navigation = latest.current;
    const exit = () =>
      summary ? router.replace(buildRealtimeCallSummaryRoute(summary)) : leaveRealtimeCallRoom();
    const names = navigation.getState()?.routes.map(({ name }) => String(name)) ?? [];
    const pagesAbove = names.reverse().indexOf(ROOM_ROUTE);
    if (pagesAbove <= 0) return exit();
    const unsubscribe = navigation.addListener('focus', () => {
      unsubscribe();
      exit();
    });
    router.dismiss(pagesAbove);
  }, []);
}
