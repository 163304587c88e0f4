/*
 * Lays a title, a coin sum and the caller's children over a background picture, in that order from
 * top to bottom. What isn't title or children goes on to the coin amount unchanged.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { profileImages } from '@/ui/pictures/images/profile-images';
import { CoinAmount } from '@/ui/text/CoinAmount';
import { Text } from '@/ui/text/Text';

/**
 * Taking these props from `CoinAmount` itself keeps the card's types in step with it.
 */
export interface Income extends Pick<ComponentProps<typeof CoinAmount>, 'amount' | 'decimals'> {
  title: string;
}

// The card on which a sum of income stands.
export const IncomeGround = ({ title, children, ...sum }: Income & { children: ReactNode }) => (
  <View style={styles.card}>
    <Image source={profileImages.masterCenterWalletCardBg} resizeMode="cover" style={styles.ground} />
    <Text variant="footnote" weight="medium" style={styles.title}>
      {title}
    </Text>
    <CoinAmount {...sum} coinSize={28} textStyle={styles.amount} />
    {children}
  </View>
);

/**
 * The picture fills the card behind the rest, and `overflow: 'hidden'` cuts it to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: { gap: 6, padding: 18, borderRadius: 20, overflow: 'hidden' },
  ground: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  title: { color: PALETTE.inkSoft },
  amount: { color: PALETTE.brandDeep, fontSize: 30, lineHeight: 40 },
});
