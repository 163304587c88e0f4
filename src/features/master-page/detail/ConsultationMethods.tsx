/*
 * Offers the two ways to consult a master, by text and by voice, as a pair of cards.
 * `ConsultationMethods` works out from the master, the user and the newcomer benefit what each
 * card may do, and `MethodCard` only draws the result. Both presses go through `open`, which
 * starts the same opening call with a different `initialMode`. The cards share one `isOpening`
 * flag, so while either is opening neither can be pressed.
 */
import type { MasterDetail } from '@orlavo/shared-types/master';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useVoiceBillingUnit } from '@/features/master/public/formats';
import { useOpenMasterTextConsultation } from '@/features/master-chat/public/open-consultation';
import { useNewcomerConsultation } from '@/features/newcomer-consultation/public/benefit';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { PALETTE } from '@/ui/look/colors';
import { masterImages } from '@/ui/pictures/images/master-images';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';

/**
 * The keys double as the `initialMode` of a consultation and as the end of the analytics name, so
 * renaming one changes both.
 */
const METHODS = {
  text: { title: 'detail.methods.textChat', background: masterImages.consultCardTextBackground },
  voice: { title: 'detail.methods.voiceCall', background: masterImages.consultCardVoiceBackground },
} as const;

export function ConsultationMethods({ master }: { master: MasterDetail }) {
  const { t } = useTranslation('party');
  const userId = useUserId();
  const voiceUnit = useVoiceBillingUnit();
  const { openTextConsultation, isOpening } = useOpenMasterTextConsultation();
  // Remembers which card was pressed, since `isOpening` doesn't tell. It is never cleared, and so
  // counts only together with `isOpening`.
  const [pressed, setPressed] = useState<keyof typeof METHODS>();
  // Undefined until the query has data, and the voice card isn't marked free before that.
  const benefit = useNewcomerConsultation(userId).data?.benefit;
  // False on the user's own page, where both cards then show as unavailable.
  const isOther = master.userId !== userId;

  // Also runs for a voice card that is only reminded, so it can't assume the master is online. `??
  // undefined` turns a null rating or price into a left-out value but passes on a 0.
  function open(initialMode: keyof typeof METHODS) {
    setPressed(initialMode);
    void openTextConsultation({
      masterId: master.id,
      initialMode,
      masterRating: master.rating ?? undefined,
      orlavocoinCost: master.chatPrice ?? undefined,
    });
  }
  // A text waits for a master who is offline.
  const takesText = master.isTextChatEnabled && master.canStartTextChat;
  // Leaves availability out, so that the voice card can tell "not now" from "not at all". Callable
  // and online is offered, callable but busy or offline is reminded, and not callable is neither.
  const isCallable = isOther && master.isVoiceCallEnabled && master.canStartVoiceCall;
  const isOnline = master.availabilityStatus === 'online';

  return (
    <>
      <MethodCard
        id="text"
        price={master.chatPrice}
        unit={t('detail.methods.perTime')}
        isOffered={isOther && takesText}
        isOpening={isOpening && pressed === 'text'}
        disabled={isOpening}
        onPress={() => open('text')}
      />
      <MethodCard
        id="voice"
        price={master.callPrice}
        unit={voiceUnit}
        isOffered={isCallable && isOnline}
        isReminded={isCallable && !isOnline}
        isOpening={isOpening && pressed === 'voice'}
        disabled={isOpening}
        isFree={benefit?.status === 'unused' && master.isNewcomerBenefitEligible === true}
        onPress={() => open('voice')}
      />
    </>
  );
}

interface MethodCardProps {
  id: keyof typeof METHODS;
  /**
   * Null and 0 look the same on the card, because `price || null` passes null for both.
   */
  price: number | null;
  unit: string;
  isOffered: boolean;
  /** Not offered now, but the page behind it has a reminder. */
  isReminded?: boolean;
  /**
   * Puts the spinner on this card alone, while `disabled` is set on both cards.
   */
  isOpening: boolean;
  disabled: boolean;
  /**
   * Has an effect only on an offered card; a reminded one doesn't show the free label.
   */
  isFree?: boolean;
  onPress: () => void;
}

function MethodCard({
  id,
  price,
  unit,
  isOffered,
  isReminded = false,
  isOpening,
  disabled,
  isFree,
  onPress,
}: MethodCardProps) {
  const { t } = useTranslation('party');
  const { t: newcomer } = useTranslation('newcomerConsultation');
  // Follows the unit after a dot, and only when the card isn't offered. A reminded card can still
  // be pressed, so it names the reminder instead of saying unavailable.
  const refusal = isReminded ? newcomer('reminder.enable') : t('detail.methods.unavailable');
  // Text loses its strength through this colour, while the background and the coin fade through
  // `dimmed`.
  const ink = { color: isOffered ? PALETTE.brandDeep : PALETTE.inkSoft };
  return (
    <Pressable
      accessibilityRole="button"
      analytics={`master.master_detail.consult_${id}`}
      accessibilityState={{ busy: isOpening }}
      disabled={!(isOffered || isReminded) || disabled}
      onPress={onPress}
      style={[styles.card, isOffered && styles.offered]}
    >
      <View style={styles.clip}>
        <Image
          source={METHODS[id].background}
          resizeMode="stretch"
          style={[styles.background, !isOffered && styles.dimmed]}
        />
      </View>
      <View style={styles.row}>
        <Text variant="callout" weight="semiBold" style={ink}>
          {t(METHODS[id].title)}
        </Text>
        {isOpening && <ActivityIndicator aria-hidden size="small" color={PALETTE.brand} />}
        {isOffered && isFree && (
          <Text variant="caption2" weight="semiBold" style={styles.free}>
            {t('detail.methods.newcomerFree')}
          </Text>
        )}
      </View>
      <View style={styles.row}>
        <CoinAmount
          variant="heading"
          amount={price || null}
          coinSize={18}
          coinStyle={!isOffered && styles.dimmed}
          textStyle={ink}
        />
        <Text variant="footnote" weight="regular" style={ink}>
          {isOffered ? unit : `${unit} · ${refusal}`}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * The height follows the width: 345 wide gives 100 high, and below about 262 wide `minHeight`
 * holds it at 76. `clip` fills the card behind the rows and rounds the stretched background to the
 * same radius of 16.
 */
const styles = StyleSheet.create({
  card: {
    aspectRatio: 3.45,
    minHeight: 76,
    width: '100%',
    justifyContent: 'center',
    gap: 18,
    paddingLeft: 16,
    borderRadius: 16,
    backgroundColor: '#ECEAF0',
  },
  offered: { boxShadow: '0 4px 12px rgba(141, 53, 255, 0.16)' },
  clip: { ...StyleSheet.absoluteFill, borderRadius: 16, overflow: 'hidden' },
  background: { width: '100%', height: '100%' },
  dimmed: { opacity: 0.3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  free: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    color: PALETTE.white,
    backgroundColor: PALETTE.rose,
  },
});
