/*
 * Presents one person: picture, name and gender sign, then a badge and a bio where there are any,
 * the counts, and the actions passed as children. It keeps no state, and everything shown comes
 * from the props. The parts are siblings in a fragment, so the container around the card decides
 * how they are aligned. Names, bio and counts take the sheet's colours, while the badge and the
 * picture's border have fixed ones.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '../look/colors';
import { useSheetColors } from '../look/sheet-colors';
import { Glyph } from '../pictures/Glyph';
import { female } from '../pictures/glyphs/female';
import { male } from '../pictures/glyphs/male';
import { options } from '../pictures/glyphs/options';
import { RemotePicture } from '../pictures/RemotePicture';
import { sharedAssets } from '../pictures/shared-assets';
import { type AnalyticsId, Pressable } from '../press/Pressable';
import { Text } from '../text/Text';

interface PersonCardProps {
  /**
   * Blanks around it are trimmed away, and null is passed on as undefined.
   */
  avatarUrl: string | null | undefined;
  name: string;
  gender?: string | null;
  /** What a screen reader says for it. */
  genderLabel?: string;
  /** What they are in the room. */
  badge?: string;
  bio?: string | null;
  /**
   * The labels have to differ, since they are the React keys. An undefined value is drawn as a
   * dash, so that an unknown count isn't taken for zero.
   */
  counts: readonly { label: string; value: number | undefined }[];
  /** For a host, who may manage them. */
  management?: { label: string; analytics: AnalyticsId; onPress: () => void; testID?: string };
  /** What can be done. */
  children?: ReactNode;
}

/** Who somebody in a room is, on a sheet. */
export function PersonCard({
  avatarUrl,
  name,
  gender,
  genderLabel,
  badge,
  bio,
  counts,
  management,
  children,
}: PersonCardProps) {
  const { text, soft, accent } = useSheetColors();
  return (
    <>
      {management && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={management.label}
          analytics={management.analytics}
          hitSlop={10}
          onPress={management.onPress}
          style={styles.manage}
          testID={management.testID}
        >
          <Glyph of={options} size={24} color={accent} />
        </Pressable>
      )}
      <RemotePicture url={avatarUrl?.trim()} fallback={sharedAssets.avatar} style={styles.avatar} />
      <View style={styles.nameRow}>
        <Text
          accessibilityRole="header"
          variant="title3"
          weight="semiBold"
          numberOfLines={2}
          style={[styles.name, { color: text }]}
        >
          {name}
        </Text>
        <GenderSign gender={gender} label={genderLabel} />
      </View>
      {badge && (
        <View style={styles.badge}>
          <Text variant="caption1" weight="medium" style={styles.badgeLabel}>
            {badge}
          </Text>
        </View>
      )}
      {bio ? (
        <Text variant="footnote" numberOfLines={3} style={[styles.bio, { color: soft }]}>
          {bio}
        </Text>
      ) : null}
      <View style={styles.counts}>
        {counts.map(({ label, value }) => (
          <View key={label} style={styles.count}>
            <Text variant="title3" weight="semiBold" style={[styles.name, { color: text }]}>
              {value === undefined ? '–' : formatCount(value)}
            </Text>
            <Text variant="footnote" style={{ color: soft }}>
              {label}
            </Text>
          </View>
        ))}
      </View>
      {children}
    </>
  );
}

/**
 * Each entry is spread into `Glyph` as it is, so its keys have to be names of that component's
 * props.
 */
const SIGNS = { male: { of: male, color: '#84B6FF' }, female: { of: female, color: '#FF8CC6' } };

// Nothing for whoever hasn't told.
function GenderSign({ gender, label }: { gender?: string | null; label?: string }) {
  // Compared letter by letter: "Male" or any other word gets no sign either. The comparison also
  // narrows the string to a key of `SIGNS`, without which the lookup wouldn't type-check.
  const sign = gender === 'male' || gender === 'female' ? SIGNS[gender] : null;
  // It has the role of an image only with a label, so that no nameless picture is announced.
  return (
    sign && (
      <View accessibilityRole={label ? 'image' : undefined} accessibilityLabel={label}>
        <Glyph {...sign} size={18} />
      </View>
    )
  );
}

/**
 * Largest first, because the first unit that fits is taken. The other way round, 2000000 would
 * become "2000k" and not "2m".
 */
const UNITS = [
  [1_000_000, 'm'],
  [1000, 'k'],
] as const;

// 1250 is "1.3k".
function formatCount(count: number): string {
  // Nothing is found below 1000, and the number is written out: 999 stays "999". Otherwise one
  // decimal is kept unless it is zero: 1540000 gives "1.5m", and 2000 gives "2.0", which is cut to
  // "2k".
  const unit = UNITS.find(([size]) => count >= size);
  return unit ? (count / unit[0]).toFixed(1).replace(/\.0$/, '') + unit[1] : String(count);
}

/**
 * `manage` is taken out of the flow, so it needs no room, and its `zIndex` keeps it above the
 * parts that are drawn after it. `name` also styles the counts, so a change to it reaches both.
 * Its `flexShrink` lets a long name wrap and leaves room for the sign.
 */
const styles = StyleSheet.create({
  manage: { position: 'absolute', top: 0, right: 24, zIndex: 1 },
  avatar: { width: 80, height: 80, borderWidth: 3, borderColor: PALETTE.white, borderRadius: 40 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 10 },
  name: { flexShrink: 1, textAlign: 'center' },
  badge: {
    marginTop: 6,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 10,
    backgroundColor: PALETTE.brandTint,
  },
  badgeLabel: { color: PALETTE.brand },
  bio: { marginTop: 8, textAlign: 'center' },
  counts: { flexDirection: 'row', gap: 56, marginVertical: 14 },
  count: { alignItems: 'center' },
});
