/*
 * Reads the session from the route and joins the room's state to its header, progress, message
 * list, composer and dialogs. The room hook is the one source: its side decides between the
 * master's and the customer's view, and its consultation state decides what is still open. The
 * end, report and review flows each take the room and give back the props of their own dialog. One
 * permission check is shared by the context choice, the list and the composer.
 */
import { Stack, useLocalSearchParams } from 'expo-router';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { firstParam } from '@/core/route-params';
import { MasterChatReportModal } from '@/features/safety/public/report-modal';
import { requireCurrentPersonalProfile } from '@/features/user-profile/public/requirement';
import { useTranslation } from '@/i18n';
import { KeyboardLiftedView } from '@/platform/keyboard';
import type { TranscriptListHandle } from '@/ui/lists/TranscriptList';
import { AppBackground } from '@/ui/look/AppBackground';
import { ConfirmationModal } from '@/ui/overlays/ConfirmationModal';
import { goBackOr, useLeaveWhenDone } from '@/ui/page/go-back';
import { Empty } from '@/ui/states/Empty';
import { useAlertsAfterReply } from '../pending-orders/use-pending-alerts';
import { ConsultationProgress } from './ConsultationProgress';
import { Composer } from './composer/Composer';
import { ContextPickers } from './composer/ContextPickers';
import { useContextChoice } from './composer/use-context-choice';
import { MasterChatReviewModal } from './flows/MasterChatReviewModal';
import { useEndFlow } from './flows/use-end-flow';
import { useReportFlow } from './flows/use-report-flow';
import { useReviewFlow } from './flows/use-review-flow';
import { MessageList } from './list/MessageList';
import { getConsultationStatus } from './progress';
import { RoomHeader } from './RoomHeader';
import { useMasterChatRoom } from './state/use-master-chat-room';

/**
 * Used by the back button and by the leave that follows a submitted review.
 */
const PARENT = '/(tabs)/party';
const handleBack = () => goBackOr(PARENT);

/** The room of a text consultation, for its customer and for its master. */
export function MasterChatScreen() {
  const { t } = useTranslation('party');
  const { top } = useSafeAreaInsets();
  const params = useLocalSearchParams<{ sessionId?: string; openReview?: string }>();
  // An absent or blank id leads to the empty page, whose header has a back button but no action. A
  // usable id is also the key of Room, so another session mounts a new one and no half-written
  // text moves from one conversation to the next.
  const sessionId = firstParam(params.sessionId)?.trim();
  return (
    <AppBackground>
      <Stack.Screen options={{ title: t('detail.methods.textChat') }} />
      <View style={[styles.fill, { paddingTop: top }]} testID="master-chat-screen">
        {sessionId ? (
          <Room key={sessionId} sessionId={sessionId} opensReview={firstParam(params.openReview) === '1'} />
        ) : (
          <>
            <RoomHeader name={null} status={null} isTyping={false} action={null} onBack={handleBack} />
            <Empty title={t('detail.states.missing')} />
          </>
        )}
      </View>
    </AppBackground>
  );
}

function Room({ sessionId, opensReview }: { sessionId: string; opensReview: boolean }) {
  const { bottom } = useSafeAreaInsets();
  const room = useMasterChatRoom({ sessionId });
  const { side, consultationState: state } = room;
  const isMasterView = side === 'master';
  // Stays null until the consultation state has come.
  const status = state && getConsultationStatus(state);
  // True for a master once the status is known and is no longer 'waiting_reply'. A null status
  // must not count as an answer, or each opening of the room would ask for the alerts too early.
  // For a customer it is false throughout.
  useAlertsAfterReply(isMasterView && status !== null && status !== 'waiting_reply');
  // A state that hasn't come yet is not inactive, so the composer isn't shown as closed while the
  // room loads. The header's action is held back in that time by the missing session.
  const isConsultationInactive = state !== null && state.order.status !== 'ACTIVE';
  // A master passes at once. Anybody else is first asked for a personal profile, and even with one
  // passes only as the customer, so the answer is no while the side is unknown. The callback
  // changes with the side alone.
  const ensureRoomActionAllowed = useCallback(
    () => side === 'master' || (requireCurrentPersonalProfile() && side === 'customer'),
    [side],
  );

  const list = useRef<TranscriptListHandle>(null);
  // The choice is made for both sides, as hooks must run in the same order on each render; a
  // master's composer is simply given null in its place.
  const choice = useContextChoice(ensureRoomActionAllowed);
  const end = useEndFlow(room);
  const report = useReportFlow(room);
  const review = useReviewFlow(room, { sessionId, opensReview, onSubmitted: useLeaveWhenDone(PARENT) });
  // The header starts this one flow, yet both stay mounted: the message list can start a report
  // for a customer as well, so its dialog has to be there on either side.
  const flow = isMasterView ? report : end;

  return (
    <>
      <ContextPickers choice={choice}>
        <RoomHeader
          name={room.counterpart?.name}
          status={status}
          isTyping={room.isCounterpartTyping}
          action={{
            kind: isMasterView ? 'reportAndBlock' : 'end',
            disabled: flow.isRunning || isConsultationInactive || !room.session,
            // Calls start with no argument. The list hands the same report.start on directly, so
            // whatever a press might pass along must not reach it as if it were a message.
            onPress: () => flow.start(),
          }}
          onBack={handleBack}
        />
        {state ? <ConsultationProgress state={state} /> : <View style={styles.progress} />}
        <KeyboardLiftedView coveredHeight={bottom} style={styles.fill}>
          <MessageList ref={list} room={room} isAllowed={ensureRoomActionAllowed} onReport={report.start} />
          <Composer
            room={room}
            choice={isMasterView ? null : choice}
            isClosed={isConsultationInactive || room.isEndingConsultation}
            isAllowed={ensureRoomActionAllowed}
            onSend={() => list.current?.goToEnd()}
          />
        </KeyboardLiftedView>
      </ContextPickers>
      <MasterChatReviewModal {...review} />
      <ConfirmationModal {...end.confirmation} />
      <MasterChatReportModal {...report.modal} />
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Kept free for the replies that are left, which come a moment after the page.
  progress: { height: 42 },
});
