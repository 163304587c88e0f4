/*
 * Shows the dialog for the moment when free time is over and someone must choose between paying on
 * and leaving. The side that can continue sees the price and two buttons, the other side a waiting
 * text, and both see the countdown. The dialog decides nothing itself: visibility and status come
 * in as props, and presses go out through the callbacks. A countdown that reaches zero calls none
 * of them, so closing the dialog at the deadline is up to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { ModalLayer } from '@/ui/overlays/Portal';
import { Coin } from '@/ui/pictures/Coin';
import { Glyph } from '@/ui/pictures/Glyph';
import { call } from '@/ui/pictures/glyphs/call';
import { Text } from '@/ui/text/Text';
import {
  ButtonRow,
  CardDialog,
  DialogAlert,
  DialogText,
  DialogTitle,
  HALF_ROW,
} from '../dialog/dialog-parts';
import { PillButton } from '../dialog/PillButton';
import { formatRemainingTime } from './free-time';
import { useServerDeadlineCountdown } from './use-server-deadline-countdown';

const LIVE_GREEN = '#14B85A';

/**
 * While processing, both buttons are disabled and a note is shown. With insufficient_balance an
 * alert appears and the continue button gives way to one for recharging.
 */
type NewcomerContinuationStatus = 'idle' | 'processing' | 'insufficient_balance';

interface DecisionModalProps {
  visible: boolean;
  // True on the caller's side; the master only waits.
  canContinue: boolean;
  decisionEndsAt: string;
  /**
   * Must be the server time that belongs with decisionEndsAt, since the countdown is measured from
   * the gap between the two.
   */
  serverNow: string;
  freeDurationMinutes: number;
  masterName: string;
  /**
   * Already formatted for display, and shown only where canContinue is true.
   */
  priceText: string;
  status: NewcomerContinuationStatus;
  onContinue: () => void;
  onRecharge: () => void;
  /**
   * Called by the leave button and also when the layer asks to be closed. Where canContinue is
   * false there are no buttons, so the close request is the one way this dialog reaches it.
   */
  onAutoLeave: () => void;
}

export function NewcomerContinuationDecisionModal(props: DecisionModalProps) {
  const { visible, canContinue, status, onAutoLeave } = props;
  const { t } = useTranslation('newcomerConsultation');
  // A hidden dialog passes null, which leaves the countdown at 0 with no timer running. Turning
  // visible anchors the deadline and starts the ticking.
  const { remainingMs } = useServerDeadlineCountdown({
    deadlineAt: visible ? props.decisionEndsAt : null,
    serverNow: props.serverNow,
  });
  const isProcessing = status === 'processing';
  // One word picks the label, the test id, the analytics name and the handler, so these four stay
  // in step. For example, insufficient_balance gives recharge, hence newcomer-decision-recharge
  // and onRecharge. While processing the word is continue, so the button keeps that label as it is
  // disabled.
  const action = status === 'insufficient_balance' ? 'recharge' : 'continue';

  return (
    <ModalLayer visible={visible} onRequestClose={onAutoLeave}>
      <CardDialog onDark testID="newcomer-continuation-decision-modal">
        <View style={styles.row}>
          <View style={styles.dot} />
          <Text
            role="timer"
            variant="subhead"
            weight="semiBold"
            style={styles.countdown}
            testID="newcomer-decision-countdown"
          >
            {formatRemainingTime(remainingMs)}
          </Text>
        </View>
        <DialogTitle>{t('decision.title', { count: props.freeDurationMinutes })}</DialogTitle>
        <DialogText>{t('decision.body', { name: props.masterName })}</DialogText>
        {canContinue ? (
          <View style={[styles.row, styles.price]}>
            <Glyph of={call} size={16} color={DARK_SHEET.accent} />
            <Text variant="footnote" weight="regular" style={styles.priceText}>
              {t('decision.voiceCall')}
            </Text>
            <View style={styles.amount}>
              <Coin size={18} testID="newcomer-decision-coin" />
              <Text variant="footnote" weight="semiBold" style={styles.priceText}>
                {props.priceText}
              </Text>
            </View>
          </View>
        ) : (
          <DialogText>{t('decision.masterWaiting')}</DialogText>
        )}
        {status === 'insufficient_balance' && (
          <DialogAlert testID="newcomer-decision-insufficient">{t('decision.insufficient')}</DialogAlert>
        )}
        {isProcessing && (
          <DialogText testID="newcomer-decision-processing">{t('decision.processing')}</DialogText>
        )}
        {canContinue && (
          <ButtonRow>
            <PillButton
              analytics="newcomer-consultation.decision.auto-leave"
              testID="newcomer-decision-auto-leave"
              look="outlined"
              label={t('decision.autoLeave')}
              disabled={isProcessing}
              onPress={onAutoLeave}
              style={HALF_ROW}
            />
            <PillButton
              analytics={`newcomer-consultation.decision.${action}`}
              testID={`newcomer-decision-${action}`}
              tapGroup="newcomer-decision"
              label={t(`decision.${action}`)}
              disabled={isProcessing}
              disabledOpacity={0.55}
              onPress={action === 'recharge' ? props.onRecharge : props.onContinue}
              style={HALF_ROW}
            />
          </ButtonRow>
        )}
      </CardDialog>
    </ModalLayer>
  );
}

/**
 * Digits of equal width and a minimum width keep the countdown from shifting sideways as the
 * seconds change. The row style serves both the countdown and the price line, and wraps when a
 * translation is too long for one line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: 6,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: LIVE_GREEN },
  countdown: { minWidth: 44, color: DARK_SHEET.text, fontVariant: ['tabular-nums'] },
  price: { padding: 10, borderRadius: 14, backgroundColor: DARK_SHEET.raised },
  amount: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  priceText: { flexShrink: 1, color: DARK_SHEET.text },
});
