/*
 * Keeps the state of the report form and sends the report. Starting with a message resets the form
 * and opens it; submitting gathers the conversation up to that message and posts it with the
 * reason and details. Success closes the form and shows a toast, while a failure shows a dialog
 * and leaves the form open with its input, ready for another try.
 */
import type { ChatAnalysisMode, ChatFortuneMode } from '@orlavo/shared-types/chat';
import type { AiResponseReportMessage, AiResponseReportReason } from '@orlavo/shared-types/safety';
import { useState } from 'react';
import { reportAiResponse } from '@/features/safety/public/service';
import { useTranslation } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { showToast } from '@/store/toast.store';
import { useAsyncSingleFlight } from '@/ui/press/Pressable';
import type { RenderedMessage } from '../../dialogue/timeline/rendered-message';

const MAX_MESSAGES = 12;

interface GenerationContext {
  fortuneMode: ChatFortuneMode | null;
  mode: ChatAnalysisMode | null;
  profileIds: readonly string[];
  deepThinking: boolean;
  locale: string;
}

/** Reports one answer, together with what was said before it. */
export function useAnswerReport(getMessages: () => readonly RenderedMessage[], context: GenerationContext) {
  const { t } = useTranslation('chat');
  const [reported, setReported] = useState<RenderedMessage | null>(null);
  const [reason, onSelectReason] = useState<AiResponseReportReason>('other');
  const [details, onChangeDetails] = useState('');
  const onClose = () => setReported(null);

  const { run, isRunning } = useAsyncSingleFlight(async (message: RenderedMessage) => {
    // The rest, deepThinking and locale, is sent only along with the modes: if either mode is
    // null, the spread below adds no generationContext at all.
    const { fortuneMode, mode, profileIds, ...surroundings } = context;
    const messages = getMessages();
    // One past the reported message, so the slice includes it and nothing said later. An unknown
    // id gives -1 + 1 = 0 and thus an empty conversation. Blank messages are dropped before the
    // last 12 are taken: with the answer at index 20 and one blank before it, 20 remain and the
    // newest 12 go out.
    const end = messages.findIndex(({ id }) => id === message.id) + 1;
    try {
      await reportAiResponse({
        messageId: message.id,
        responseText: message.text.trim(),
        conversation: messages.slice(0, end).filter(hasText).slice(-MAX_MESSAGES).map(describe),
        ...(fortuneMode &&
          mode && {
            generationContext: { fortuneMode, mode, profileIds: [...profileIds], ...surroundings },
          }),
        reasonCode: reason,
        details: details.trim() || undefined,
      });
      onClose();
      showToast({ variant: 'success', message: t('report.successBody') });
    } catch {
      showDialog({
        title: t('report.errorTitle'),
        message: t('report.errorBody'),
        buttons: [{ text: t('talk.close') }],
      });
    }
  });

  return {
    start(message: RenderedMessage) {
      onSelectReason('other');
      onChangeDetails('');
      setReported(message);
    },
    modal: {
      visible: reported !== null,
      reason,
      onSelectReason,
      details,
      onChangeDetails,
      isSubmitting: isRunning,
      // Does nothing while no message is being reported.
      onSubmit: () => void (reported && run(reported)),
      onClose,
    },
  };
}

const hasText = ({ text }: RenderedMessage) => text.trim() !== '';

const describe = ({ id, role, text, status, createdAt }: RenderedMessage): AiResponseReportMessage => ({
  messageId: id,
  role,
  text,
  // A cut answer has no name of its own there.
  status: status === 'incomplete' ? undefined : status,
  createdAt,
});
