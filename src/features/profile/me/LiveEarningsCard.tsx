/*
 * Shows live earnings on a coin card with two press targets: the card opens the details, the pill
 * starts a withdrawal. Both actions are left to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { Pressable } from '@/ui/press/Pressable';
import { CoinCard, CoinCardPill } from '../parts/CoinCard';

interface LiveEarningsCardProps {
  amount: number;
  onOpen: () => void;
  onWithdraw: () => void;
}

/**
 * The details target is an empty layer stretched over the card, passed as a child, while the pill
 * goes in as the action. Where they overlap, the one on top in CoinCard takes the press.
 */
export function LiveEarningsCard({ amount, onOpen, onWithdraw }: LiveEarningsCardProps) {
  const { t } = useTranslation('profile');
  // Used twice: the empty press layer has no text of its own, so a screen reader needs the title
  // as its label.
  const title = t('me.liveEarningsCard.title');
  const withdraw = t('userEarnings.card.withdraw');
  return (
    <View style={styles.card}>
      <CoinCard
        title={title}
        amount={amount}
        decimals={2}
        colors={['#FFF1CC', '#FFD98A']}
        illustration={profileImages.meLiveEarningsIcon}
        action={
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={withdraw}
            analytics="profile.me.user_earnings.withdraw"
            hitSlop={8}
            onPress={onWithdraw}
          >
            <CoinCardPill label={withdraw} colors={['#FF8A3D', '#FFA95C']} />
          </Pressable>
        }
      >
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={title}
          analytics="profile.me.user_earnings.open_details"
          onPress={onOpen}
          style={StyleSheet.absoluteFill}
        />
      </CoinCard>
    </View>
  );
}

const styles = StyleSheet.create({ card: { flex: 1, minWidth: 0 } });
