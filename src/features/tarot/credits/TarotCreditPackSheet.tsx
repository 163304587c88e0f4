import { type TarotPackOrderResponse, tarotBillingErrorResponseSchema } from '@orlavo/shared-types/tarot';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { ApiError } from '@/services/api';
import { updateBillingWalletSnapshot } from '@/store/billing.store';
import { showInfoToast } from '@/store/toast.store';
import { ActivityIndicator } from '@/ui/ActivityIndicator';
import { BottomSelectionSheet } from '@/ui/BottomSelectionSheet';
import { FONT_FAMILY } from '@/ui/fonts';
import { GradientActionButton } from '@/ui/GradientActionButton';
import { OrlavoButton } from '@/ui/OrlavoButton';
import { Text } from '@/ui/Text';
import { usePurchaseTarotPack, useTarotCreditPacks } from '../hooks/use-tarot-credits';
import { PackCard } from './PackCard';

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
  onInsufficientCoins: (packCode: string) => void;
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
  const { data: catalog, isError, isLoading, refetch } = useTarotCreditPacks(visible);
  const { mutateAsync: purchase, isPending } = usePurchaseTarotPack();
  const [chosenCode, setChosenCode] = useState<string | null>(null);
  const [error, setError] = useState<string | null>(null);
  const packs = catalog?.packs ?? [];
  const packCode = chosenCode ?? initialPackCode;
  const selected = packs.find((pack) => pack.packCode === packCode) ?? packs[0];

  async function pay() {
    if (!selected || isPending) return;
    setError(null);
    const { packCode: code, packVersion } = selected;
    try {
      const order = await purchase({ packCode: code, packVersion });
      updateBillingWalletSnapshot(order.walletSnapshot);
      if (FAILED_STATUSES.includes(order.status)) return setError(t('tarot.billing.purchaseError'));
      showInfoToast(t('tarot.billing.purchaseSuccess'));
      onPurchased(order);
    } catch (failure) {
      const refusal = getRefusal(failure);
      if (refusal === 'TAROT_INSUFFICIENT_ORLAVO_COINS') return onInsufficientCoins(code);
      const isChanged = refusal === 'TAROT_PACK_CHANGED';
      setError(t(isChanged ? 'tarot.billing.packChanged' : 'tarot.billing.purchaseError'));
      if (isChanged) void refetch();
    }
  }

  return (
    <BottomSelectionSheet
      visible={visible}
      onClose={onClose}
      title={t('tarot.billing.sheetTitle')}
      description={t('tarot.billing.sheetSubtitle')}
    >
      <View style={styles.content} testID="tarot-credit-pack-sheet">
        {isLoading && (
          <ActivityIndicator accessibilityLabel={t('tarot.billing.loadingPacks')} color="#8D35FF" />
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
        {catalog && packs.length === 0 && <Text style={styles.note}>{t('tarot.billing.noPacks')}</Text>}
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
        {catalog && (
          <Text style={styles.note}>
            {t('tarot.billing.balance', { count: catalog.walletSnapshot.availableCoins })}
          </Text>
        )}
        {error && (
          <Text accessibilityRole="alert" style={styles.error} testID="tarot-purchase-error">
            {error}
          </Text>
        )}
        <GradientActionButton
          accessibilityLabel={
            selected ? t('tarot.billing.payA11y', { coins: selected.coinAmount }) : t('tarot.billing.pay')
          }
          analytics="tarot.billing.purchase_credit_pack"
          disabled={!selected || isError}
          label={`${t('tarot.billing.pay')}${selected ? ` · ${selected.coinAmount}` : ''}`}
          loading={isPending}
          onPress={pay}
          testID="tarot-purchase-button"
        />
      </View>
    </BottomSelectionSheet>
  );
}

const getRefusal = (failure: unknown) =>
  failure instanceof ApiError
    ? tarotBillingErrorResponseSchema.safeParse(failure.data).data?.code
    : undefined;

const styles = StyleSheet.create({
  content: { gap: 14 },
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
