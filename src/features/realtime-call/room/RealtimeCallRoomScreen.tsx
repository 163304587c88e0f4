/*
 * Draws the call room and ties its parts to one call session. The outer screen reads the route,
 * holds the room for the invitations and paints the background; the inner room runs the session
 * and chat hooks and passes their results down to header, status, captions, chat and dialogs.
 * Leaving goes through a single path: the header button and the back key both call `exit`, which
 * asks first, and confirming hangs up.
 */
import { Stack, useIsFocused, useLocalSearchParams } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { z } from 'zod';
import { firstParam } from '@/core/route-params';
import { useTranslation } from '@/i18n';
import { subscribeBackKey } from '@/platform/back-key';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { KeyboardLiftedView } from '@/platform/keyboard';
import { Picture } from '@/platform/picture';
import { useUserId } from '@/store/auth.store';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { CaptionCard } from '../captions/CaptionCard';
import { ChatCard } from '../chat/ChatCard';
import { RoomComposer } from '../chat/RoomComposer';
import { useRealtimeCallChat } from '../chat/use-realtime-call-chat';
import { ContinuationDecision } from '../continuation/ContinuationDecision';
import { useKnownCallee } from '../invitations/invitation.store';
import { holdRealtimeCallRoom } from '../invitations/invitation-updates';
import type { CallRoute } from '../session/dependencies';
import { isExitingConnectionState, normalizeRealtimeCallSessionId } from '../session/state';
import { useRealtimeCallSession } from '../session/use-realtime-call-session';
import { CallPortraits } from './CallPortraits';
import { ExitConfirmation } from './ExitConfirmation';
import { CALL_COLORS } from './look';
import { RoomFailure } from './RoomFailure';
import { RoomHeader } from './RoomHeader';
import { RoomStatus } from './RoomStatus';

/**
 * A missing or unknown action counts as 'join', so parsing a bad link doesn't throw.
 */
const actionSchema = z.enum(['create', 'join', 'invitation']).catch('join');
/**
 * From top to bottom: 0.35, then a light 0.1, then 0.85 behind the composer, so that white text
 * stays readable on the picture.
 */
const SHADE = ['rgba(12, 6, 32, 0.35)', 'rgba(12, 6, 32, 0.1)', 'rgba(12, 6, 32, 0.85)'];

export function RealtimeCallRoomScreen() {
  const { t } = useTranslation('realtimeCall');
  const params = useLocalSearchParams();
  const userId = useUserId();
  const action = actionSchema.parse(firstParam(params.action));
  const sessionId = normalizeRealtimeCallSessionId(firstParam(params.sessionId));
  // The effect's cleanup is whatever the hold returns, so a changed session id ends the old hold
  // before the new one begins. It sits here and not in CallRoom, which isn't mounted without a
  // user.
  useEffect(() => holdRealtimeCallRoom(sessionId), [sessionId]);

  // The key joins user and session, so a change of either remounts CallRoom, and no state of the
  // previous call, such as an open exit dialog, carries over. Picture and gradient come first in
  // order to lie beneath it.
  return (
    <View style={styles.screen} testID="realtime-call-room-screen">
      <Stack.Screen options={{ title: t('screen.title') }} />
      <Picture source={sharedAssets.realtimeCallRoomBackground} style={styles.backdrop} />
      <Gradient colors={SHADE} {...DOWNWARDS} style={styles.backdrop} />
      {userId && <CallRoom key={`${userId}:${sessionId}`} action={action} sessionId={sessionId} />}
    </View>
  );
}

/**
 * The session hook is called here once. Children get its state as props, so they share one call
 * instead of opening their own.
 */
