/*
 * Holds building blocks for both kinds of consultation: titles, the payment row, numbered notices
 * and the start button. They take finished texts and plain values and keep no state, so the caller
 * settles the wording, the price and whether the button can be pressed.
 */
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { Card } from '@/ui/form/Section';
import { PALETTE } from '@/ui/look/colors';
import { Coin } from '@/ui/pictures/Coin';
import { Glyph } from '@/ui/pictures/Glyph';
import { checkmarkCircle } from '@/ui/pictures/glyphs/checkmark-circle';
import type { AnalyticsId } from '@/ui/press/Pressable';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';

export const openServiceAgreement = () =>
  router.navigate({ pathname: '/legal-webview', params: { legalType: 'onlineServiceAgreement' } });

export const Title = ({ children }: { children: string }) => (
  <Text variant="subhead" weight="semiBold" accessibilityRole="header" style={styles.strong}>
    {children}
  </Text>
);

/**
 * The checkmark is fixed: coins are shown as the chosen means of payment, and there is nothing to
 * press. The balance arrives as finished text.
 */
export const PaymentRow = ({ name, balance }: { name: string; balance: string }) => (
  <View style={styles.payment}>
    <Coin size={32} />
    <View style={styles.grow}>
      <Text variant="subhead" weight="medium" style={styles.strong}>
        {name}
      </Text>
      <Text variant="footnote" weight="regular" style={styles.note}>
        {balance}
      </Text>
    </View>
    <Glyph of={checkmarkCircle} size={22} color={PALETTE.brand} />
  </View>
);

/** Keys of the texts that both kinds of consultation have of their own. */
export const NOTICES = ['noticeOne', 'noticeTwo', 'noticeThree', 'noticeFour'] as const;

/**
 * Numbers follow the position in the list, so index 0 is shown as "1.". The text itself is the
 * key, so the notices of one list must differ from each other.
 */
export const Notices = ({
  title,
  notices,
  children,
}: {
  title: string;
  notices: string[];
  children: ReactNode;
}) => (
  <Card style={styles.notices}>
    <Title>{title}</Title>
    {notices.map((notice, index) => (
      <View key={notice} style={styles.notice}>
        <Text variant="footnote" weight="semiBold" style={styles.number}>{`${index + 1}.`}</Text>
        <Text variant="footnote" weight="regular" style={[styles.grow, styles.note]}>
          {notice}
        </Text>
      </View>
    ))}
    {children}
  </Card>
);

interface StartButtonProps {
  analytics: AnalyticsId;
  /** None where it is free. */
  price?: { coins: number | null; unit?: string };
  label: string;
  /**
   * Independent of isRefused, which merely adds the text above the button; to lock it as well, the
   * caller sets both.
   */
  disabled: boolean;
  /** The master doesn't take this kind of consultation now. */
  isRefused: boolean;
  /**
   * Replaces the general refusal text, and is shown only when isRefused is set; null falls back on
   * the general one.
   */
  block: string | null;
  onPress: () => void;
}

/**
 * A sum of "30" with the unit "/ min" and the label "Start" reads "30 / min  ·  Start"; without a
 * unit the filter drops the gap, giving "30  ·  Start". A price whose coins are null still takes
 * the priced form, so an unknown price isn't mistaken for a free one, which has no price object.
 */
export function StartButton({ price, label, isRefused, block, onPress, ...button }: StartButtonProps) {
  const { t } = useTranslation('party');
  return (
    <>
      {isRefused && (
        <Text variant="footnote" weight="regular" role="status" style={[styles.note, styles.refusal]}>
          {block ?? t('detail.consult.unavailable')}
        </Text>
      )}
      <GradientActionButton
        {...button}
        testID="master-chat-consult-now-button"
        tapGroup="consult-now"
        onPress={() => {
          // The keyboard goes first, so that it doesn't stay up over whatever onPress opens.
          Keyboard.dismiss();
          onPress();
        }}
      >
        {price ? (
          <CoinAmount
            numberOfLines={2}
            amount={price.coins}
            sayAround={(sum) => `${[sum, price.unit].filter(Boolean).join(' ')}  ·  ${label}`}
            style={styles.price}
            textStyle={styles.label}
          />
        ) : (
          <Text variant="callout" weight="semiBold" style={styles.label}>
            {label}
          </Text>
        )}
      </GradientActionButton>
    </>
  );
}

const styles = StyleSheet.create({
  grow: { flex: 1 },
  strong: { color: PALETTE.ink },
  note: { color: PALETTE.inkMuted },
  payment: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  notices: { gap: 8 },
  notice: { flexDirection: 'row' },
  number: { width: 20, color: PALETTE.brand },
  refusal: { marginBottom: 8, textAlign: 'center' },
  price: { flexShrink: 1 },
  label: { flexShrink: 1, color: PALETTE.white, textAlign: 'center' },
});
