/*
 * Draws a placeholder page of pale blocks whose shape depends on the mode alone. From top to
 * bottom come an optional card for choosing, a card with a large round block, a row of four short
 * blocks and a card of text groups. It keeps no state, and aria-hidden keeps the whole tree from
 * screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { surfaces } from '@/features/charts/public/surfaces';
import { Bone } from '@/ui/states/Skeleton';
import { type AstrologyMode, isPairMode } from '../modes';

/**
 * These modes get four text groups in the last card; synastry, composite, transit and solar-arc
 * get three.
 */
const WITH_FOUR_TEXTS: readonly AstrologyMode[] = ['natal', 'progressed', 'solar-return', 'lunar-return'];

/**
 * upTo(3) gives [0, 1, 2]. The numbers can serve as React keys because these lists never change
 * their order.
 */
const upTo = (count: number) => [...Array(count).keys()];

/**
 * The spread comes after height, so a caller can replace the 16. The style is set after the
 * spread, so a caller's style is merged over the block colour and doesn't replace it.
 */
const Block = (size: Parameters<typeof Bone>[0]) => (
  <Bone height={16} {...size} style={[styles.block, size.style]} />
);

/**
 * The first card is for the modes that are neither natal nor a pair, such as transit.
 */
export function AstrologyContentSkeleton({ mode }: { mode: AstrologyMode }) {
  const isSynastry = mode === 'synastry';
  return (
    <View aria-hidden style={styles.page} testID="astrology-content-skeleton">
      {mode !== 'natal' && !isPairMode(mode) && (
        <View style={styles.card}>
          <Block width={112} />
          <View style={styles.row}>
            <Block width="auto" height={40} style={styles.filling} />
            <Block width={112} height={40} />
          </View>
        </View>
      )}
      <View style={styles.card}>
        <View style={[styles.row, styles.apart]}>
          <Block width={isSynastry ? 160 : 64} height={isSynastry ? 44 : 32} />
          <Block width={112} height={32} style={styles.yielding} />
        </View>
        {isSynastry && (
          <View style={styles.row}>
            <Block width={112} style={styles.yielding} />
            <Block width={24} />
            <Block width={112} style={styles.yielding} />
          </View>
        )}
        <Block radius={184} style={styles.wheel} />
      </View>
      <View style={[styles.row, styles.apart]}>
        {upTo(4).map((tab) => (
          <Block key={tab} width={64} height={20} style={styles.yielding} />
        ))}
      </View>
      <View style={styles.card}>
        <Block width={128} height={24} />
        {upTo(WITH_FOUR_TEXTS.includes(mode) ? 4 : 3).map((group) => (
          <View key={group} style={styles.group}>
            <Block width={160} />
            <Block />
            <Block width="91.7%" />
            <Block width="80%" />
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The wheel sets its height to auto and takes its shape from aspectRatio, at most 320 by 320. Its
 * radius of 184 is more than half of that, which makes it a circle. The page clips what doesn't
 * fit.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: 16, paddingTop: 12, overflow: 'hidden' },
  card: { ...surfaces.card, gap: 12, padding: 16, backgroundColor: 'rgba(255, 255, 255, 0.3)' },
  block: { backgroundColor: 'rgba(255, 255, 255, 0.85)' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  apart: { justifyContent: 'space-between' },
  filling: { flex: 1 },
  yielding: { flexShrink: 1 },
  wheel: { height: 'auto', maxWidth: 320, aspectRatio: 1, alignSelf: 'center' },
  group: { gap: 8, marginTop: 8 },
});
