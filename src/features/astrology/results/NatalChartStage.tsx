/*
 * Puts the natal chart's screen together: a title, the wheel in its shell, and below them the
 * detail tabs and a disclaimer. One chartData feeds both the wheel and the tabs, where
 * DetailTabCard picks the texts that belong to a key. The tabs are held back by AfterWheel until
 * the wheel has had its first pass. DetailTabCard is exported, so it can stand without this stage
 * as well.
 */
import { Image, StyleSheet, View } from 'react-native';
import infoIcon from '@/assets/zodiac-icons/natal-info-icon.webp';
import { surfaces } from '@/features/charts/public/surfaces';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { NatalChartData } from '../chart-data/models';
import { NatalChart } from '../wheel/NatalChart';
import { isRenderableNatalChartData } from '../wheel/wheel-data';
import { AfterWheel } from './AfterWheel';
import { AstrologyChartShell, WheelBlock } from './AstrologyChartShell';
import { type DetailTabKey, normalizeDisplayDetailItems } from './detail-items';
import { NarrativeCard } from './NarrativeCard';
import { SwipeableDetailTabs } from './SwipeableDetailTabs';

/**
 * The order of the tabs on the screen. A key also picks its label under natalTabs and, except for
 * overview, its list in descriptions, so a new one needs both.
 */
const TABS: readonly DetailTabKey[] = ['overview', 'houses', 'planets', 'aspects', 'angles'];

interface NatalChartStageProps {
  chartData: NatalChartData;
  title?: string;
  /**
   * Without it the title still shows, but can't be pressed.
   */
  onInfoPress?: () => void;
  /**
   * Without it the button of the shell stays and a press does nothing.
   */
  onParametersPress?: () => void;
}

export function NatalChartStage({
  chartData,
  title = 'Natal',
  onInfoPress,
  onParametersPress,
}: NatalChartStageProps) {
  const { t } = useTranslation('home');
  // NatalChart is written as an element even for data that can't be drawn, but React runs it only
  // once the shell renders it, which it doesn't while chartUnavailable is set. The tabs don't
  // depend on that check, so the texts can be read without a wheel.
  return (
    <View style={styles.stage}>
      <View style={styles.section} testID="natal-chart-section">
        <Pressable
          accessibilityLabel="Open natal info"
          accessibilityRole="button"
          analytics="astrology.natal_chart_stage.open_natal_info"
          disabled={!onInfoPress}
          hitSlop={12}
          onPress={onInfoPress}
          style={styles.titleButton}
          tapGroup="astrology.leave"
        >
          <Text weight="medium" style={styles.title}>
            {title}
          </Text>
          <Image accessibilityLabel="Natal info icon" source={infoIcon} style={styles.infoIcon} />
        </Pressable>
        <AstrologyChartShell
          chartUnavailable={!isRenderableNatalChartData(chartData)}
          chartContent={
            <WheelBlock>
              <NatalChart chartData={chartData} size="100%" testID="native-natal-chart" />
            </WheelBlock>
          }
          onParametersPress={() => onParametersPress?.()}
        />
      </View>
      <AfterWheel>
        <SwipeableDetailTabs
          accessibilityLabelPrefix="Detail tab"
          tabs={TABS.map((key) => ({
            key,
            label: t(`natalTabs.${key}`),
            content: <DetailTabCard chartData={chartData} tabKey={key} />,
          }))}
        />
        <View style={styles.disclaimer}>
          <Text variant="caption1" weight="regular" style={styles.disclaimerText}>
            {t('natalDisclaimer')}
          </Text>
        </View>
      </AfterWheel>
    </View>
  );
}

// What the server has written on a single chart, and nothing else.
export function DetailTabCard({
  chartData,
  tabKey,
  roomy,
}: {
  chartData: NatalChartData;
  tabKey: DetailTabKey;
  roomy?: boolean;
}) {
  const { t } = useTranslation('home');
  const { summaryTitle, summaryDescription, descriptions } = chartData;
  // A tab shows either the summary or a list, never both, and NarrativeCard leaves out what it
  // isn't given. A chart without descriptions passes undefined on here.
  const content =
    tabKey === 'overview'
      ? { summaryTitle, summaryDescription }
      : { items: normalizeDisplayDetailItems(descriptions?.[tabKey]) };
  return <NarrativeCard {...content} heading={t(`natalTabs.${tabKey}`)} roomy={roomy} />;
}

/**
 * The title button is absolute and takes no room, so the section's padding of 28 keeps the shell
 * from starting beneath it. The disclaimer's own values stand after the card's, since the later
 * ones win.
 */
const styles = StyleSheet.create({
  stage: { paddingBottom: 160 },
  section: { paddingTop: 28 },
  titleButton: {
    position: 'absolute',
    top: 0,
    left: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  title: { color: PALETTE.ink, fontSize: 14 },
  infoIcon: { width: 16, height: 16 },
  disclaimer: {
    ...surfaces.card,
    marginTop: 16,
    paddingVertical: 14,
    backgroundColor: 'rgba(255, 255, 255, 0.35)',
  },
  disclaimerText: { color: PALETTE.inkMuted, lineHeight: 18 },
});
