/*
 * Draws the card for one price: the service's name and present price, the input with its unit, a
 * suggestion and the upper limit. The card holds no state. The text and its handlers come from the
 * form, and the limit is only pointed out here, not enforced.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { useTranslation } from '@/i18n';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { Card } from '@/ui/form/Section';
import { SingleLineTextInput } from '@/ui/form/SingleLineTextInput';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Coin } from '@/ui/pictures/Coin';
import { masterIcons } from '@/ui/pictures/images/master-icons';
import { StatusTag } from '@/ui/text/StatusTag';
import { Text } from '@/ui/text/Text';
import { useVoiceBillingUnit } from '../formats/use-voice-billing-unit';
import { MAX_PRICE } from './price-rules';

/**
 * Takes whatever the text input takes, so the form sets the value, the return key and the submit
 * behaviour straight on the card.
 */
interface PriceCardProps extends ComponentProps<typeof SingleLineTextInput> {
  /**
   * Chooses the icon and the group of translation keys under `priceSettings`.
   */
  service: 'textChat' | 'voiceCall';
  /**
   * The price on record, null where none is set. It stays as it is while a new one is typed.
   */
  current: number | null;
}

/**
 * What isn't `service` or `current` goes on to the input, `ref` included, which is how the form
 * can focus the voice field. The card's label, number pad, placeholder and style come after the
 * spread, so a caller can't replace them.
 */
export function PriceCard({ service, current, ...input }: PriceCardProps) {
  const { t } = useTranslation('master');
  // Fetched for both services, since a hook can't depend on `service`. The translation of each
  // decides whether the unit appears.
  const unit = useVoiceBillingUnit();
  const Mark = masterIcons[service];
  // Used as the heading and as the input's accessible name, so a screen reader announces which
  // price the field belongs to.
  const label = t(`priceSettings.${service}.label`);
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <View style={styles.mark}>
          <Mark width={22} color={PALETTE.brand} />
        </View>
        <View style={styles.words}>
          <Text variant="subhead" weight="semiBold" accessibilityRole="header" style={styles.ink}>
            {label}
          </Text>
          <Text variant="caption1" weight="regular" style={styles.muted}>
            {t(`priceSettings.${service}.description`)}
          </Text>
        </View>
        <StatusTag>{t(`priceSettings.${service}.current`, { value: formatCoins(current) })}</StatusTag>
      </View>
      <Text variant="footnote" weight="medium" style={styles.ink}>
        {t('priceSettings.fields.newPriceRate')}
      </Text>
      <FieldFrame style={styles.field}>
        <Coin size={22} />
        <SingleLineTextInput
          {...input}
          accessibilityLabel={label}
          keyboardType="number-pad"
          placeholder="0"
          style={styles.input}
        />
        <Text variant="caption1" weight="regular" style={styles.muted}>
          {t(`priceSettings.${service}.unit`, { unit })}
        </Text>
      </FieldFrame>
      <Text variant="caption1" weight="regular" style={styles.muted}>
        {t(`priceSettings.${service}.suggestedLabel`)}
        <Text variant="caption1" weight="medium" style={styles.suggested}>
          {t(`priceSettings.${service}.suggestedValue`)}
        </Text>
      </Text>
      <Text
        variant="caption1"
        weight="regular"
        style={Number(input.value) > MAX_PRICE ? styles.exceeded : styles.muted}
      >
        {t('priceSettings.limitHint', { max: MAX_PRICE })}
      </Text>
    </Card>
  );
}

/**
 * `exceeded` replaces `muted` on the limit hint once the typed number is above `MAX_PRICE`; a
 * price equal to it is still muted, and so is an empty field, which counts as 0. In `input`,
 * `minWidth: 0` lets the field shrink, so that a long unit beside it stays in the frame.
 */
const styles = StyleSheet.create({
  card: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10, marginBottom: 6 },
  mark: { padding: 9, borderRadius: 12, backgroundColor: PALETTE.brandTint },
  words: { flex: 1 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 14,
    backgroundColor: PALETTE.white,
  },
  input: { flex: 1, minWidth: 0, height: 50, fontFamily: FONT_FAMILY.poppinsSemiBold, fontSize: 20 },
  ink: { color: PALETTE.ink },
  muted: { color: PALETTE.inkMuted },
  suggested: { color: PALETTE.brand },
  exceeded: { color: PALETTE.danger },
});
