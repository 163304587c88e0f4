/*
 * Shows the welcome gift as a modal card with the free minutes on a voucher, two buttons, the
 * validity and a close button. It keeps no state: the parent decides when it is visible and learns
 * through callbacks how the user left it. A stretched picture lies behind the content, and an
 * empty box in the picture's proportions sets the least height of the card.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { ModalLayer } from '@/ui/overlays/Portal';
import { Glyph } from '@/ui/pictures/Glyph';
import { close } from '@/ui/pictures/glyphs/close';
import { timeOutline } from '@/ui/pictures/glyphs/time-outline';
import { Pressable } from '@/ui/press/Pressable';
import { Text, type TextProps } from '@/ui/text/Text';
import { newcomerConsultationAssets } from '../assets';
import { Backdrop } from '../dialog/dialog-parts';
import { PillButton } from '../dialog/PillButton';

interface WelcomeModalProps {
  visible: boolean;
  /**
   * Shown as it is, so the caller has to round it to whole minutes.
   */
  freeDurationMinutes: number;
  /**
   * Passed to the translation as its count, so the text can choose a plural form by it.
   */
  validityHours: number;
  onConsultNow: () => void;
  /**
   * Kept apart from onClose so that a parent can tell the button from the cross, though
   * NewcomerOffer treats both as a dismissal.
   */
  onMaybeLater: () => void;
  /**
   * Called by the cross and also when the modal layer itself asks to be closed.
   */
  onClose: () => void;
}

/**
 * Shrinks a text to as little as 70% to make it fit its lines. The defaults stand before the
 * caller's props, so the voucher label can ask for three lines instead of two. The style is
 * merged, so a note keeps the centring but replaces the colour.
 */
const Fitted = ({ style, ...props }: TextProps) => (
  <Text
    numberOfLines={2}
    adjustsFontSizeToFit
    minimumFontScale={0.7}
    {...props}
    style={[styles.text, style]}
  />
);

/**
 * The empty shape and the content are both as wide as the card and stand in one row. The shape's
 * margin of -100% gives its width back, so the content lies over it and the taller of the two sets
 * the card's height. The minutes and their unit are nested texts, which makes them flow as one
 * line in two sizes. The close button comes last to lie above the content.
 */
export function NewcomerBenefitWelcomeModal({
  visible,
  freeDurationMinutes,
  validityHours,
  onConsultNow,
  onMaybeLater,
  onClose,
}: WelcomeModalProps) {
  const { t } = useTranslation('newcomerConsultation');
  return (
    <ModalLayer visible={visible} onRequestClose={onClose}>
      <Backdrop testID="newcomer-welcome-modal">
        <View style={styles.card}>
          <Image
            aria-hidden
            source={newcomerConsultationAssets.welcomeModalBackground}
            resizeMode="stretch"
            style={styles.background}
            testID="newcomer-welcome-background"
          />
          <View style={styles.shape} />
          <View style={styles.content} testID="newcomer-welcome-content">
            <View>
              <Fitted role="heading" variant="title3" weight="bold">
                {t('welcome.title')}
              </Fitted>
              <Fitted variant="footnote" style={styles.note}>
                {t('welcome.eyebrow')}
              </Fitted>
            </View>
            <View style={styles.voucher}>
              <Text variant="largeTitle" weight="bold" style={styles.minutes}>
                {freeDurationMinutes}
                <Text variant="footnote" weight="semiBold" style={styles.minutes}>
                  {` ${t('welcome.minutes')}`}
                </Text>
              </Text>
              <View style={styles.divider} />
              <Fitted variant="footnote" weight="semiBold" numberOfLines={3} style={styles.voucherLabel}>
                {t('welcome.voucher')}
              </Fitted>
            </View>
            <Fitted variant="footnote" style={styles.note}>
              {t('welcome.body')}
            </Fitted>
            <View>
              <PillButton
                analytics="newcomer-consultation.welcome.consult-now"
                testID="newcomer-welcome-consult-now"
                label={t('welcome.consultNow')}
                onPress={onConsultNow}
              />
              <PillButton
                analytics="newcomer-consultation.welcome.maybe-later"
                testID="newcomer-welcome-maybe-later"
                look="plain"
                label={t('welcome.maybeLater')}
                onPress={onMaybeLater}
              />
              <View style={styles.validity}>
                <Glyph of={timeOutline} size={14} color={PALETTE.inkMuted} />
                <Text variant="caption1" style={styles.note}>
                  {t('welcome.validity', { count: validityHours })}
                </Text>
              </View>
            </View>
          </View>
          <Pressable
            role="button"
            aria-label={t('common.close')}
            analytics="newcomer-consultation.welcome.close"
            testID="newcomer-welcome-close"
            hitSlop={6}
            onPress={onClose}
            style={styles.close}
          >
            <Glyph of={close} size={20} color={PALETTE.brandDeep} />
          </Pressable>
        </View>
      </Backdrop>
    </ModalLayer>
  );
}

/**
 * At the full width of 345 the shape is 459 high; on a window of 360 the card is about 331 wide
 * and 441 high. The shape needs its own alignSelf, since stretching it would work against the
 * aspect ratio. The content does stretch, so space-between spreads its blocks over spare height
 * and the gap of 6 is their least distance. The close button is 32 high and starts 16 above the
 * card, so its centre sits on the top edge and the card must not clip.
 */
const styles = StyleSheet.create({
  card: { width: '92%', maxWidth: 345, flexDirection: 'row' },
  // Gives the card its proportions, and lets long texts on a small phone make it taller.
  shape: { width: '100%', marginRight: '-100%', alignSelf: 'flex-start', aspectRatio: 345 / 459 },
  background: { position: 'absolute', width: '100%', height: '100%', borderRadius: 28 },
  // The picture's gift has the upper quarter.
  content: {
    width: '100%',
    paddingTop: 108,
    paddingBottom: 12,
    paddingHorizontal: 20,
    gap: 6,
    justifyContent: 'space-between',
  },
  text: { color: PALETTE.brandDeep, textAlign: 'center' },
  note: { color: PALETTE.inkMuted, lineHeight: 18 },
  voucher: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: '#F1CF8A',
    backgroundColor: PALETTE.white,
  },
  minutes: { color: PALETTE.brand },
  divider: { width: 1, height: 32, backgroundColor: '#F1CF8A' },
  voucherLabel: { flex: 1 },
  validity: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  close: {
    position: 'absolute',
    top: -16,
    right: 12,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: PALETTE.white,
  },
});
