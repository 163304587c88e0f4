/*
 * Shows the available coins from the billing store on a card that opens the wallet page. Gaining
 * focus asks for a fresh billing snapshot, and the store subscription redraws the card when the
 * coin count changes. The whole card is one button, so the pill inside it is just a visual cue.
 */
import { useFocusEffect, useRouter } from 'expo-router';
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { refreshBillingSnapshot } from '@/features/billing/public/snapshot';
import { useTranslation } from '@/i18n';
import { useBillingStore } from '@/store/billing.store';
import { PALETTE } from '@/ui/look/colors';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { Pressable } from '@/ui/press/Pressable';
import { useNavigationSingleFlight } from '@/ui/press/use-navigation-single-flight';
import { CoinCard, CoinCardPill } from './CoinCard';

// Shares a row with its neighbours, or takes the whole row when it stands alone.
export function ProfileWalletCard({ standalone = false }: { standalone?: boolean }) {
  const { t } = useTranslation('profile');
  const router = useRouter();
  const guardNavigation = useNavigationSingleFlight();
  // Undefined until the store has its bootstrap data, and passed on to the card like that.
  const coins = useBillingStore((state) => state.bootstrapData?.walletSnapshot.availableCoins);
  // Coins move by themselves, too: those of an unanswered question come back.
  useFocusEffect(
    useCallback(() => {
      // Reads the status at the moment of focus without subscribing to it, so the callback can
      // stay the same and a status change doesn't start another refresh. A failed refresh is
      // ignored; the next focus tries again.
      if (useBillingStore.getState().bootstrapStatus === 'ready') refreshBillingSnapshot().catch(() => {});
    }, []),
  );

  return (
    <Pressable
      accessibilityRole="button"
      analytics="profile.me.open_wallet"
      onPress={() => guardNavigation(() => router.push('/my-wallet'))}
      style={standalone ? styles.alone : styles.shared}
    >
      <CoinCard
        title={t('me.walletCard.title')}
        amount={coins}
        colors={['#F6EDFF', '#DCC6FF']}
        isDiagonal
        illustration={profileImages.meWalletCardIllustration}
        action={
          <CoinCardPill label={t('me.walletCard.actionLabel')} colors={[PALETTE.brand, PALETTE.brandSoft]} />
        }
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({ alone: { width: '100%' }, shared: { flex: 1, minWidth: 0 } });
