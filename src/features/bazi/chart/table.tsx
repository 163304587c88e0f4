/*
 * Holds the row pieces that the chart tab and the flow tab share. CellLines draws one Term per
 * line of a cell value, and NoteRow sets a title beside a text, using the same label width as the
 * chart's rows.
 */
import { StyleSheet, View } from 'react-native';
import { shared, Term } from '../parts/page';
import { LABEL_INK, TONE_COLORS, type Tone } from '../terms/elements';
import type { BaziCellValue } from './chart-view-model';

const LABEL_WIDTH = 82;

/**
 * The ink comes from the hint at the line's index, or else from the line itself. Bold text longer
 * than two characters drops to size 12.
 */
export const CellLines = ({
  value,
  tone,
  size,
  isBold,
  onPress,
}: {
  value: BaziCellValue;
  tone: Tone;
  size: number;
  isBold?: boolean;
  onPress?: () => void;
}) =>
  value.lines.map((line, index) => (
    <Term
      // biome-ignore lint/suspicious/noArrayIndexKey: a line is known by its place
      key={index}
      ink={TONE_COLORS[tone](value.colorHints?.[index] ?? line)}
      numberOfLines={1}
      onPress={onPress}
      size={isBold && line.length > 2 ? 12 : size}
      weight={isBold ? 'semiBold' : undefined}
    >
      {line}
    </Term>
  ));

export const NoteRow = ({ title, value }: { title: string; value: string }) => (
  <View style={table.row}>
    <Term ink={LABEL_INK} style={table.label}>
      {title}
    </Term>
    <Term size={11} style={[shared.fill, shared.left]}>
      {value}
    </Term>
  </View>
);

export const table = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8 },
  label: { width: LABEL_WIDTH },
  empty: { paddingVertical: 48 },
});
