/*
 * Groups form fields on translucent white cards. Section builds on Card and adds a title row with
 * an accent bar, an optional star and a link; Card serves alone where no title is needed.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { RequiredStar } from './fields';

export const Card = ({
  children,
  style,
  testID,
}: {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}) => (
  <View style={[styles.card, style]} testID={testID}>
    {children}
  </View>
);

interface SectionProps {
  title: string;
  required?: boolean;
  // At the end of the title's line.
  link?: ReactNode;
  children: ReactNode;
}

/**
 * The title takes the free width of its row, which pushes the link to the far end. The children
 * sit directly in the card, so its gap of 14 separates them from the title row and from each
 * other.
 */
export const Section = ({ title, required, link, children }: SectionProps) => (
  <Card>
    <View style={styles.head}>
      <View style={styles.accent} />
      {required && <RequiredStar />}
      <Text variant="callout" weight="semiBold" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {link}
    </View>
    {children}
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: 14, padding: 16, borderRadius: 20, backgroundColor: 'rgba(255, 255, 255, 0.8)' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  accent: { width: 4, height: 16, marginRight: 2, borderRadius: 2, backgroundColor: PALETTE.brand },
  title: { flex: 1, color: PALETTE.ink },
});
