/*
 * Draws the amount part of the cash-out form: a text field, a line for an amount that is too high,
 * and a row of chips that fill the field. The card holds no state. Typing and chips alike go out
 * through `onChange`, and the parent decides what comes back as `text`. The error line, the
 * highlighted chip and the field are therefore derived from that one string on each render and
 * can't disagree.
 */
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { formatMoney } from '@/core/text/format-number';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { Section } from '@/ui/form/Section';
import { SingleLineTextInput } from '@/ui/form/SingleLineTextInput';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { masterWithdrawIcons } from '@/ui/pictures/images/master-withdraw-icons';
import { Pressable, type PressableProps } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { WithdrawalTexts } from '../controls/texts';
import { amountValueOf, formatAmountInputValue, PRESET_AMOUNTS } from './amount';

interface AmountCardProps {
  t: WithdrawalTexts;
  analyticsPrefix: string;
  currency: string;
  /**
   * Kept as text, not as a number, so that half-typed input survives: "12." is worth 12, but
   * turning it into a number and back would swallow the point.
   */
  text: string;
  /**
   * The whole balance. `max` is this cut to whole cents and capped, so it can be lower.
   */
  available: number;
  max: number;
  onChange: (text: string) => void;
}

export function AmountCard({
  t,
  analyticsPrefix,
  currency,
  text,
  available,
  max,
  onChange,
}: AmountCardProps) {
  // An empty field or a lone "." counts as 0, so neither brings up an error.
  const typed = amountValueOf(text);
  // The balance is tested first, since `max` never exceeds it. With 12000 available and a `max` of
  // 9999, typing 10000 gives `amountAboveMaximum`, while 13000 gives `insufficientBalance`.
  const excess = typed > available ? 'insufficientBalance' : typed > max ? 'amountAboveMaximum' : null;
  // Compares values, not strings, so "50" and "50.00" both light the 50 chip. Pressing writes 200
  // as "200" and 64.1 as "64.10", both of which pass the form's check on input.
  const writes = (amount: number) => ({
    isActive: typed === amount,
    onPress: () => onChange(formatAmountInputValue(amount)),
  });
  return (
    <Section title={t('withdraw.amountTitle')}>
      <FieldFrame style={styles.field}>
        <Text variant="title3" weight="semiBold" style={styles.currency}>
          {currency}
        </Text>
        <SingleLineTextInput
          accessibilityLabel={t('withdraw.amountTitle')}
          keyboardType="decimal-pad"
          returnKeyType="done"
          onSubmitEditing={Keyboard.dismiss}
          placeholder={t('withdraw.amountPlaceholder')}
          value={text}
          onChangeText={onChange}
          style={styles.input}
          testID={`${analyticsPrefix}.amount`}
        />
      </FieldFrame>
      {excess && (
        <Text role="alert" variant="caption1" style={styles.excess}>
          {t(`withdraw.errors.${excess}`)}
        </Text>
      )}
      <View style={styles.chips}>
        <Chip
          accessibilityLabel={t('withdraw.confirm.edit')}
          analytics={`${analyticsPrefix}.clear_amount`}
          onPress={() => onChange('')}
        >
          <masterWithdrawIcons.edit width={18} color={PALETTE.inkSoft} />
        </Chip>
        {PRESET_AMOUNTS.map((amount) => (
          <Chip
            key={amount}
            {...writes(amount)}
            analytics={{ name: `${analyticsPrefix}.select_preset_amount`, params: { amount } }}
            disabled={amount > available}
          >
            {formatMoney(amount)}
          </Chip>
        ))}
        <Chip {...writes(max)} analytics={`${analyticsPrefix}.select_max_amount`}>
          {t('withdraw.max')}
        </Chip>
      </View>
    </Section>
  );
}

/**
 * The role and style come after the spread, so a caller can't replace them. Plain text gets the
 * chip's own lettering, whose colour follows `isActive`; other children, such as the edit icon,
 * are drawn as they are.
 */
const Chip = ({
  isActive,
  children,
  ...press
}: PressableProps & { isActive?: boolean; children: ReactNode }) => (
  <Pressable
    {...press}
    accessibilityRole="button"
    style={[styles.chip, isActive && styles.active, press.disabled && styles.dimmed]}
  >
    {typeof children === 'string' ? (
      <Text
        variant="caption1"
        weight="medium"
        numberOfLines={1}
        style={{ color: isActive ? PALETTE.brand : PALETTE.inkSoft }}
      >
        {children}
      </Text>
    ) : (
      children
    )}
  </Pressable>
);

/**
 * A chip has a transparent border even when idle, so that becoming active changes colours only and
 * doesn't shift its content.
 */
const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: PALETTE.white,
  },
  currency: { color: PALETTE.ink },
  input: {
    flex: 1,
    minWidth: 0,
    height: 56,
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 24,
    lineHeight: 32,
  },
  excess: { color: PALETTE.danger },
  chips: { flexDirection: 'row', gap: 6 },
  chip: {
    flex: 1,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: PALETTE.page,
  },
  active: { borderColor: PALETTE.brand, backgroundColor: PALETTE.white },
  dimmed: { opacity: 0.4 },
});
