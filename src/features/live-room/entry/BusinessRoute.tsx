/*
 * Turns the route's parameters into a request to the live store once the page has focus, and
 * remembers the key of the session it got. When focus returns with the same request, that session
 * is expanded, or the user is sent on through goToParty if it is gone. The page itself shows a
 * placeholder surface while there is no session, and otherwise just a dark background.
 */
import type { LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import { useFocusEffect, useLocalSearchParams } from 'expo-router';
import { useCallback, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { firstParam } from '@/core/route-params';
import { useUserId } from '@/store/auth.store';
import { AppBackground } from '@/ui/look/AppBackground';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { BusinessLiveSurface } from '../presentation/BusinessLiveSurface';
import {
  type BusinessLiveRequest,
  expandBusinessLive,
  openBusinessLive,
  useBusinessLivePresentation,
} from '../presentation/business-live.store';
import { goToParty } from '../presentation/go-to-party';
import { LiveStreamingBoundary } from './LiveStreamingBoundary';
import { withLiveTexts } from './with-live-texts';

interface BusinessRouteProps {
  kind: BusinessLiveRequest['kind'];
  mediaMode?: LiveRoomMediaMode;
}

const Surface = withLiveTexts(BusinessLiveSurface);
const InvalidLink = withLiveTexts(() => <LiveStreamingBoundary message="invalid" />, <AppBackground />);

/** Asks for its live room to be presented, which then stands over this page. */
export function BusinessRoute({ kind, mediaMode }: BusinessRouteProps) {
  const accountId = useUserId();
  const hasRoom = useBusinessLivePresentation((state) => state.session !== null);
  const params = useLocalSearchParams();
  const roomId = firstParam(params.roomId);
  const sessionId = firstParam(params.sessionId);
  // A host gets a room, and a viewer has to name one.
  const lacksRoom = kind === 'audience' && !roomId;
  // Memoised because the focus effect compares requests by identity: the same object means coming
  // back, a new one means another room or account. It is null while nobody is signed in, and then
  // nothing is opened.
  const request = useMemo(
    () => (accountId && !lacksRoom ? { accountId, kind, mediaMode, roomId, sessionId } : null),
    [accountId, lacksRoom, kind, mediaMode, roomId, sessionId],
  );
  // A ref, so that remembering the session causes no render and survives losing focus.
  const opened = useRef<{ request: BusinessLiveRequest; key: number }>(undefined);

  useFocusEffect(
    useCallback(() => {
      const getRoom = () => useBusinessLivePresentation.getState().session;
      if (!request) return;
      if (opened.current?.request === request) {
        // Whoever comes back finds the room of before, or none any more.
        const { key } = opened.current;
        if (getRoom()?.key === key) expandBusinessLive(key);
        else goToParty();
        return;
      }
      // If the store turns the request down, no key is remembered and the user doesn't stay on an
      // empty page.
      const room = openBusinessLive(request) ? getRoom() : null;
      if (room) opened.current = { request, key: room.key };
      else goToParty();
    }, [request]),
  );

  if (lacksRoom) return <InvalidLink />;
  return <View style={styles.page}>{!hasRoom && <Surface roomId={roomId} />}</View>;
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: ROOM_COLORS.night } });
