/*
 * Lays out a row of equally wide cards, with a value above its label. A null value becomes a dash,
 * while an empty string is shown as it is, because ?? catches only null and undefined. The label
 * doubles as the React key, so labels must differ within one row.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '@/ui/form/Section';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';

// A stat without a value isn't known.
export const StatCards = ({ stats }: { stats: { label: string; value: string | null }[] }) => (
  <View style={styles.row}>
    {stats.map(({ label, value }) => (
      <Card key={label} style={styles.card}>
        <Text variant="heading" weight="semiBold" numberOfLines={1} adjustsFontSizeToFit style={styles.value}>
          {value ?? '–'}
        </Text>
        <Text variant="caption1" weight="regular" style={styles.label}>
          {label}
        </Text>
      </Card>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8 },
  card: { flex: 1, gap: 2, paddingVertical: 12, paddingHorizontal: 0 },
  value: { color: PALETTE.brandDeep, textAlign: 'center' },
  label: { color: PALETTE.inkMuted, textAlign: 'center' },
});
