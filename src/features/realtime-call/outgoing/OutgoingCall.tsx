import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isFinalRefusal } from '@/core/failure';
import { useLiveRoomHostProfile } from '@/features/master/public/queries';
import { useTranslation } from '@/i18n';
import { usePageHeight } from '@/platform/strip-below';
import { showErrorToast } from '@/store/toast.store';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import {
  expandOutgoingWaiting,
  minimizeOutgoingWaiting,
  moveOutgoingWaitingWindow,
  useKnownCallee,
  useRealtimeCallInvitationStore,
} from '../invitations/invitation.store';
import { cancelCurrentOutgoingRealtimeCallInvitation } from '../invitations/invitation-actions';
import { syncRealtimeCallInvitationSnapshot } from '../invitations/invitation-updates';
import { RealtimeCallOutgoingWaitingModal } from './RealtimeCallOutgoingWaitingModal';
import { RealtimeCallOutgoingWaitingWindow } from './RealtimeCallOutgoingWaitingWindow';
import { useOutgoingWaitingHoldMusic } from './use-outgoing-waiting-hold-music';
import { buildOutgoingWaitingWindowBounds, clampOutgoingWaitingWindowPosition } from './waiting-layout';

interface OutgoingCallProps {
  calleeUserId: string;
  /** In place of those of a paid call. */
  texts?: Record<'title' | 'subtitle' | 'body' | 'cancelError', string>;
  countdownLabel?: string;
  onCancelled?: () => void;
}

/** The caller's wait, over the whole screen or in a small window. */
export function OutgoingCall({ calleeUserId, texts, countdownLabel, onCancelled }: OutgoingCallProps) {
  const { t } = useTranslation('realtimeCall');
  const { width } = useWindowDimensions();
  const height = usePageHeight();
  const { top } = useSafeAreaInsets();
  const presentation = useRealtimeCallInvitationStore((state) => state.outgoingWaitingPresentation);
  const position = useRealtimeCallInvitationStore((state) => state.outgoingWaitingWindowPosition);
  const known = useKnownCallee();
  const { data, isPending } = useLiveRoomHostProfile(calleeUserId, { enabled: !known });
  const found = isPending ? undefined : (data?.profile ?? null);
  const music = useOutgoingWaitingHoldMusic({ enabled: true });

  const cancel = useAsyncSingleFlight(async () => {
    try {
      await cancelCurrentOutgoingRealtimeCallInvitation();
      onCancelled?.();
    } catch (error) {
      // It was answered or is over, and the news is still on its way.
      if (isFinalRefusal(error)) await syncRealtimeCallInvitationSnapshot().catch(() => {});
      if (useRealtimeCallInvitationStore.getState().currentOutgoingInvitation)
        showErrorToast(texts?.cancelError ?? t('invitation.errors.cancelFailed'));
    }
  });

  const shared = {
    callee: known ? { displayName: known.name, avatarUrl: known.avatarUrl } : found,
    title: texts?.title ?? t('invitation.outgoing.title'),
    countdownLabel,
    cancelLabel: t('invitation.actions.cancel'),
    onCancel: cancel.run,
  };

  if (presentation === 'expanded') {
    return (
      <RealtimeCallOutgoingWaitingModal
        {...shared}
        subtitle={texts?.subtitle ?? t('invitation.outgoing.subtitle')}
        minimizeLabel={t('invitation.actions.minimize')}
        holdMusicToggleLabel={t('invitation.outgoing.pauseHoldMusic')}
        holdMusicTogglePausedLabel={t('invitation.outgoing.resumeHoldMusic')}
        isHoldMusicPaused={music.isPaused}
        onMinimize={minimizeOutgoingWaiting}
        onToggleHoldMusic={music.togglePlayback}
      />
    );
  }
  const bounds = buildOutgoingWaitingWindowBounds({ width, height, topInset: top });
  return (
    <RealtimeCallOutgoingWaitingWindow
      {...shared}
      body={texts?.body ?? t('invitation.outgoing.windowBody')}
      expandLabel={t('invitation.actions.expand')}
      bounds={bounds}
      position={clampOutgoingWaitingWindowPosition(position ?? { x: bounds.maxX, y: bounds.maxY }, bounds)}
      onExpand={expandOutgoingWaiting}
      onMove={(x, y) => moveOutgoingWaitingWindow({ x, y })}
    />
  );
}
