import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { tw } from '@/ui/look/tw';
import { Text } from '@/ui/text/Text';
import { getHeaderTextClassName } from '../sections/layouts';
import type { FixedTable } from '../sections/section';
import { getCellIcon } from './cell-icon';
import { ICON_GAP, ICON_SIZE } from './fit-section';
import { BODY_ROW, HEADER_ROW, ROW_DIVIDER } from './row-looks';

interface FixedTableProps {
  table: FixedTable;
  iconSectionKey: string;
  wraps: boolean;
}

export const FixedParameterTable = memo((props: FixedTableProps) => {
  const { table, wraps } = props;
  return (
    <View role="table">
      <View role="row" style={[styles.row, tw.style(HEADER_ROW)]}>
        {[...table.columns.entries()].map(([column, title]) => (
          <FixedParameterCell
            box={table.columnClassNames[column]}
            className={getHeaderTextClassName(table.rowTextClassNames[column])}
            isHeader={!!title}
            key={column}
            text={title}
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

const FixedParameterTableRow = memo(
  ({ table, iconSectionKey, wraps, row }: FixedTableProps & { row: number }) => (
    <View
      role="row"
      style={[styles.row, wraps && styles.fromTop, tw.style(BODY_ROW, row > 0 && ROW_DIVIDER)]}
    >
      {[...(table.rows[row] ?? []).entries()].map(([column, text]) => (
        <FixedParameterCell
          box={table.columnClassNames[column]}
          className={table.rowTextClassNames[column]}
          icon={getCellIcon(iconSectionKey, column, text)}
          key={column}
          text={text}
          wraps={wraps}
        />
      ))}
    </View>
  ),
);

interface CellProps {
  text: string;
  box?: string;
  className?: string;
  icon?: ReturnType<typeof getCellIcon>;
  isHeader?: boolean;
  wraps: boolean;
}

const FixedParameterCell = memo(({ text, box, className, icon: Icon, isHeader, wraps }: CellProps) => (
  <View
    role={isHeader ? 'columnheader' : 'cell'}
    style={[styles.cell, wraps && styles.fromTop, tw.style(box)]}
  >
    {Icon && (
      <View aria-hidden>
        <Icon height={ICON_SIZE} width={ICON_SIZE} />
      </View>
    )}
    <Text
      className={className}
      ellipsizeMode="clip"
      numberOfLines={wraps ? undefined : 1}
      style={styles.text}
      variant="caption1"
    >
      {text}
    </Text>
  </View>
));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: ICON_GAP,
    flexShrink: 1,
    minWidth: 0,
    overflow: 'hidden',
  },
  fromTop: { alignItems: 'flex-start' },
  text: { flex: 1 },
});
