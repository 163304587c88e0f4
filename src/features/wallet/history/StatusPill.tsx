/*
 * Draws a wallet order's state as a small rounded label whose text, border and gradient all come
 * from one look per status. The wording arrives ready-made from the caller.
 */
import { StyleSheet } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { Text } from '@/ui/text/Text';
import type { HistoryStatus } from './history-item';

const SLATE = { color: '#64748B', tints: ['#F8FAFC', '#F6F8FB'] };
const AMBER = { color: '#B45309', tints: ['#FFFBEB', '#FFF4D6'] };

/**
 * Typed as a Record, the table fails to compile when a status has no look, so the lookup in the
 * pill needs no fallback.
 */
const LOOKS: Record<HistoryStatus, typeof SLATE> = {
  completed: { color: '#16A34A', tints: ['#F4FEF7', '#E7FBEE'] },
  pending_payment: SLATE,
  refunded: { color: '#0277BD', tints: ['#F7FCFF', '#F0F9FF'] },
  revoked: AMBER,
  processing: { color: '#9532FF', tints: ['#FBF7FF', '#F8F2FF'] },
  needs_review: AMBER,
  manual_review: AMBER,
  closed: SLATE,
};

export function StatusPill({ status, label }: { status: HistoryStatus; label: string }) {
  // The border reuses the text colour with alpha 33 appended, about 20% opaque: #64748B becomes
  // #64748B33. That needs six-digit hex colours.
  const { color, tints } = LOOKS[status];
  return (
    <Gradient colors={tints} style={[styles.pill, { borderColor: `${color}33` }]}>
      <Text variant="caption1" weight="medium" style={{ color }}>
        {label}
      </Text>
    </Gradient>
  );
}

const styles = StyleSheet.create({
  pill: { maxWidth: '50%', borderRadius: 13, borderWidth: 1, paddingHorizontal: 10, paddingVertical: 4 },
});
