/*
 * Checks a link's parameters and then has openLiveRoom put the room in place of this page, with a
 * dark loading surface meanwhile. If that fails, the reason picks a message, and a retry is
 * offered unless the room has ended or access is denied. A retry raises the attempt number in
 * RoomEntry's key, so that it mounts afresh without the old failure and its effect runs again.
 */
import { useLocalSearchParams } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { firstParam } from '@/core/route-params';
import { isInAnyRoom } from '@/features/microphone/public/users';
import { type TextKey, useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { goBackOr } from '@/ui/page/go-back';
import { BusinessLiveSurface } from '../presentation/BusinessLiveSurface';
import { LiveStreamingBoundary } from './LiveStreamingBoundary';
import { giveUpOpening, type OpenFailure, openLiveRoom } from './open-live-room';
import { withLiveTexts } from './with-live-texts';

type Failure = OpenFailure | 'busy' | 'denied';

const MESSAGES: Record<Failure, TextKey<'tencentLive'>> = {
  ended: 'business.ended',
  denied: 'business.accessDenied',
  busy: 'busy',
  unavailable: 'unavailable',
};

interface RoomEntryProps {
  roomId: string;
  sessionId?: string;
  isLive: boolean;
  onRetry: () => void;
}

/** Opens the room in place of this page, or says why not. */
function RoomEntry({ roomId, sessionId, isLive, onRetry }: RoomEntryProps) {
  const { t } = useTranslation('tencentLive');
  const [failure, setFailure] = useState<Failure | null>(null);

  useEffect(() => {
    // Cleared by the cleanup, so that a late answer sets no failure for a page that has been left.
    let isWanted = true;
    // The opener has explained a refusal itself when it gives no reason.
    let reason: Failure = 'denied';
    // Outside live streaming only the room id is passed on, and openLiveRoom then asks the server
    // what kind of room it is.
    const target = isLive ? { businessDomain: 'live_streaming' as const, roomId, sessionId } : { roomId };
    const onFailure = (why: OpenFailure) => {
      // OpenFailure has no word for a user who is in another room, so that case is told apart
      // here.
      reason = isInAnyRoom() ? 'busy' : why;
    };
    // The listener runs before the promise resolves, so the reason is settled by then. With
    // replace set, the opener doesn't lead to a waiting page either.
    void openLiveRoom(target, { replace: true, onFailure }).then((isOpen) => {
      if (isWanted && !isOpen) setFailure(reason);
    });
    return () => {
      isWanted = false;
      giveUpOpening(target);
    };
  }, [roomId, sessionId, isLive]);

  // As dark as the room that comes next.
  if (!failure)
    return (
      <View style={styles.night}>
        <BusinessLiveSurface roomId={roomId} message={t('loading')} onExit={() => goBackOr('/')} />
      </View>
    );
  const isFinal = failure === 'ended' || failure === 'denied';
  return <LiveStreamingBoundary message={MESSAGES[failure]} onRetry={isFinal ? undefined : onRetry} />;
}

/** Where a link to a live room leads. */
function LiveRoomEntry() {
  const userId = useUserId();
  const [attempt, setAttempt] = useState(0);
  const params = useLocalSearchParams();
  const roomId = firstParam(params.roomId);
  const sessionId = firstParam(params.sessionId);
  const isLive = firstParam(params.businessDomain) === 'live_streaming';
  // The ended mark counts only with a live domain and a session: ended=1 without a sessionId still
  // tries to open the room.
  const hasEnded = firstParam(params.ended) === '1' && isLive && Boolean(sessionId);

  if (!userId) return <LiveStreamingBoundary message="login" />;
  if (!roomId) return <LiveStreamingBoundary message="invalid" />;
  if (hasEnded) return <LiveStreamingBoundary message="business.ended" />;
  return (
    <RoomEntry
      key={JSON.stringify([userId, roomId, sessionId, isLive, attempt])}
      roomId={roomId}
      sessionId={sessionId}
      isLive={isLive}
      onRetry={() => setAttempt(attempt + 1)}
    />
  );
}

const styles = StyleSheet.create({ night: { flex: 1, backgroundColor: ROOM_COLORS.night } });

export const LiveRoomEntryScreen = withLiveTexts(LiveRoomEntry, <View style={styles.night} />);
