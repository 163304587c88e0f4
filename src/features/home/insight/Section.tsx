/*
 * Gives the insight sections their common frame: a header row with icon, title and optional
 * control, and the content below it. The inset and the card look are exported so that tabs, rows
 * and cards in other files line up and match.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';

export const PAGE_INSET = 16;

/**
 * Spread into the style of a card, ahead of the card's own keys, so that those win where both set
 * the same one.
 */
export const GLASS_CARD = {
  borderRadius: 24,
  borderWidth: 1,
  borderColor: PALETTE.white,
  backgroundColor: 'rgba(255, 255, 255, 0.66)',
};

interface SectionProps {
  icon: ImageSourcePropType;
  title: string;
  /** Stands after the title. */
  control?: ReactNode;
  children: ReactNode;
}

export const Section = ({ icon, title, control, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.header}>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <Text role="heading" variant="callout" weight="medium" style={styles.title}>
        {title}
      </Text>
      {control}
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 10 },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  icon: { width: 20, height: 20 },
  title: { flexShrink: 1, color: PALETTE.ink },
});
