import type { WalletSnapshot } from '@orlavo/shared-types/billing';
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import coin from '@/assets/master/orlavo-coin.webp';
import { useTranslation } from '@/i18n';
import { showErrorToast, showInfoToast } from '@/store/toast.store';
import { ActivityIndicator } from '@/ui/ActivityIndicator';
import { BottomSelectionSheet } from '@/ui/BottomSelectionSheet';
import { PALETTE } from '@/ui/colors';
import { FONT_FAMILY } from '@/ui/fonts';
import { GradientActionButton } from '@/ui/GradientActionButton';
import { OrlavoButton } from '@/ui/OrlavoButton';
import { Pressable, useAsyncSingleFlight } from '@/ui/Pressable';
import { Text } from '@/ui/Text';
import { buyCoins, loadCoinPackages } from './recharge.service';

interface RechargePackageSheetProps {
  visible: boolean;
  analyticsContext?: string;
  onClose: () => void;
  onPaymentSuccess: (result: { wallet: WalletSnapshot }) => void;
  onPaymentFailure: () => void;
}

/** Sells coins without leaving the page. */
export function RechargePackageSheet({
  visible,
  analyticsContext = 'payment.recharge_sheet',
  onClose,
  onPaymentSuccess,
  onPaymentFailure,
}: RechargePackageSheetProps) {
  const { t } = useTranslation(['home', 'common']);
  const {
    data: packages,
    isError,
    refetch,
  } = useQuery({
    queryKey: ['payments', 'coin-packages'],
    queryFn: loadCoinPackages,
    enabled: visible,
  });
  const [chosenId, setChosenId] = useState<string>();
  const selected = packages?.find(({ id }) => id === chosenId) ?? packages?.[0];

  const { run: pay, isRunning } = useAsyncSingleFlight(async () => {
    if (!selected) return;
    try {
      const wallet = await buyCoins(selected, {
        question: t('home:payment.packageA11y', { coins: selected.coins, price: selected.price }),
        cancelLabel: t('common:cancel'),
      });
      if (!wallet) return onPaymentFailure();
      showInfoToast(t('common:payments.success.rechargeCompleted'));
      onPaymentSuccess({ wallet });
    } catch {
      showErrorToast(t('common:payments.errors.purchaseVerificationFailedGoogle'));
      onPaymentFailure();
    }
  });

  return (
    <BottomSelectionSheet visible={visible} onClose={onClose} title={t('home:payment.rechargeTitle')}>
      <View style={styles.content} testID="recharge-package-sheet">
        {isError && (
          <OrlavoButton
            analytics={`${analyticsContext}.retry_products`}
            onPress={() => void refetch()}
            variant="outlinePurple"
          >
            {t('home:payment.retry')}
          </OrlavoButton>
        )}
        {!packages && !isError && <ActivityIndicator color={PALETTE.brand} style={styles.loading} />}
        <View style={styles.packages}>
          {packages?.map(({ id, coins, price }) => (
            <Pressable
              key={id}
              accessibilityLabel={t('home:payment.packageA11y', { coins, price })}
              accessibilityRole="button"
              accessibilityState={{ selected: id === selected?.id }}
              analytics={`${analyticsContext}.select_package`}
              onPress={() => setChosenId(id)}
              style={[styles.package, id === selected?.id && styles.selected]}
              testID={`recharge-package-${coins}`}
            >
              <Image source={coin} style={styles.coin} />
              <Text style={styles.coins}>{coins}</Text>
              <Text numberOfLines={1} style={styles.price}>
                {price}
              </Text>
            </Pressable>
          ))}
        </View>
        <GradientActionButton
          analytics={`${analyticsContext}.start_recharge`}
          disabled={!selected}
          label={`${t('home:payment.rechargeNow')}   ${selected?.price ?? ''}`}
          loading={isRunning}
          onPress={() => void pay()}
        />
      </View>
    </BottomSelectionSheet>
  );
}

const styles = StyleSheet.create({
  content: { gap: 20, paddingTop: 16 },
  loading: { height: 200 },
  packages: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  package: {
    flexBasis: '30%',
    flexGrow: 1,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 14,
    paddingHorizontal: 6,
    borderRadius: 16,
    borderWidth: 1.5,
    borderColor: '#E4DAF2',
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  selected: { borderColor: PALETTE.brand, backgroundColor: PALETTE.brandTint },
  coin: { width: 32, height: 32 },
  coins: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsSemiBold, fontSize: 16, lineHeight: 24 },
  price: { color: PALETTE.greyDark, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 12, lineHeight: 18 },
});
