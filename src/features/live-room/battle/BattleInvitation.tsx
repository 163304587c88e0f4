/*
 * Shows the invitation held by useBattleInvitation in a ConfirmDialog and sends the host's choice
 * back through answer. The dialog stays up after a failure for as long as the hook keeps the
 * invitation, with the failure text added.
 */
import { ConfirmDialog } from '@/features/live-kit/dialogs/ConfirmDialog';
import { useTranslation } from '@/i18n';
import type { HostedSession } from './battle-request';
import { useBattleInvitation } from './use-battle-invitation';

interface BattleInvitationProps {
  session: HostedSession & { accountId: string };
  isCurrent: () => boolean;
  /** Full size, not minimised. */
  isPresented: boolean;
}

/** Asks the host of a video room whether to accept another host's battle. Key it by its session. */
export function BattleInvitation({ session, isCurrent, isPresented }: BattleInvitationProps) {
  const { t } = useTranslation('livePk');
  // The hook isn't told of isPresented: minimising only hides the dialog, and an invitation that
  // still stands shows again at full size.
  const { invitation, isAnswering, hasFailed, answer } = useBattleInvitation(session, isCurrent);
  return (
    <ConfirmDialog
      visible={isPresented && invitation !== null}
      title={t('invitation')}
      message={t('invitationBody')}
      failure={hasFailed ? t('failed') : undefined}
      cancelText={t('reject')}
      confirmText={t('accept')}
      disabled={isAnswering}
      onCancel={() => void answer('reject')}
      onConfirm={() => void answer('accept')}
      analytics={{ cancel: 'live_streaming.pk.reject', confirm: 'live_streaming.pk.accept' }}
    />
  );
}
