/*
 * Shows the chart's pillars beside the chosen luck periods, with a selector row per level beneath.
 * paipan fills the pillar columns, while useFlow supplies the rows, the chosen items and the
 * select function. A press goes through select, which changes the rows; the matrix, the lower
 * selectors and the two tips then follow from the new items.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';
import type { RouteProfile } from '@/features/user-profile/public/route-pair';
import { buildCell } from '../chart/chart-view-model';
import { CellLines, NoteRow, table } from '../chart/table';
import { Answered } from '../parts/Answered';
import { shared, TabPage, Term } from '../parts/page';
import { useBaziPaipan } from '../server/queries';
import { CHART_LOCALE, fallbackValue, full, chineseT as t } from '../terms/chinese';
import { HEADING_INK, LABEL_INK } from '../terms/elements';
import { buildFlowColumns, type FlowColumn, LEVELS } from './flow-items';
import { SelectorSection } from './SelectorSection';
import { useFlow } from './use-flow';

const MIN_CELL_WIDTH = 68;
const MIN_ITEM_WIDTH = 52;

/**
 * key names the translation and the test id, field the FlowItem property to read; they differ for
 * the stem, the branch and the hidden stems.
 */
const ROWS = [
  { key: 'mainStar', field: 'mainStar', tone: 'stem', size: 11 },
  { key: 'heavenlyStem', field: 'tg', tone: 'stem', size: 22 },
  { key: 'earthlyBranch', field: 'dz', tone: 'branch', size: 22 },
  { key: 'hiddenStem', field: 'hiddenStems', tone: 'element', size: 9 },
  { key: 'phase', field: 'phase', tone: 'default', size: 10 },
  { key: 'selfSeat', field: 'selfSeat', tone: 'default', size: 10 },
] as const;

export function FlowTabContent({ profile }: { profile: RouteProfile | null }) {
  const { width } = useWindowDimensions();
  const paipan = useBaziPaipan(profile, CHART_LOCALE);
  const { jingpan, almanac, rows, select } = useFlow(profile);
  const columns = buildFlowColumns({
    t,
    paipan: paipan.data,
    ...Object.fromEntries(LEVELS.map((level) => [level, rows[level].item])),
  });
  // Columns stand in the order buildFlowColumns gives: 0 to 3 are pillars, 4 to 6 dayun, liunian
  // and liuyue, 7 and 8 liuri and liushi. Each asks the query that feeds it, so a new level or
  // another order must be matched here.
  const isLoading = (column: number) => (column < 4 ? paipan : column < 7 ? jingpan : almanac).isLoading;
  // A running load keeps the matrix up with its fallback texts; the empty message needs both loads
  // done and no column with an item.
  const hasMatrix = paipan.isLoading || jingpan.isLoading || columns.some(({ item }) => item);
  const start = jingpan.data?.data.base_info;
  // Both tips describe the chosen hour, so they can change with a choice in any row.
  const tip = (field: 'tgTip' | 'dzTip') =>
    full(fallbackValue(rows.liushi.item?.[field], almanac.isLoading, t));

  // jingpan is handed over only when its first load failed; otherwise the state of paipan is what
  // Answered gets.
  return (
    <Answered query={jingpan.isLoadingError ? jingpan : paipan}>
      <TabPage isFlush testID="flow-tab-content">
        {hasMatrix ? (
          <FlowMatrix columns={columns} isLoading={isLoading} width={Math.max(width / 9, MIN_CELL_WIDTH)} />
        ) : (
          <Term size={14} style={table.empty}>
            {t('flow.emptyState.empty')}
          </Term>
        )}
        {LEVELS.map((level, place) => {
          // Days and hours get a twelfth of the window, other rows an equal share, and both at
          // least 52. At a width of 390 ten cycles would get 39 each, so they take 52 and the row
          // of 520 scrolls.
          const { items, index } = rows[level];
          const isAlmanac = level === 'liuri' || level === 'liushi';
          return (
            <SelectorSection
              key={level}
              title={t(`flow.sections.${level}`)}
              subtitle={
                level === 'dayun'
                  ? t('flow.sections.qiyun', { value: full(start?.jiaoyun || start?.qiyun) || '--' })
                  : undefined
              }
              items={items}
              selectedIndex={index}
              onPress={(pressed) => select(level, pressed)}
              backgroundColor={place % 2 === 0 ? shared.stripe.backgroundColor : undefined}
              containerWidth={width}
              itemWidth={Math.max(width / (isAlmanac ? 12 : items.length || 1), MIN_ITEM_WIDTH)}
              layout={isAlmanac ? 'scroll' : 'fit'}
              overlayVisible={isAlmanac && almanac.isFetching && items.length > 0}
              testPrefix={level}
            />
          );
        })}
        <Answered compact query={almanac}>
          <NoteRow title={t('flow.notes.heavenlyStem')} value={tip('tgTip')} />
          <NoteRow title={t('flow.notes.earthlyBranch')} value={tip('dzTip')} />
        </Answered>
      </TabPage>
    </Answered>
  );
}

/**
 * The label column and the data columns take the same width, which keeps header and rows aligned.
 * mainStar is coloured by the item's stem instead of its own text.
 */
const FlowMatrix = ({
  columns,
  isLoading,
  width,
}: {
  columns: FlowColumn[];
  isLoading: (column: number) => boolean;
  width: number;
}) => (
  <ScrollView
    horizontal
    nestedScrollEnabled
    showsHorizontalScrollIndicator={false}
    tabIndex={0}
    testID="flow-matrix-horizontal-scroll"
  >
    <View>
      <View style={table.row}>
        <View style={{ width }} />
        {columns.map(({ key, label }) => (
          <Term key={key} size={11} ink={HEADING_INK} weight="semiBold" style={{ width }}>
            {label}
          </Term>
        ))}
      </View>
      {ROWS.map(({ key, field, tone, size }, index) => (
        <View key={key} style={[table.row, index % 2 === 0 && shared.stripe]}>
          <Term size={10} ink={LABEL_INK} style={{ width }}>
            {t(`flow.rows.${key}`)}
          </Term>
          {columns.map(({ key: column, item }, place) => (
            <View key={column} style={{ width }} testID={`flow-${column}-${key}`}>
              <CellLines
                value={{
                  ...buildCell(item?.[field], isLoading(place), t),
                  ...(key === 'mainStar' && { colorHints: [item?.tg ?? ''] }),
                }}
                tone={tone}
                size={size}
                isBold={field === 'tg' || field === 'dz'}
              />
            </View>
          ))}
        </View>
      ))}
    </View>
  </ScrollView>
);
