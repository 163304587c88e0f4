/*
 * Lists the payment methods for a report as radio cards, or a line of text when there are none.
 * The component keeps no selection of its own: the parent passes `selected`, and a press calls
 * `onSelect` and leaves the rest to the parent. Icon, title and caption are looked up by method,
 * and the product key of the matching option goes along with the analytics event.
 */
import type { ReportPurchaseMethod } from '@orlavo/shared-types/report-catalog';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCoins } from '@/core/text/format-number';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Coin } from '@/ui/pictures/Coin';
import { Glyph } from '@/ui/pictures/Glyph';
import { logoApple } from '@/ui/pictures/glyphs/logo-apple';
import { logoGooglePlaystore } from '@/ui/pictures/glyphs/logo-google-playstore';
import { paymentIcons } from '@/ui/pictures/images/payment-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { ReportCatalogItem } from '../catalog/report-catalog.service';
import { findOption } from './quote';
import { SelectionRadio, sheetStyles } from './sheet-parts';

const ICON_SIZE = 28;
const PLAY_GREEN = '#01875F';

/**
 * The type asks for an icon for each method, so a new method doesn't compile until it has one
 * here.
 */
const ICONS: Record<ReportPurchaseMethod, ReactNode> = {
  'orlavo-coins': <Coin size={ICON_SIZE} />,
  apple: <Glyph of={logoApple} size={ICON_SIZE} color={PALETTE.black} />,
  google: <Glyph of={logoGooglePlaystore} size={ICON_SIZE} color={PLAY_GREEN} />,
  alipay: <paymentIcons.alipay width={ICON_SIZE} />,
  wechat: <paymentIcons.wechatPay width={ICON_SIZE} />,
};

/**
 * Made to be spread into analytics params. Without a matching option the spread adds nothing, and
 * the event carries the payment method alone.
 */
export function productKeyParam(item: ReportCatalogItem, method: ReportPurchaseMethod | null) {
  const option = findOption(item, method);
  return option && { product_key: option.productKey };
}

interface PaymentMethodsProps {
  item: ReportCatalogItem;
  /**
   * Shown in this order. A method may not occur twice, since it serves as the React key and as
   * part of the test ID.
   */
  methods: ReportPurchaseMethod[];
  /**
   * Null leaves each card unchecked.
   */
  selected: ReportPurchaseMethod | null;
  availableCoins: number | null;
  disabled: boolean;
  onSelect: (method: ReportPurchaseMethod) => void;
}

export function PaymentMethods({
  item,
  methods,
  selected,
  availableCoins,
  disabled,
  onSelect,
}: PaymentMethodsProps) {
  const { t } = useTranslation('reports');
  // Apple and Google have no entry, so their cards show no second line and their spoken label is
  // the title alone.
  const captions: Partial<Record<ReportPurchaseMethod, string>> = {
    'orlavo-coins': t('purchase.balance', { coins: formatCoins(availableCoins) }),
    alipay: t('purchase.methodCaption.alipay'),
    wechat: t('purchase.methodCaption.wechat'),
  };

  function renderCard(method: ReportPurchaseMethod) {
    // Only the coins need a different name in the translations: 'orlavo-coins' is looked up as
    // `purchase.method.orlavoCoins`, while 'apple' gives `purchase.method.apple`.
    const title = t(`purchase.method.${method === 'orlavo-coins' ? 'orlavoCoins' : method}`);
    const checked = method === selected;
    return (
      <Pressable
        key={method}
        accessibilityLabel={[title, captions[method]].filter(Boolean).join(', ')}
        accessibilityRole="radio"
        accessibilityState={{ checked }}
        analytics={{
          name: 'reports.purchase.select_payment_method',
          params: { payment_method: method, ...productKeyParam(item, method) },
        }}
        disabled={disabled}
        onPress={() => onSelect(method)}
        style={[sheetStyles.card, sheetStyles.row, styles.card, checked && styles.checked]}
        testID={`report-payment-method-${method}`}
      >
        {ICONS[method]}
        <View style={sheetStyles.texts}>
          <Text variant="subhead" weight="semiBold" style={sheetStyles.name}>
            {title}
          </Text>
          {captions[method] ? (
            <Text variant="caption1" weight="regular" style={sheetStyles.note}>
              {captions[method]}
            </Text>
          ) : null}
        </View>
        <SelectionRadio selected={checked} />
      </Pressable>
    );
  }

  return (
    <View style={styles.list}>
      <Text accessibilityRole="header" variant="footnote" weight="medium" style={sheetStyles.note}>
        {t('purchase.paymentMethods')}
      </Text>
      {methods.map(renderCard)}
      {methods.length === 0 && (
        <Text variant="subhead" style={sheetStyles.note}>
          {t('purchase.unavailable')}
        </Text>
      )}
    </View>
  );
}

/**
 * The border is equally wide in both states and only its colour changes, so checking a card
 * doesn't shift its content.
 */
const styles = StyleSheet.create({
  list: { gap: 8 },
  card: { minHeight: 56, paddingVertical: 8, borderWidth: 1.5, borderColor: PALETTE.page },
  checked: { borderColor: PALETTE.brand, backgroundColor: PALETTE.brandTint },
});
