/*
 * Shows a floating bar at the bottom of the page with two buttons, one for each chart surface. It
 * keeps no state: the caller says which mode is active, gives the labels and handles the presses.
 * getSwitcherLabels makes those labels, so a caller can pass its result straight in. Each button
 * is a ModeSwitchItem, which takes its look from isActive alone.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import type { Translate } from '@/i18n';
import { Blur } from '@/platform/blur';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { homeAssets } from '@/ui/pictures/images/home';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * These two values are what activeMode is compared with, so exactly one button is lit at a time.
 */
export type ChartSurface = 'astrology' | 'bazi';

// What scrolls under the bar fades into the page.
const FADE = ['rgba(243, 236, 255, 0)', 'rgba(243, 236, 255, 0.92)', 'rgba(243, 236, 255, 1)'];

interface AstrologyBottomModeSwitcherProps {
  activeMode: ChartSurface;
  synastryLabel: string;
  baziLabel: string;
  /**
   * Space the device keeps free at the bottom. The bar stands 8 above it but at least 12 from the
   * edge: an inset of 0 gives 12, and one of 34 gives 42.
   */
  bottomInset: number;
  /**
   * Passed on whichever mode is active, so a press on the lit button reaches the caller too.
   */
  onSynastryPress: () => void;
  onBaziPress: () => void;
}

/**
 * A pair's result needs other words for both buttons, so one flag switches the two together and
 * they can't be mixed.
 */
export const getSwitcherLabels = (t: Translate<'home'>, isPairResult: boolean) => ({
  synastryLabel: t(isPairResult ? 'astrologyHome.switcher.synastryChart' : 'astrologyHome.switcher.synastry'),
  baziLabel: t(isPairResult ? 'astrologyHome.switcher.baziCompatibility' : 'astrologyHome.switcher.bazi'),
});

/**
 * The order of the children matters, as later ones lie on top: the fade behind the bar, then blur
 * and veil inside it, then the buttons. The fade's three locations belong to the three colours of
 * FADE and must stay equal in number.
 */
export const AstrologyBottomModeSwitcher = ({
  activeMode,
  synastryLabel,
  baziLabel,
  bottomInset,
  onSynastryPress,
  onBaziPress,
}: AstrologyBottomModeSwitcherProps) => (
  <View style={[styles.layer, { paddingBottom: Math.max(12, bottomInset + 8) }]}>
    <Gradient colors={FADE} locations={[0, 0.6, 1]} {...DOWNWARDS} style={styles.fade} />
    <View style={styles.bar} testID="astrology-bottom-mode-switcher">
      <Blur isUnderWords intensity={80} tint="systemMaterialLight" style={StyleSheet.absoluteFill} />
      <View style={styles.veil} />
      <ModeSwitchItem
        analytics="astrology.bottom_mode_switcher.synastry"
        icon={homeAssets.astrologyEntries.natal}
        isActive={activeMode === 'astrology'}
        label={synastryLabel}
        onPress={onSynastryPress}
      />
      <ModeSwitchItem
        analytics="astrology.bottom_mode_switcher.bazi"
        icon={homeAssets.fortuneModePopup.eastMeta}
        isActive={activeMode === 'bazi'}
        label={baziLabel}
        onPress={onBaziPress}
      />
    </View>
  </View>
);

interface ModeSwitchItemProps {
  analytics: string;
  icon: ImageSourcePropType;
  isActive: boolean;
  label: string;
  onPress: () => void;
}

/**
 * The rest of the props, analytics and onPress, go to Pressable as they are, and the analytics
 * name serves as the tap group as well. The label is both shown and read aloud, since the visible
 * text is cut to one line.
 */
const ModeSwitchItem = ({ icon, isActive, label, ...press }: ModeSwitchItemProps) => (
  <Pressable
    {...press}
    accessibilityLabel={label}
    accessibilityRole="button"
    style={[styles.item, isActive && styles.activeItem]}
    tapGroup={press.analytics}
  >
    <Image source={icon} style={styles.icon} />
    <Text
      numberOfLines={1}
      variant="caption1"
      weight={isActive ? 'medium' : 'regular'}
      style={[styles.label, { color: isActive ? PALETTE.brandBright : PALETTE.inkSoft }]}
    >
      {label}
    </Text>
  </Pressable>
);

/**
 * The layer lets touches through wherever the bar isn't, and the fade takes none, so the page
 * beneath can still be scrolled and pressed there. The heights depend on each other: a bar of 60
 * less borders of 2 and padding of 3 on both sides leaves the 50 of an item. Clipping keeps blur
 * and veil inside the round corners.
 */
const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingTop: 20,
    paddingHorizontal: 16,
    zIndex: 2,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  fade: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  bar: {
    width: 343,
    maxWidth: '100%',
    height: 60,
    flexDirection: 'row',
    padding: 3,
    overflow: 'hidden',
    borderRadius: 36,
    borderWidth: 2,
    borderColor: PALETTE.white,
    boxShadow: '0 6px 20px rgba(75, 28, 156, 0.14)',
  },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(255, 255, 255, 0.78)' },
  item: { flex: 1, height: 50, gap: 2, alignItems: 'center', justifyContent: 'center', borderRadius: 25 },
  activeItem: { backgroundColor: 'rgba(120, 120, 128, 0.12)' },
  icon: { width: 24, height: 24 },
  label: { maxWidth: 124, textAlign: 'center' },
});
