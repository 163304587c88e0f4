/*
 * Draws a table whose column widths are worked out beforehand and passed in. The header and the
 * body rows read the same widths by column index, which is what keeps the cells aligned across
 * rows. Table, row and cell are memoized, so the table and widths objects should keep their
 * identity while their content is the same, and be replaced when it changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { tw } from '@/ui/look/tw';
import type { FixedTable } from '../sections/section';
import { CellText } from './CellText';
import { getCellIcon } from './cell-icon';
import { ICON_GAP, ICON_SIZE } from './fit-section';
import { BODY_ROW, HEADER_ROW, HEADER_TEXT, ROW_DIVIDER } from './row-looks';

interface FixedTableProps {
  table: FixedTable;
  widths: number[];
  /**
   * Handed on to getCellIcon together with the column and the text, which decide on the icon of a
   * body cell.
   */
  iconSectionKey: string;
  wraps: boolean;
}

export const FixedParameterTable = memo((props: FixedTableProps) => {
  const { table, widths, wraps } = props;
  return (
    <View role="table">
      <View role="row" style={[styles.row, tw.style(HEADER_ROW)]}>
        {[...table.columns.entries()].map(([column, title]) => (
          <FixedParameterCell
            className={HEADER_TEXT}
            isHeader={!!title}
            key={column}
            text={title}
            width={widths[column]}
            wraps={wraps}
          />
        ))}
      </View>
      {[...table.rows.keys()].map((row) => (
        <FixedParameterTableRow {...props} key={row} row={row} />
      ))}
    </View>
  );
});

/**
 * Takes the whole table and an index instead of a row, and an index without a row draws no cells.
 * The divider is drawn above a row, so the first one goes without.
 */
const FixedParameterTableRow = memo(
  ({ table, widths, iconSectionKey, wraps, row }: FixedTableProps & { row: number }) => (
    <View
      role="row"
      style={[styles.row, wraps && styles.fromTop, tw.style(BODY_ROW, row > 0 && ROW_DIVIDER)]}
    >
      {[...(table.rows[row] ?? []).entries()].map(([column, text]) => (
        <FixedParameterCell
          className={table.rowTextClassNames[column]}
          icon={getCellIcon(iconSectionKey, column, text)}
          key={column}
          text={text}
          width={widths[column]}
          wraps={wraps}
        />
      ))}
    </View>
  ),
);

interface CellProps {
  text: string;
  /**
   * Undefined when the widths list is shorter than the row, which leaves the cell without a set
   * width.
   */
  width?: number;
  className?: string;
  icon?: ReturnType<typeof getCellIcon>;
  isHeader?: boolean;
  wraps: boolean;
}

/**
 * When wrapping, the text has no line limit and cells align to the top, so an icon stays beside
 * the first line. Otherwise the text is held to one line and clipped without an ellipsis. An empty
 * header is given the role of a plain cell, since it titles nothing.
 */
const FixedParameterCell = memo(({ text, width, className, icon: Icon, isHeader, wraps }: CellProps) => (
  <View role={isHeader ? 'columnheader' : 'cell'} style={[styles.cell, wraps && styles.fromTop, { width }]}>
    {Icon && (
      <View aria-hidden>
        <Icon height={ICON_SIZE} width={ICON_SIZE} />
      </View>
    )}
    <CellText
      className={className}
      ellipsizeMode="clip"
      numberOfLines={wraps ? undefined : 1}
      style={styles.text}
    >
      {text}
    </CellText>
  </View>
));

/**
 * The order in the style arrays matters: fromTop comes after row or cell and so overrides their
 * centered alignment. The text's flex lets it take the width that the icon leaves.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ICON_GAP,
  },
  fromTop: { alignItems: 'flex-start' },
  text: { flex: 1 },
});
