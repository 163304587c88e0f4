/*
 * Lets the user report and block the other side of a conversation, or lift their own block. The
 * two block flags choose what is drawn: an own block gives the unblock text, no block gives the
 * button that opens the report form, and a block by the other side alone gives neither. Reason and
 * details live in this component's state, while the modal shows them and calls back. Both requests
 * go through a single-flight wrapper and end in a toast.
 */
import type { DirectConversation, DirectMessageReportReason } from '@orlavo/shared-types/direct-message';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MasterChatReportModal } from '@/features/safety/public/report-modal';
import {
  resolveAccountBlockLimitMessage,
  unblockMaster,
  unblockUser,
} from '@/features/safety/public/service';
import { appI18n, useTranslation } from '@/i18n';
import { showErrorToast, showSuccessToast } from '@/store/toast.store';
import { GlassIconButton } from '@/ui/buttons/GlassIconButton';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { ellipsisHorizontal } from '@/ui/pictures/glyphs/ellipsis-horizontal';
import { Pressable } from '@/ui/press/Pressable';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { Text } from '@/ui/text/Text';
import { useReportAndBlockDirectConversation } from '../server/mutations';

const COMMON_REASONS = ['harassment', 'sexual_content', 'hate_or_abuse', 'spam', 'other'] as const;
/**
 * Keyed by the conversation's kind and spread into the modal as props, so the field names must
 * match the modal's. The two lists differ only in their first code.
 */
const REPORTS = {
  direct_user: {
    titleKey: 'detail.safety.reportUserModalTitle',
    reasonOptions: ['suspected_fraud', ...COMMON_REASONS],
  },
  master_auto_reply: {
    titleKey: 'detail.safety.reportModalTitle',
    reasonOptions: ['fraud', ...COMMON_REASONS],
  },
} as const;

interface SafetyActionProps {
  conversation: DirectConversation;
  refetch(): Promise<unknown>;
}

/** The header's action: report and block, or unblock. */
export function SafetyAction({ conversation, refetch }: SafetyActionProps) {
  const { id, kind, target, blockedByMe, blockedByTarget } = conversation;
  const { t } = useTranslation('chat');
  const [isReporting, setReporting] = useState(false);
  const [reason, setReason] = useState<DirectMessageReportReason>('harassment');
  const [details, setDetails] = useState('');
  const { mutateAsync: reportAndBlock } = useReportAndBlockDirectConversation(id);

  // The form closes and its details are cleared only after success. A failure leaves it open with
  // the text in place for another try.
  const report = useAsyncSingleFlight(async () => {
    try {
      // Details of nothing but spaces are left out: '  ' trims to '', which becomes undefined,
      // while ' rude ' is sent as 'rude'.
      await reportAndBlock({ reasonCode: reason, details: details.trim() || undefined });
      setReporting(false);
      setDetails('');
      showSuccessToast(t('directMessaging.report.success'));
    } catch (error) {
      // The text for a reached block limit lives in the 'party' namespace, while t is bound to
      // 'chat'. An error that the resolver has no message for gets the general text.
      const limit = resolveAccountBlockLimitMessage(error, () =>
        appI18n.t('party:voiceRoom.errors.blacklistLimitReached'),
      );
      showErrorToast(limit ?? t('directMessaging.report.failed'));
    }
  });

  const unblock = useAsyncSingleFlight(async () => {
    try {
      // A master is unblocked by masterId. Where that is missing, the target's userId is used, as
      // with a user.
      if (kind === 'master_auto_reply' && target.masterId) await unblockMaster(target.masterId);
      else await unblockUser(target.userId);
      // Awaited before the toast, so the button stays disabled until the conversation has been
      // asked for again.
      await refetch();
      showSuccessToast(t('directMessaging.unblock.success'));
    } catch {
      showErrorToast(t('directMessaging.unblock.failed'));
    }
  });

  // The modal stands outside both conditions, so a block flag that changes under an open form
  // doesn't unmount it.
  return (
    <>
      {blockedByMe && (
        <Pressable
          accessibilityRole="button"
          analytics="direct-messaging.unblock_account"
          disabled={unblock.isRunning}
          hitSlop={12}
          onPress={() => void unblock.run()}
        >
          <Text variant="footnote" weight="semiBold" style={styles.unblock}>
            {t('directMessaging.unblock.action')}
          </Text>
        </Pressable>
      )}
      {!blockedByMe && !blockedByTarget && (
        <GlassIconButton
          accessibilityLabel={t('directMessaging.report.action')}
          analytics="direct-messaging.open_report_and_block"
          onPress={() => setReporting(true)}
        >
          <Glyph of={ellipsisHorizontal} size={20} color={PALETTE.ink} />
        </GlassIconButton>
      )}
      <MasterChatReportModal<DirectMessageReportReason>
        {...REPORTS[kind]}
        alsoBlocks
        visible={isReporting}
        reason={reason}
        details={details}
        isSubmitting={report.isRunning}
        onSelectReason={setReason}
        onChangeDetails={setDetails}
        onSubmit={() => void report.run()}
        onClose={() => setReporting(false)}
      />
    </>
  );
}

const styles = StyleSheet.create({ unblock: { color: PALETTE.brand, textAlign: 'right' } });