function CallRoom(route: CallRoute) {
  const { t } = useTranslation('realtimeCall');
  const { top, bottom } = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const session = useRealtimeCallSession(route);
  // The caller knows whom they have called before the session is there.
  const callee = useKnownCallee();
  // The session's own role wins. Until it is known, a known callee means that this user is the
  // caller; with neither, the role stays undefined.
  const call = { ...session, role: session.role ?? (callee && 'caller') };
  const { sessionId, connectionState, consultation, failure, endSessionLocally } = call;
  const isExiting = isExitingConnectionState(connectionState);
  // An undefined role counts as 'user' here, though the composer's `isCustomer` is true just for a
  // definite 'caller'.
  const viewerRole = call.role === 'callee' ? 'master' : 'user';
  // Chat is switched off as soon as the call is on its way out, before the room itself closes.
  const chat = useRealtimeCallChat({ enabled: !isExiting, sessionId, viewerRole });

  const [isExitAsked, setExitAsked] = useState(false);
  const hangUp = useCallback(
    () => void endSessionLocally(true, { reason: 'user_hangup' }),
    [endSessionLocally],
  );
  // Under another page, nobody reads that the call is over, and the next one would wait for this room to close.
  const isLeftOver = failure === 'gone' && !isFocused;
  // In a focused room a 'gone' call isn't hung up here: RoomFailure shows its message and waits
  // for the leave button.
  useEffect(() => {
    if (isLeftOver) hangUp();
  }, [isLeftOver, hangUp]);
  // The first press opens the dialog. When the call is already exiting there is nothing left to
  // ask, so it hangs up at once.
  const exit = useCallback(() => (isExiting ? hangUp() : setExitAsked(true)), [isExiting, hangUp]);
  // Returning true consumes the key, so the system doesn't pop the page while the call goes on.
  // The subscription is dropped under another page and while the dialog is asked for, which leaves
  // the key to them.
  useEffect(() => {
    if (!isFocused || isExitAsked) return;
    return subscribeBackKey(() => {
      exit();
      return true;
    });
  }, [isFocused, isExitAsked, exit]);

  // What a nameless counterpart is called depends on who is looking: a master sees the peer
  // wording, everyone else the one for a master.
  const fallbackName = t(viewerRole === 'master' ? 'chat.participantPeer' : 'room.masterFallbackName');
  // The session's counterpart comes before the callee known from the invitation. A name of blanks
  // trims to '' and falls back too, so the header, captions and chat get a name to show.
  const known = call.counterpart ?? callee;
  const counterpart = { name: known?.name.trim() || fallbackName, avatarUrl: known?.avatarUrl };

  // A 'gone' failure removes portraits, captions, chat and composer, and its message takes their
  // space. Other failures appear as a card above them, so the conversation stays in view during a
  // retry. The status bar is set just while focused, so as not to override the page on top. The
  // exit dialog closes by itself once the state is 'ended'.
  return (
    <KeyboardLiftedView coveredHeight={bottom} style={styles.fills}>
      {isFocused && <StatusBar barStyle="light-content" />}
      <View style={[styles.column, { paddingTop: top + 8, paddingBottom: bottom + 12 }]}>
        <RoomHeader
          {...counterpart}
          connectionState={connectionState}
          captions={call.captions}
          onExit={exit}
        />
        <RoomStatus call={call} />
        {connectionState === 'error' && failure && (
          <RoomFailure failure={failure} onRetry={call.retry} onLeave={hangUp} />
        )}
        {failure !== 'gone' && (
          <>
            <CallPortraits captions={call.captions} counterpartAvatarUrl={counterpart.avatarUrl} />
            <CaptionCard captions={call.captions} counterpartName={counterpart.name} />
            <ChatCard chat={chat} sessionId={sessionId} counterpart={counterpart} />
            <RoomComposer
              chat={chat}
              isCustomer={call.role === 'caller'}
              isEnding={isExiting}
              isMuted={call.isMuted}
              onToggleMute={call.toggleMute}
            />
          </>
        )}
      </View>
      {sessionId && consultation && (
        <ContinuationDecision
          call={call}
          sessionId={sessionId}
          consultation={consultation}
          counterpartName={counterpart.name}
        />
      )}
      <ExitConfirmation
        call={call}
        visible={isExitAsked && connectionState !== 'ended'}
        onCancel={() => setExitAsked(false)}
        onConfirm={hangUp}
      />
    </KeyboardLiftedView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: CALL_COLORS.night },
  backdrop: { position: 'absolute', width: '100%', height: '100%' },
  fills: { flex: 1 },
  column: { flex: 1, gap: 8, paddingHorizontal: 16 },
});
