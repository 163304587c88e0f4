/*
 * Shows the lucky values of a fortune as a row of tiles that scrolls sideways. The tiles are built
 * from the payload, with values already put into the locale, and each card takes its look from the
 * theme named by its tile. Touches on the row are reported to the parent.
 */
import { useMemo } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import type { FortunePayload } from '../../fortune/fortune-payload';
import { resolveLuckyColorTileStyles } from '../../lucky/lucky-colors';
import { fortuneAssets } from '../fortune-assets';
import { PAGE_INSET, Section } from '../Section';
import { LUCKY_BOOST_THEMES, type LuckyBoostTheme } from './lucky-boost-themes';
import { buildLuckyBoostTiles } from './lucky-boost-tiles';

interface LuckyBoostSectionProps {
  payload: FortunePayload;
  locale: string;
  /**
   * True leaves out the tiles for advice and what to avoid.
   */
  hasGuidance: boolean;
  /**
   * Start and end must come in pairs for a parent that locks something in between. A cancelled
   * touch therefore also calls onTouchEnd.
   */
  onTouchStart?: () => void;
  onTouchEnd?: () => void;
}

export function LuckyBoostSection({
  payload,
  locale,
  hasGuidance,
  onTouchStart,
  onTouchEnd,
}: LuckyBoostSectionProps) {
  const { t } = useTranslation('home');
  const tiles = useMemo(
    () => buildLuckyBoostTiles(payload, locale, hasGuidance),
    [payload, locale, hasGuidance],
  );
  // No tile with a value means no section, so the title never stands over an empty row.
  if (tiles.length === 0) return null;
  return (
    <Section icon={fortuneAssets.luckyType} title={t('fortuneInsight.luckyBoostTitle')}>
      <ScrollView
        horizontal
        nestedScrollEnabled
        directionalLockEnabled
        alwaysBounceVertical={false}
        showsHorizontalScrollIndicator={false}
        tabIndex={0}
        onTouchStart={onTouchStart}
        onTouchEnd={onTouchEnd}
        onTouchCancel={onTouchEnd}
        style={styles.row}
        contentContainerStyle={styles.tiles}
      >
        {tiles.map(({ key, theme, value }) => (
          <LuckyBoostCard key={key} label={t(`fortuneInsight.${key}`)} theme={theme} value={value} />
        ))}
      </ScrollView>
    </Section>
  );
}

export function LuckyBoostCard({
  label,
  theme,
  value,
}: {
  label: string;
  theme: LuckyBoostTheme;
  value: string;
}) {
  // What remains beside the picture goes straight into the tile's style. A theme without a picture
  // gets a round swatch, whose colour is found from the displayed value.
  const { picture, ...colors } = LUCKY_BOOST_THEMES[theme];
  return (
    <View style={[styles.tile, colors]}>
      {picture ? (
        <Image source={picture} resizeMode="contain" style={styles.picture} />
      ) : (
        <View style={[styles.swatch, resolveLuckyColorTileStyles(value)]} />
      )}
      <Text variant="caption2" weight="regular" numberOfLines={2} style={styles.label}>
        {label}
      </Text>
      <Text variant="caption1" weight="medium" numberOfLines={2} style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

/**
 * The negative margin lets the row scroll to the edges of the page, and the equal padding puts the
 * first tile back in line with the title. The swatch measures 30 plus a margin of 1 on each side,
 * the 32 of a picture, so labels stand at one height.
 */
const styles = StyleSheet.create({
  row: { marginHorizontal: -PAGE_INSET },
  tiles: { gap: 12, paddingHorizontal: PAGE_INSET },
  tile: {
    width: 96,
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 12,
    borderRadius: 20,
    borderWidth: 1,
  },
  picture: { width: 32, height: 32 },
  swatch: { width: 30, height: 30, margin: 1, borderRadius: 15, opacity: 0.8 },
  label: { color: PALETTE.inkMuted, textAlign: 'center' },
  value: { color: PALETTE.ink, textAlign: 'center' },
});
