/*
 * Turns the state of the dialogue session into a line of text and a row of buttons, each offering
 * one way to go on. Every possible button is listed with its condition, the list is filtered, and
 * what remains is rendered in that order. Presses go straight to the session's methods, and the
 * next session state decides which buttons are left.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { useIsOffline } from '@/platform/network-state';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { useErrorText } from './notices/use-error-text';
import type { TalkConversation } from './use-talk-conversation';

interface DialoguePillsProps extends Pick<TalkConversation, 'session' | 'fortuneMode'> {
  /** An analysis is under way, and nothing else on the screen says so. */
  isPreparing: boolean;
}

/** What stands between the user and the next question, and the ways on. */
export function DialoguePills({ session, fortuneMode, isPreparing }: DialoguePillsProps) {
  // 'chat' comes first and is the default namespace, so only keys from the other one need the
  // 'common:' prefix.
  const { t } = useTranslation(['chat', 'common']);
  const getErrorText = useErrorText();
  const { activeAnalysis, activeExecution, isStreaming, isStopping, isExecutionUnresolved } = session;
  // Any kind of fortune other than tarot, and none at all, gets the chart wording.
  const interpret = fortuneMode === 'tarot' ? 'dialogue.interpretConfirmed' : 'dialogue.interpretChart';

  const canRetry = session.canRetryUnresolved && !isStreaming;
  // Comparing with true makes a missing execution count as nothing to pay.
  const mustPay = activeExecution?.paymentRequired === true;
  const isOffline = useIsOffline();
  // Once the session reports consultationOnly, an expired analysis no longer counts, and both its
  // notice and its button disappear.
  const isExpired = activeAnalysis?.status === 'expired' && !session.consultationOnly;

  // The conditions are mostly independent, so several buttons can show at once, such as
  // consultation only beside the prepared question. The last entry is the exception: an unresolved
  // execution that needs payment shows the payment button and not the general recovery. The
  // analytics name doubles as the React key, so it has to stay unique in this list.
  const pills = [
    {
      isShown: isExpired,
      label: t('dialogue.consultationOnly'),
      analytics: 'chat.dialogue.consultation_only',
      onPress: () => session.setConsultationOnly(true),
    },
    {
      isShown: session.hasPreparedQuestion && !isStreaming,
      label: t(interpret),
      analytics: 'chat.dialogue.interpret_confirmed',
      onPress: session.sendPreparedQuestion,
    },
    {
      isShown: canRetry,
      label: t('dialogue.retryRequest'),
      analytics: 'chat.dialogue.retry_frozen_request',
      onPress: session.retryUnresolved,
    },
    {
      isShown: mustPay,
      label: t('dialogue.recoverPayment'),
      analytics: 'chat.dialogue.recover_payment',
      onPress: session.recoverPayment,
    },
    {
      // One failure has one way on: this one, where there is no better.
      isShown: isExecutionUnresolved && !isStreaming && !isStopping && !canRetry && !mustPay,
      label: t('dialogue.recoverConversation'),
      analytics: 'chat.dialogue.recover_execution',
      onPress: session.recoverExecution,
    },
  ].filter(({ isShown }) => isShown);

  // An error takes precedence over the expiry notice, and being offline replaces the text of
  // whatever error code there is. The row is left out when it would hold neither spinner nor
  // button.
  return (
    <>
      {session.errorCode && (
        <Text role="alert" style={styles.error}>
          {isOffline ? t('common:states.offline') : getErrorText(session.errorCode)}
        </Text>
      )}
      {isExpired && !session.errorCode && <Text style={styles.notice}>{t('dialogue.expired')}</Text>}
      {(isPreparing || pills.length > 0) && (
        <View style={styles.pills}>
          {isPreparing && (
            <ActivityIndicator
              accessibilityLabel={t('dialogue.errors.ANALYSIS_PREPARING')}
              color={PALETTE.brand}
              size="small"
              testID="chat-analysis-preparing"
            />
          )}
          {pills.map(({ label, analytics, onPress }) => (
            <Pressable
              key={analytics}
              accessibilityRole="button"
              analytics={analytics}
              onPress={() => void onPress()}
              style={styles.pill}
            >
              <Text style={styles.label}>{label}</Text>
            </Pressable>
          ))}
        </View>
      )}
    </>
  );
}

/**
 * Without "as const", textAlign would widen to string, which the text style type does not accept.
 */
const LINE = {
  marginHorizontal: 16,
  fontFamily: FONT_FAMILY.poppinsRegular,
  fontSize: 13,
  lineHeight: 20,
  textAlign: 'center',
} as const;

/**
 * A radius far above half the height gives the pills fully round ends.
 */
const styles = StyleSheet.create({
  error: { ...LINE, color: PALETTE.danger },
  notice: { ...LINE, color: PALETTE.brandDeep },
  pills: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, paddingHorizontal: 16 },
  pill: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 999,
    borderWidth: 1,
    borderColor: '#B98CF2',
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  label: { color: '#6B1FD0', fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 13, lineHeight: 20 },
});
