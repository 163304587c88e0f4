/*
 * Draws a table from column descriptions and keyed rows, with columns that share the width by
 * weight or have a width of their own. The column styles are prepared once and passed to the
 * header and to the body rows, so both get the same boxes. A hook decides how many rows are shown,
 * and a loading row can stand in for the others until the count reaches the end of the data.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { tw } from '@/ui/look/tw';
import { Text } from '@/ui/text/Text';
import { CellText } from './CellText';
import { type ProgressiveRendering, useVisibleRowCount } from './use-visible-row-count';

/**
 * A width takes the column out of the sharing, and its flex and minWidth are then ignored. The key
 * names the field to read from a row and must be unique among the columns.
 */
export interface FlexTableColumn {
  key: string;
  title: string;
  flex?: number;
  minWidth?: number;
  width?: number;
  align?: 'left' | 'center' | 'right';
  cellClassName?: string;
  headerClassName?: string;
}

export type FlexTableRow = Record<string, string | number | undefined>;

interface FlexTableProps {
  columns: FlexTableColumn[];
  data: FlexTableRow[];
  rowKey?: (row: FlexTableRow, index: number) => string;
  testID?: string;
  headerRowClassName?: string;
  bodyRowClassName?: string;
  /**
   * Its result wins over bodyRowClassName. An empty string counts as a result, so it leaves the
   * row without classes.
   */
  getRowClassName?: (row: FlexTableRow, index: number) => string;
  progressiveRendering?: ProgressiveRendering;
  progressiveLoadingLabel?: string;
  progressiveLoadingRowClassName?: string;
  progressiveLoadingTestID?: string;
}

/**
 * The zero basis makes the weight alone decide, whatever the text: in 300 px, columns of flex 2
 * and 1 get 200 and 100. A minWidth can shift that split. A column with a width neither grows nor
 * shrinks.
 */
export const getFlexTableCellContainerStyle = ({
  width,
  flex = 1,
  minWidth = 0,
}: FlexTableColumn): ViewStyle =>
  width === undefined
    ? { flexGrow: flex, flexShrink: 1, flexBasis: 0, minWidth, overflow: 'hidden' }
    : { width, minWidth: width, flexGrow: 0, flexShrink: 0 };

const getTextAlignStyle = ({ align = 'left' }: FlexTableColumn) => ({ textAlign: align });

// Khmer letters reach below their line, where a cell would cut them off.
const FEET = { paddingVertical: 4, marginVertical: -4 };

/**
 * The padding and the negative margin cancel out in the layout. They only widen the area in which
 * the box shows its content.
 */
const prepare = (column: FlexTableColumn) => ({
  ...column,
  boxStyle: { ...getFlexTableCellContainerStyle(column), ...FEET },
  textStyle: getTextAlignStyle(column),
});

/** A table whose columns share the width by weight, and which can add a long list of rows in batches. */
export function FlexTable({ columns, data, rowKey, getRowClassName, ...props }: FlexTableProps) {
  // Body rows are memoized and receive this array, so a columns prop that is new on each render
  // would draw each visible row again.
  const prepared = useMemo(() => columns.map(prepare), [columns]);
  // With no batching options the hook gets undefined as its second argument.
  const count = useVisibleRowCount(data, props.progressiveRendering);
  return (
    <View role="table" style={styles.table} testID={props.testID}>
      <FlexTableHeaderRow className={props.headerRowClassName} columns={prepared} />
      {data.slice(0, count).map((row, index) => (
        <FlexTableBodyRow
          className={getRowClassName?.(row, index) ?? props.bodyRowClassName}
          columns={prepared}
          key={rowKey?.(row, index) ?? String(index)}
          row={row}
        />
      ))}
      {count < data.length && !!props.progressiveLoadingLabel && (
        <View
          role="row"
          style={tw.style(props.progressiveLoadingRowClassName)}
          testID={props.progressiveLoadingTestID}
        >
          <Text role="cell" style={styles.loading} variant="caption1">
            {props.progressiveLoadingLabel}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * Rows need the prepared columns, because the box and text styles are read from them and not
 * worked out here.
 */
interface RowProps {
  columns: ReturnType<typeof prepare>[];
  className?: string;
}

/**
 * The column's text alignment is used here as well, so a title lines up with its cells.
 */
export const FlexTableHeaderRow = ({ columns, className }: RowProps) => (
  <View role="row" style={[styles.row, tw.style(className)]}>
    {columns.map(({ key, title, headerClassName, boxStyle, textStyle }) => (
      <View key={key} role="columnheader" style={boxStyle}>
        <Text className={headerClassName} style={[styles.header, textStyle]} variant="caption1">
          {title}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * Reads the cells by column key, so fields of the row without a column are not shown. A missing
 * value becomes an empty text, while the number 0 is shown as '0'. As the row is memoized, a
 * changed row must be a new object to be drawn.
 */
export const FlexTableBodyRow = memo(({ columns, row, className }: RowProps & { row: FlexTableRow }) => (
  <View role="row" style={[styles.row, tw.style(className)]}>
    {columns.map(({ key, cellClassName, boxStyle, textStyle }) => (
      <View key={key} role="cell" style={boxStyle}>
        <CellText className={cellClassName} style={textStyle}>
          {String(row[key] ?? '')}
        </CellText>
      </View>
    ))}
  </View>
));

/**
 * In the table header these text styles are applied before the column's alignment, which is why
 * alignment is left out here.
 */
const styles = StyleSheet.create({
  table: { width: '100%' },
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  header: { fontWeight: '500', color: '#585C62' },
  loading: { textAlign: 'center', color: PALETTE.greyDark },
});
