/*
 * Draws the voice side of the consult page from the master and the result of the voice hook.
 * `isFree` shapes it throughout: it adds the voucher and the billing summary, takes the price off
 * the start button and changes its label. These parts keep no state of their own; presses go to
 * `voice.start`, the agreement or the reminder.
 */
import { Image, StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { newcomerConsultationAssets } from '@/features/newcomer-consultation/public/assets';
import { useTranslation } from '@/i18n';
import { Card } from '@/ui/form/Section';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { checkmarkCircle } from '@/ui/pictures/glyphs/checkmark-circle';
import { Text } from '@/ui/text/Text';
import type { PartProps } from '../ConsultPage';
import { NOTICES, Notices, openServiceAgreement, PaymentRow, StartButton, Title } from '../common-parts';
import { AvailabilityReminder } from './AvailabilityReminder';
import type { VoiceConsult } from './use-voice-consult';

/**
 * `area` is used for the start button's analytics name alone, so the other parts take these props
 * without it.
 */
interface VoiceProps extends PartProps {
  voice: VoiceConsult;
}

/**
 * Values for the placeholders in the newcomer texts: the free minutes, then the price and its unit
 * for the time after them. Voucher and summary both take them from here, so the two can't name
 * different terms.
 */
const offerOf = ({ master, voice }: Omit<VoiceProps, 'area'>) => ({
  count: voice.freeMinutes,
  price: formatCoins(master.voicePrice),
  unit: master.voiceUnit,
});

/**
 * `balance` is undefined until the billing data is there, and goes to `formatCoins` as it is. The
 * payment row stays below the voucher in a free call too, since the minutes after the free ones
 * are charged.
 */
export function VoiceBody({ balance, ...props }: Omit<VoiceProps, 'area'> & { balance?: number }) {
  const { t } = useTranslation('party');
  return (
    <>
      {props.voice.isFree && <Voucher {...props} />}
      <Title>{t('detail.voiceConsult.paymentTitle')}</Title>
      <PaymentRow
        name={t('detail.voiceConsult.orlavocoin')}
        balance={t('detail.voiceConsult.balance', { amount: formatCoins(balance) })}
      />
    </>
  );
}

/**
 * Mounted only when the call is free. The pill names the free duration and the line below it what
 * follows; both get the whole offer, and each text picks the values it needs.
 */
function Voucher(props: Omit<VoiceProps, 'area'>) {
  const { t } = useTranslation('newcomerConsultation');
  const offer = offerOf(props);
  return (
    <View style={styles.voucher} testID="master-chat-consult-newcomer-voucher">
      <Image
        aria-hidden
        source={newcomerConsultationAssets.voucherIcon}
        resizeMode="contain"
        style={styles.voucherIcon}
      />
      <View style={styles.grow}>
        <View style={styles.voucherHead}>
          <Text variant="footnote" weight="semiBold" style={styles.brand}>
            {t('consult.voucherTitle')}
          </Text>
          <Text variant="caption2" weight="semiBold" style={styles.pill}>
            {t('consult.voucherDuration', offer)}
          </Text>
        </View>
        <Text variant="caption1" weight="regular" style={styles.note}>
          {t('consult.voucherAfter', offer)}
        </Text>
      </View>
    </View>
  );
}

function BillingSummary(props: Omit<VoiceProps, 'area'>) {
  const { t } = useTranslation('newcomerConsultation');
  const offer = offerOf(props);
  // Each pair holds the key of a stretch of the call and the key of its cost. With 5 free minutes
  // the first row is about those 5 and the second about the rate after them. `as const` keeps the
  // keys literal for `t`. The first of each pair is also the React key, so it must not repeat.
  const rows = [
    ['consult.firstMinutes', 'consult.freeWithVoucher'],
    ['consult.afterMinutes', 'consult.paidRate'],
  ] as const;
  return (
    <Card style={styles.summary} testID="master-chat-consult-newcomer-billing-summary">
      <Title>{t('consult.billingSummary')}</Title>
      {rows.map(([when, cost]) => (
        <View key={when} style={styles.row}>
          <Text variant="footnote" weight="regular" style={styles.note}>
            {t(when, offer)}
          </Text>
          <Text variant="footnote" weight="semiBold" style={[styles.grow, styles.brand, styles.cost]}>
            {t(cost, offer)}
          </Text>
        </View>
      ))}
    </Card>
  );
}

/**
 * The summary comes with a free call only, the notices and the agreement with every call. The
 * agreement sentence is split into three texts so that just the name in the middle can be pressed,
 * while a translation can still put words before and after it.
 */
export function VoiceDetails(props: Omit<VoiceProps, 'area'>) {
  const { t } = useTranslation('party');
  return (
    <>
      {props.voice.isFree && <BillingSummary {...props} />}
      <Notices
        title={t('detail.voiceConsult.noticeTitle')}
        notices={NOTICES.map((key) => t(`detail.voiceConsult.${key}`))}
      >
        <View style={styles.row}>
          <Glyph of={checkmarkCircle} size={16} color={PALETTE.brand} />
          <Text variant="footnote" weight="regular" style={[styles.grow, styles.note]}>
            {t('detail.voiceConsult.agreementPrefix')}
            <Text
              variant="footnote"
              weight="semiBold"
              role="link"
              testID="master-chat-consult-agreement-link"
              onPress={openServiceAgreement}
              style={styles.link}
            >
              {t('detail.voiceConsult.agreementName')}
            </Text>
            {t('detail.voiceConsult.agreementSuffix')}
          </Text>
        </View>
      </Notices>
    </>
  );
}

/**
 * A free call shows no price and keeps its own label even while connecting; the connecting label
 * is for paid calls. `isRefused` needs a loaded master, so that one still loading is not shown as
 * refusing calls. The reminder appears only for a loaded master with `takesCallsLater`.
 */
export function VoiceStartButton({ area, master, voice }: VoiceProps) {
  const { t } = useTranslation('party');
  // The free label lives in another namespace than the paid ones, hence the second translator.
  const { t: newcomer } = useTranslation('newcomerConsultation');
  const paidLabel = t(voice.isConnecting ? 'detail.voiceCall.connecting' : 'detail.voiceConsult.consultNow');
  return (
    <>
      <StartButton
        analytics={`${area}.start_voice_call`}
        price={voice.isFree ? undefined : { coins: master.voicePrice, unit: master.voiceUnit }}
        label={voice.isFree ? newcomer('start.freeCall') : paidLabel}
        disabled={!voice.canStart}
        block={master.block}
        isRefused={master.loaded !== null && !master.takesCalls}
        onPress={voice.start}
      />
      {master.loaded && master.takesCallsLater && (
        <View style={styles.reminder}>
          <AvailabilityReminder masterId={master.loaded.id} {...voice.reminder} />
        </View>
      )}
    </>
  );
}

/**
 * `grow` makes a text fill what its row leaves over and wrap there, instead of running past the
 * edge. `overflow: 'hidden'` on the pill clips the text's background to the rounded corners, which
 * iOS does not do by itself.
 */
const styles = StyleSheet.create({
  reminder: { marginTop: 8 },
  grow: { flex: 1 },
  note: { color: PALETTE.inkMuted },
  brand: { color: PALETTE.brandDeep },
  link: { color: PALETTE.brand, textDecorationLine: 'underline' },
  row: { flexDirection: 'row', gap: 6 },
  cost: { textAlign: 'right' },
  summary: { gap: 8 },
  voucher: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderRadius: 14,
    backgroundColor: '#FFF4E0',
  },
  voucherIcon: { width: 40, height: 40 },
  voucherHead: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  pill: {
    paddingHorizontal: 8,
    borderRadius: 9,
    overflow: 'hidden',
    color: PALETTE.white,
    backgroundColor: PALETTE.rose,
  },
});
