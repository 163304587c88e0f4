import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';

// The card on which a sum of income stands.
export const IncomeGround = ({
  title,
  amount,
  children,
}: {
  title: string;
  amount: string;
  children: ReactNode;
}) => (
  <View style={styles.card}>
    <Image source={profileImages.masterCenterWalletCardBg} resizeMode="cover" style={styles.ground} />
    <Text variant="footnote" weight="medium" style={styles.title}>
      {title}
    </Text>
    <CoinAmount amount={amount} coinSize={28} textStyle={styles.amount} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 6, padding: 18, borderRadius: 20, overflow: 'hidden' },
  ground: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  title: { color: PALETTE.inkSoft },
  amount: { color: PALETTE.brandDeep, fontSize: 30, lineHeight: 40 },
});
