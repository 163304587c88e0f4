/*
 * Lays the birth chart out as a table. Each render turns the inputs into one view model, and the
 * markup only places its texts, so wording, fallbacks and row order are settled there. Values meet
 * their columns by position, which means a row must list them in the order of pillarColumns. When
 * the answer has no detail, emptyState holds a text that takes the place of header, rows and
 * notes.
 */
import { StyleSheet, View } from 'react-native';
import { showDialog } from '@/platform/dialogs';
import { PALETTE } from '@/ui/look/colors';
import { shared, TabPage, Term } from '../parts/page';
import { chineseT } from '../terms/chinese';
import { HEADING_INK, LABEL_INK, type Tone } from '../terms/elements';
import { type BaziCellValue, buildBaziChartViewModel, type ChartInputs } from './chart-view-model';
import { CellLines, NoteRow, table } from './table';

export function ChartTabContent(inputs: ChartInputs) {
  const view = buildBaziChartViewModel({ ...inputs, t: chineseT });
  return (
    <TabPage isFlush testID="chart-tab-content">
      <View style={[table.row, styles.times]}>
        <Term size={11}>{view.solarLabel}</Term>
        <Term size={11}>{view.lunarLabel}</Term>
      </View>
      <View style={styles.banner}>
        <Term size={16} ink={PALETTE.white} weight="semiBold">
          {view.birthPillarsLabel}
        </Term>
      </View>
      {view.emptyState ? (
        <Term size={14} style={table.empty}>
          {view.emptyState}
        </Term>
      ) : (
        <>
          <View style={table.row}>
            <View style={table.label} />
            {view.pillarColumns.map(({ key, label }) => (
              <Term key={key} size={14} ink={HEADING_INK} weight="semiBold" style={shared.fill}>
                {label}
              </Term>
            ))}
          </View>
          {view.pillarRows.map(({ key, label, tone, values }, index) => (
            <View key={key} style={[table.row, index % 2 === 0 && shared.stripe]}>
              <Term ink={LABEL_INK} style={table.label}>
                {label}
              </Term>
              {values.map((value, place) => (
                <Cell key={view.pillarColumns[place]?.key} value={value} tone={tone} />
              ))}
            </View>
          ))}
          {view.notes.map(({ key, ...note }) => (
            <NoteRow key={key} {...note} />
          ))}
        </>
      )}
    </TabPage>
  );
}

/**
 * Joins the short and the full lines and compares them; only when they differ does a press open
 * the dialog with the full text. Stem and branch cells ask for size 30, which CellLines cuts to 12
 * for a line of more than two characters.
 */
function Cell({ value, tone }: { value: BaziCellValue; tone: Tone }) {
  const isBold = tone === 'stem' || tone === 'branch';
  const message = value.fullLines.join('\n');
  const showWhole = () => showDialog({ title: '', message, buttons: [{ text: 'OK' }], dismissable: true });
  return (
    <View style={[shared.fill, styles.cell]}>
      <CellLines
        value={value}
        tone={tone}
        size={isBold ? 30 : 12}
        isBold={isBold}
        onPress={message === value.lines.join('\n') ? undefined : showWhole}
      />
    </View>
  );
}

/**
 * The row centres its children, so cell aligns itself to the top: a column with one line and a
 * column with four then start level.
 */
const styles = StyleSheet.create({
  times: { flexWrap: 'wrap', justifyContent: 'space-evenly', columnGap: 12 },
  banner: {
    marginHorizontal: 12,
    marginBottom: 6,
    padding: 9,
    borderRadius: 22,
    backgroundColor: PALETTE.brand,
  },
  cell: { alignSelf: 'flex-start' },
});
