/*
 * Lets the user choose a wallet app for a recharge and confirm it. The sheet holds no state: the
 * providers, the choice, the price and most texts come in as props, and presses go out through the
 * callbacks. Choosing a row only reports it, and the mark moves when the caller passes back a new
 * selectedProvider.
 */
import type { NativePaymentProvider } from '@orlavo/shared-types/payment';
import { StyleSheet, View } from 'react-native';
import { BackButton } from '@/ui/buttons/BackButton';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { DARK_SHEET, LIGHT_SHEET } from '@/ui/look/sheet-colors';
import { BottomSelectionSheet } from '@/ui/overlays/BottomSelectionSheet';
import { Glyph } from '@/ui/pictures/Glyph';
import { close } from '@/ui/pictures/glyphs/close';
import { paymentIcons } from '@/ui/pictures/images/payment-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { getNativeProviderCaption } from './recharge-options';

/** Confirm rises under the finger that pressed Recharge. */
export const RECHARGE_TAP_GROUP = 'recharge';

/**
 * A provider added to the shared type needs a logo here, because the row renders the entry
 * directly and React can't render undefined.
 */
const LOGOS = { alipay: paymentIcons.alipay, wechat: paymentIcons.wechatPay };

export interface NativePaymentMethodSheetProps {
  visible: boolean;
  title: string;
  closeLabel: string;
  amountCaption: string;
  confirmLabel: string;
  price: string;
  /**
   * The rows appear in this order. A provider may occur only once, as it serves as the row's key.
   */
  providers: readonly NativePaymentProvider[];
  /**
   * Null means that nothing is chosen yet: no row is checked, and Confirm is disabled.
   */
  selectedProvider: NativePaymentProvider | null;
  translateProvider: (provider: NativePaymentProvider) => string;
  onSelectProvider: (provider: NativePaymentProvider) => void;
  /**
   * Called without the provider, so whoever holds the choice must supply it. The sheet doesn't
   * close itself afterwards.
   */
  onConfirm: () => void;
  onClose: () => void;
  /**
   * Holds back Confirm alone. The rows and the close button still answer.
   */
  disabled?: boolean;
  /** Over a room or a call. */
  onDark?: boolean;
  /**
   * First part of the analytics names, as in
   * "payment.recharge_sheet.confirm_native_payment_provider".
   */
  analyticsContext?: string;
}

/** Alipay or WeChat Pay? */
export function NativePaymentMethodSheet({
  analyticsContext = 'payment.recharge_sheet',
  ...props
}: NativePaymentMethodSheetProps) {
  // The same flag goes to the bottom sheet, so that its look and these colours agree.
  const colors = props.onDark ? DARK_SHEET : LIGHT_SHEET;
  const text = { color: colors.text };
  const caption = [styles.caption, { color: colors.soft }];
  return (
    <BottomSelectionSheet
      visible={props.visible}
      onClose={props.onClose}
      onDark={props.onDark}
      stackBehavior="push"
    >
      <View style={styles.content} testID="recharge-native-payment-sheet">
        <View style={styles.header}>
          <Text accessibilityRole="header" weight="semiBold" style={[styles.title, text]}>
            {props.title}
          </Text>
          <BackButton
            accessibilityLabel={props.closeLabel}
            analytics={`${analyticsContext}.close_native_payment_sheet`}
            icon={<Glyph of={close} size={20} color={colors.soft} />}
            onPress={props.onClose}
          />
        </View>
        <View style={styles.amount}>
          <Text numberOfLines={1} weight="bold" style={[styles.price, text]}>
            {props.price}
          </Text>
          <Text style={caption}>{props.amountCaption}</Text>
        </View>
        {props.providers.map((provider) => {
          const Logo = LOGOS[provider];
          const checked = provider === props.selectedProvider;
          const name = props.translateProvider(provider);
          // Second line under the name, left out when the translated name is the same, so that no
          // row says it twice.
          const ownName = getNativeProviderCaption(provider);
          return (
            <Pressable
              key={provider}
              accessibilityRole="radio"
              accessibilityState={{ checked }}
              analytics={`${analyticsContext}.select_native_payment_provider`}
              onPress={() => props.onSelectProvider(provider)}
              style={[
                styles.card,
                {
                  borderColor: checked ? colors.accent : colors.hairline,
                  backgroundColor: checked ? colors.chosen : colors.raised,
                },
              ]}
              testID={`payment-provider-${provider}`}
            >
              <Logo width={40} />
              <View style={styles.names}>
                <Text numberOfLines={1} weight="semiBold" style={[styles.name, text]}>
                  {name}
                </Text>
                {ownName !== name && <Text style={caption}>{ownName}</Text>}
              </View>
              {checked ? (
                <paymentIcons.check width={26} />
              ) : (
                <View style={[styles.radio, { borderColor: colors.edge }]} />
              )}
            </Pressable>
          );
        })}
        <GradientActionButton
          analytics={`${analyticsContext}.confirm_native_payment_provider`}
          disabled={props.disabled || !props.selectedProvider}
          label={props.confirmLabel}
          onPress={props.onConfirm}
          style={styles.confirm}
          tapGroup={RECHARGE_TAP_GROUP}
        />
      </View>
    </BottomSelectionSheet>
  );
}

/**
 * The empty circle takes as much room as the check mark: 22 wide plus a margin of 2 on both sides
 * makes 26, so a name doesn't shift when its row is chosen. The header's left padding offsets the
 * close button on the right, to keep the title near the middle.
 */
const styles = StyleSheet.create({
  content: { gap: 12 },
  header: { flexDirection: 'row', alignItems: 'center', paddingLeft: 40 },
  title: { flex: 1, fontSize: 18, lineHeight: 26, textAlign: 'center' },
  amount: { alignItems: 'center', marginBottom: 6 },
  price: { fontSize: 34, lineHeight: 46 },
  caption: { fontSize: 12, lineHeight: 18 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 18,
    borderWidth: 1.5,
  },
  names: { flex: 1 },
  name: { fontSize: 15, lineHeight: 22 },
  radio: { width: 22, height: 22, margin: 2, borderRadius: 11, borderWidth: 1.5 },
  confirm: { marginTop: 8 },
});
