import type { TarotPackOrderResponse } from '@orlavo/shared-types/tarot';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePaymentPresentationBlocker } from '@/features/billing/public/presentation';
import { useTranslation } from '@/i18n';
import { updateBillingWalletSnapshot } from '@/store/billing.store';
import { showInfoToast } from '@/store/toast.store';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { OrlavoButton } from '@/ui/buttons/OrlavoButton';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { BOTTOM_SHEET_HANDLE_HEIGHT, BottomSheet, SheetScrollView } from '@/ui/overlays/BottomSheet';
import { Glyph } from '@/ui/pictures/Glyph';
import { close } from '@/ui/pictures/glyphs/close';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';
import { tarotBillingImages } from './billing-images';
import { PackCard } from './PackCard';
import { PaymentTerms } from './PaymentTerms';
import { getTarotBillingError, isPackRefusal } from './tarot-credits.service';
import { usePurchaseTarotPack, useTarotCreditPacks } from './use-tarot-credits';

const FAILED_STATUSES: TarotPackOrderResponse['status'][] = [
  'failed',
  'compensation_pending',
  'compensated',
  'refund_pending',
  'refunded',
];

interface TarotCreditPackSheetProps {
  visible: boolean;
  initialPackCode?: string | null;
  onClose: () => void;
  onPurchased: (order: TarotPackOrderResponse) => void;
  onInsufficientCoins: (packCode: string, priceCoins: number) => void;
}

/** Sells tarot readings for the app's coins. */
export function TarotCreditPackSheet({
  visible,
  initialPackCode,
  onClose,
  onPurchased,
  onInsufficientCoins,
}: TarotCreditPackSheetProps) {
  const { t } = useTranslation('chat');
  const maxHeight =
    Math.min(684, Math.max(420, useWindowDimensions().height - 48)) - BOTTOM_SHEET_HANDLE_HEIGHT;
  const paddingBottom = Math.max(20, useSafeAreaInsets().bottom + 8);
  const { data: catalog, isError, isLoading, refetch } = useTarotCreditPacks(visible);
  const { mutateAsync: purchase, isPending } = usePurchaseTarotPack();
  usePaymentPresentationBlocker(visible || isPending);
  const [chosenCode, setChosenCode] = useState(initialPackCode);
  useEffect(() => {
    if (initialPackCode) setChosenCode(initialPackCode);
  }, [initialPackCode]);
  const [error, setError] = useState<string | null>(null);
  const packs = catalog?.packs ?? [];
  const selected = packs.find((pack) => pack.packCode === chosenCode) ?? packs[0];

  async function pay() {
    if (!selected || isPending) return;
    setError(null);
    const { packCode: code, packVersion, coinAmount } = selected;
    try {
      const order = await purchase({ packCode: code, packVersion });
      updateBillingWalletSnapshot(order.walletSnapshot);
      if (FAILED_STATUSES.includes(order.status)) return setError(t('tarot.billing.purchaseError'));
      showInfoToast(t('tarot.billing.purchaseSuccess'));
      onPurchased(order);
    } catch (failure) {
      const refusal = getTarotBillingError(failure)?.code;
      if (refusal === 'TAROT_INSUFFICIENT_ORLAVO_COINS') return onInsufficientCoins(code, coinAmount);
      if (refusal === 'TAROT_PACK_CHANGED') return setError(t('tarot.billing.packChanged'));
      setError(t(isPackRefusal(failure) ? 'tarot.billing.purchaseError' : 'common:paying.unconfirmed'));
    }
  }

  return (
    <BottomSheet visible={visible} onClose={onClose} isLocked={isPending}>
      <View style={{ maxHeight, paddingBottom }} testID="tarot-credit-pack-sheet">
        <SheetScrollView contentContainerStyle={styles.content}>
          <View style={styles.heading}>
            <View style={styles.titles}>
              <Text accessibilityRole="header" variant="title1" weight="semiBold">
                {t('tarot.billing.sheetTitle')}
              </Text>
              <Text style={styles.subtitle} variant="footnote" weight="regular">
                {t('tarot.billing.sheetSubtitle')}
              </Text>
            </View>
            <Image resizeMode="contain" source={tarotBillingImages.insightMascot} style={styles.mascot} />
            <Pressable
              accessibilityLabel={t('tarot.billing.close')}
              accessibilityRole="button"
              analytics="tarot.billing.close_credit_packs"
              disabled={isPending}
              hitSlop={6}
              onPress={onClose}
              style={[styles.close, isPending && styles.dimmed]}
              testID="tarot-credit-pack-close"
            >
              <Glyph of={close} size={22} color={PALETTE.inkSoft} />
            </Pressable>
          </View>
          <View style={styles.packArea}>
            {isLoading && (
              <>
                <ActivityIndicator color={PALETTE.brand} size="small" />
                <Text style={styles.note}>{t('tarot.billing.loadingPacks')}</Text>
              </>
            )}
            {isError && (
              <>
                <Text style={styles.note}>{t('tarot.billing.loadPacksError')}</Text>
                <OrlavoButton
                  analytics="tarot.billing.retry_credit_packs"
                  onPress={() => void refetch()}
                  variant="outlinePurple"
                >
                  {t('tarot.billing.retry')}
                </OrlavoButton>
              </>
            )}
            {catalog && !isError && packs.length === 0 && (
              <Text style={styles.note}>{t('tarot.billing.noPacks')}</Text>
            )}
            <View style={styles.packs}>
              {packs.map((pack) => (
                <PackCard
                  key={pack.packCode}
                  pack={pack}
                  selected={pack === selected}
                  disabled={isPending}
                  onPress={() => {
                    setChosenCode(pack.packCode);
                    setError(null);
                  }}
                />
              ))}
            </View>
          </View>
          <PaymentTerms
            balance={catalog?.walletSnapshot.availableCoins}
            expiresInDays={selected?.expiresInDays}
          />
        </SheetScrollView>
        <View style={styles.footer}>
          {error && (
            <Text role="alert" style={styles.error} testID="tarot-purchase-error">
              {error}
            </Text>
          )}
          <GradientActionButton
            accessibilityLabel={
              selected ? t('tarot.billing.payA11y', { coins: selected.coinAmount }) : t('tarot.billing.pay')
            }
            analytics="tarot.billing.purchase_credit_pack"
            disabled={!selected || isError}
            loading={isPending}
            onPress={pay}
            testID="tarot-purchase-button"
          >
            <Text style={styles.pay} weight="medium">
              {t('tarot.billing.pay')}
            </Text>
            {selected && (
              <CoinAmount
                weight="medium"
                coinSize={23}
                amount={selected.coinAmount}
                style={styles.price}
                textStyle={styles.pay}
              />
            )}
          </GradientActionButton>
        </View>
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12, paddingHorizontal: 16 },
  footer: { gap: 8, paddingTop: 12, paddingHorizontal: 16 },
  subtitle: { color: PALETTE.inkMuted },
  heading: { minHeight: 130, flexDirection: 'row', alignItems: 'center' },
  titles: { flex: 1, gap: 4 },
  mascot: { width: 119, height: 132, marginTop: 16 },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dimmed: { opacity: 0.58 },
  packArea: { minHeight: 156, justifyContent: 'center', gap: 8 },
  pay: { color: PALETTE.white, fontSize: 16 },
  price: { marginLeft: 10, gap: 4 },
  packs: { flexDirection: 'row', gap: 8 },
  note: {
    color: '#6F6E7F',
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
  },
  error: {
    color: '#C92A2F',
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 13,
    lineHeight: 20,
    textAlign: 'center',
  },
});
