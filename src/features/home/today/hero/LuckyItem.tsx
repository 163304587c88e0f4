/*
 * Shows one lucky value as a floating disc with a picture, a label and the value itself. The kind
 * steers everything: the float path, the translated label, how the raw value is cut down, and
 * which picture is drawn. The cut-down value goes both to the picture and to the text, so the two
 * cannot disagree.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { Float } from '@/platform/float';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { useReducedMotion } from '@/platform/reduced-motion';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { colorPaletteOutline } from '@/ui/pictures/glyphs/color-palette-outline';
import { diamondOutline } from '@/ui/pictures/glyphs/diamond-outline';
import { restaurantOutline } from '@/ui/pictures/glyphs/restaurant-outline';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Text } from '@/ui/text/Text';
import { getLuckyColor, getSwatchGradient } from '../../lucky/lucky-colors';
import { getFirstLuckyValue, resolveLuckyImage } from '../../lucky/lucky-items';
import { luckyNumberIcon } from '../../pictures';

const CYCLE_MS = 4000;
/**
 * Offsets for one cycle, x and y paired by position. Each path starts and ends at 0, so the loop
 * closes without a jump, and the paths differ so that the discs do not move in step. The keys also
 * define the allowed kinds.
 */
const luckyItemFloatKeyframes = {
  food: { x: [0, 0.6, 1, -0.7, 0], y: [0, -2.5, 0, 2.4, 0] },
  jewelry: { x: [0, -0.8, -1, 0.5, 0], y: [0, 2.4, -0.4, -2.2, 0] },
  number: { x: [0, -0.8, 0.4, 0.8, 0], y: [0, -1.2, -2.8, 0.8, 0] },
  color: { x: [0, 0.6, -0.6, -0.4, 0], y: [0, 1.5, 2.5, -1.5, 0] },
};
/**
 * There is no entry for number, because its picture is bundled and needs no fallback. ItemPicture
 * must therefore return for number before it looks here.
 */
const OUTLINES = { food: restaurantOutline, jewelry: diamondOutline, color: colorPaletteOutline };

type Kind = keyof typeof luckyItemFloatKeyframes;

/**
 * The props are two strings and a boolean, so memo skips the render when the hero redraws for
 * something else, such as opening the help.
 */
export const LuckyItem = memo(function LuckyItem({
  kind,
  value = '',
  motionEnabled,
}: {
  kind: Kind;
  value?: string;
  motionEnabled: boolean;
}) {
  const { t } = useTranslation('home');
  // A number is kept whole apart from outer spaces, while the other kinds are reduced to their
  // first value. A blank number becomes an empty string and ends up as the dash.
  const shown = kind === 'number' ? value.trim() : getFirstLuckyValue(value);
  const isStill = useReducedMotion();
  return (
    <View style={styles.item} testID={`lucky-${kind}`}>
      <Float
        path={luckyItemFloatKeyframes[kind]}
        cycleMs={CYCLE_MS}
        isRunning={motionEnabled && !isStill}
        style={styles.disc}
      >
        <ItemPicture kind={kind} name={shown} />
      </Float>
      <Text variant="caption2" weight="regular" style={styles.label}>
        {t(`newHome.lucky.${kind}`)}
      </Text>
      <Text
        variant="caption1"
        weight="semiBold"
        adjustsFontSizeToFit
        minimumFontScale={0.8}
        numberOfLines={2}
        style={styles.value}
      >
        {shown || '—'}
      </Text>
    </View>
  );
});

/**
 * Picks the picture in steps: the bundled icon for number, a remote image for food and jewelry, a
 * painted swatch for color. The outline stands in when the remote image cannot be used or the
 * color name is not recognised.
 */
function ItemPicture({ kind, name }: { kind: Kind; name: string }) {
  if (kind === 'number') return <Image source={luckyNumberIcon} style={styles.picture} />;
  const outline = <Glyph of={OUTLINES[kind]} size={26} color={PALETTE.slate} />;
  if (kind !== 'color')
    return <RemotePicture url={resolveLuckyImage(kind, name)} fallback={outline} style={styles.picture} />;
  const swatch = getLuckyColor(name);
  return swatch ? (
    <Gradient {...DOWNWARDS} colors={getSwatchGradient(swatch)} style={styles.swatch} />
  ) : (
    outline
  );
}

const styles = StyleSheet.create({
  item: { alignItems: 'center', minHeight: 102 },
  disc: {
    width: 44,
    height: 44,
    marginBottom: 4,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFFFFFD9',
    boxShadow: '0px 4px 12px rgba(91, 34, 181, 0.14)',
  },
  picture: { width: 32, height: 32 },
  swatch: { width: 22, height: 22, borderRadius: 11, overflow: 'hidden' },
  label: { color: PALETTE.inkMuted, textAlign: 'center' },
  // Some foods have long names, and the columns are narrow.
  value: { maxWidth: '130%', marginHorizontal: -8, color: PALETTE.brandDeep, textAlign: 'center' },
});
