/*
 * Draws a heading, an optional summary and a list of items as one card. A summary or description
 * that is empty or missing leaves no element behind, so the card's gap isn't counted twice there.
 * The roomy setting changes sizes and line heights, not what is shown.
 */
import { StyleSheet, View } from 'react-native';
import { surfaces } from '@/features/charts/public/surfaces';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import type { ChartDescriptionItem } from '../chart-data/models';

interface NarrativeCardProps {
  heading: string;
  summaryTitle?: string;
  summaryDescription?: string;
  items?: readonly ChartDescriptionItem[];
  // The return charts are set larger, with more room between their lines.
  roomy?: boolean;
}

// What stands under a detail tab.
export function NarrativeCard({
  heading,
  summaryTitle,
  summaryDescription,
  items = [],
  roomy,
}: NarrativeCardProps) {
  // Gives null for an empty text, too. With a bare && the empty string itself would end up in the
  // View, and React Native wants strings inside a Text.
  const renderText = (text: string | undefined) =>
    text ? (
      <Text weight="regular" style={[styles.text, roomy && styles.roomyText]}>
        {text}
      </Text>
    ) : null;

  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" weight="semiBold" style={styles.heading}>
        {heading}
      </Text>
      {summaryTitle ? (
        <Text variant="title3" weight="semiBold" style={styles.title}>
          {summaryTitle}
        </Text>
      ) : null}
      {renderText(summaryDescription)}
      {items.map(({ target, description }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two items may have one target, and none ever moves
        <View key={`${index} ${target}`} style={styles.item}>
          <Text variant="subhead" weight="semiBold" style={[styles.title, roomy && styles.roomyTarget]}>
            {target}
          </Text>
          {renderText(description)}
        </View>
      ))}
    </View>
  );
}

/**
 * Later styles in a list win, so roomyText raises the line height from 24 to 32 and leaves the
 * letters at 14.
 */
const styles = StyleSheet.create({
  card: { ...surfaces.card, gap: 12, marginTop: 16 },
  heading: { color: PALETTE.brandDeep, fontSize: 18, lineHeight: 26 },
  item: { gap: 4, paddingTop: 12, borderTopWidth: 1, borderTopColor: 'rgba(141, 53, 255, 0.1)' },
  title: { color: PALETTE.ink },
  roomyTarget: { fontSize: 18, lineHeight: 26 },
  text: { color: PALETTE.inkSoft, fontSize: 14, lineHeight: 24 },
  roomyText: { lineHeight: 32 },
});
