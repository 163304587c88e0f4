import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { TalkConversation } from '../use-talk-conversation';
import { useErrorText } from './use-error-text';

/** Why nothing can be asked here. */
export function TalkNotice({ whyNotAsk }: Pick<TalkConversation, 'whyNotAsk'>) {
  const { t } = useTranslation('chat');
  if (whyNotAsk === 'readOnly') return <Text style={styles.notice}>{t('dialogue.readOnly')}</Text>;
  if (whyNotAsk !== 'agentUnavailable') return null;
  return (
    <Text style={styles.notice} testID="chat-agent-unavailable">
      {t('dialogue.agentUnavailable')}
    </Text>
  );
}

interface TalkFootnotesProps {
  handoff: TalkConversation['handoff'];
  inlineError: string | null;
}

/** Stands under the composer. */
export function TalkFootnotes({ handoff, inlineError }: TalkFootnotesProps) {
  const { t } = useTranslation('chat');
  const getErrorText = useErrorText();
  return (
    <View style={styles.footnotes}>
      {handoff.phase === 'verifying' && (
        <Pressable
          accessibilityRole="button"
          analytics="chat.talk.verify_handoff"
          hitSlop={8}
          onPress={handoff.verifyPendingOperation}
          testID="talk-handoff-verify"
        >
          <Text style={styles.link}>{t('talk.verifyHandoff')}</Text>
        </Pressable>
      )}
      {handoff.errorCode && (
        <Text role="alert" style={styles.error}>
          {getErrorText(handoff.errorCode)}
        </Text>
      )}
      {inlineError && (
        <Text role="alert" style={styles.error}>
          {inlineError}
        </Text>
      )}
      <Text style={styles.disclaimer}>{t('disclaimer')}</Text>
    </View>
  );
}

const line = {
  fontFamily: FONT_FAMILY.poppinsRegular,
  fontSize: 13,
  lineHeight: 20,
  textAlign: 'center',
} as const;

const styles = StyleSheet.create({
  notice: { ...line, marginHorizontal: 16, color: PALETTE.brandDeep },
  footnotes: { alignItems: 'center', gap: 4, paddingHorizontal: 16 },
  link: { ...line, color: PALETTE.brand },
  error: { ...line, color: PALETTE.danger },
  disclaimer: { ...line, color: PALETTE.inkMuted, fontSize: 11, lineHeight: 16 },
});
