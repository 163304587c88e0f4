/*
 * Draws one section of the parameters screen: a heading and a card with its table. The room inside
 * the card is worked out from the window's width, and the section is fitted to it, which gives the
 * column widths and the font size. The table is drawn from the fitted section and not from the
 * props, as a fixed or a flex table by its kind. When the fitted table is wider than the card, it
 * scrolls sideways.
 */
import { memo, type ReactNode, useMemo } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Text, TextClassContext } from '@/ui/text/Text';
import type { ParameterSection } from '../sections/section';
import { FixedParameterTable } from './FixedParameterTable';
import { FlexTable } from './FlexTable';
import { fitSection } from './fit-section';
import { BODY_ROW, HEADER_ROW, ROW_DIVIDER, ROW_PADDING } from './row-looks';

const PAGE_PADDING = 16;
/**
 * Must equal the borderWidth of the card style, since the border takes its share of the room on
 * both sides.
 */
const CARD_BORDER = 1;

/**
 * The section's fields are passed as props of their own, so memo compares them one by one.
 */
type SectionProps = ParameterSection & { progressiveLoadingLabel: string };

export const ZodiacParameterSection = memo((props: SectionProps) => {
  const { width: windowWidth } = useWindowDimensions();
  // A window of 390 px leaves 390 - 2 * (16 + 1) = 356 px, less the padding of a row.
  const room = windowWidth - 2 * (PAGE_PADDING + CARD_BORDER) - ROW_PADDING;
  // A browser's bars change the window's height, for which a long table mustn't begin anew.
  const { section, widths, fontSize } = useMemo(() => fitSection(props, room), [props, room]);
  // The sum of the widths starts from the row padding, the same amount that was taken off the
  // room, so a table that just fits does not scroll.
  return (
    <View style={styles.section} testID={section.testID}>
      <SectionHeading title={section.title} />
      <SectionCard fontSize={fontSize} minWidth={widths.reduce((sum, width) => sum + width, ROW_PADDING)}>
        {section.kind === 'fixed' ? (
          <FixedParameterTable
            iconSectionKey={section.iconSectionKey}
            table={section.table}
            widths={widths}
            wraps={section.presentation.shouldAllowWrap}
          />
        ) : (
          <FlexTable
            bodyRowClassName={`${BODY_ROW} ${ROW_DIVIDER}`}
            columns={section.table.columns}
            data={section.table.rows}
            headerRowClassName={HEADER_ROW}
            progressiveLoadingLabel={props.progressiveLoadingLabel}
            progressiveLoadingRowClassName={`py-2 ${ROW_DIVIDER}`}
            progressiveLoadingTestID={`${section.testID}-progressive-loading`}
            progressiveRendering={section.performance.progressiveRendering}
            rowKey={(_, index) => `${section.id}-row-${index}`}
          />
        )}
      </SectionCard>
    </View>
  );
});

/**
 * The pill is decoration. The text carries the heading role and takes the remaining width, so a
 * long title wraps beside the pill.
 */
const SectionHeading = memo(({ title }: { title: string }) => (
  <View style={styles.heading}>
    <Gradient colors={[PALETTE.brand, PALETTE.brandSoft]} style={styles.pill} />
    <Text role="heading" style={styles.title} weight="semiBold">
      {title}
    </Text>
  </View>
));

interface CardProps {
  minWidth: number;
  fontSize: number;
  children: ReactNode;
}

/**
 * The content is as wide as the card but not narrower than minWidth, so a small table fills the
 * card and a wide one scrolls. The tab index lets the keyboard reach the scroller. The font size
 * is handed down through the text context as a class.
 */
const SectionCard = ({ minWidth, fontSize, children }: CardProps) => (
  <View style={styles.card}>
    <ScrollView contentContainerStyle={{ width: '100%', minWidth }} horizontal tabIndex={0}>
      <View style={styles.table}>
        <TextClassContext value={`text-[${fontSize}px]`}>{children}</TextClassContext>
      </View>
    </ScrollView>
  </View>
);

/**
 * The hidden overflow cuts the scrolling table off at the card's rounded corners.
 */
const styles = StyleSheet.create({
  section: { marginBottom: 24, gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  pill: { width: 6, height: 16, borderRadius: 3 },
  title: { flex: 1, fontSize: 18, lineHeight: 28, color: '#2B2F35' },
  card: {
    overflow: 'hidden',
    borderRadius: 20,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.5)',
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
    boxShadow: '0 2px 12px rgba(75, 28, 156, 0.04)',
  },
  table: { flex: 1 },
});
