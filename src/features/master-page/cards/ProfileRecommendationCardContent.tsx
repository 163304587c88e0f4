/*
 * Lays out the inside of a profile card: a square picture, a rating badge over it, then the name,
 * a few specialties and one metric. It returns a fragment, so the caller supplies the frame, the
 * press handling and usually the styles exported at the end. Order matters for overlap:
 * `availability` is drawn after the picture, and `children` come last, over everything else.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { sharedAssets } from '@/ui/pictures/shared-assets';
import { Text } from '@/ui/text/Text';

/**
 * Labels past this number are folded into one "+N" chip.
 */
const SHOWN_SPECIALTIES = 2;

interface ProfileRecommendationCardContentProps {
  name: string;
  /**
   * Labels serve as React keys, so the ones shown must differ from each other.
   */
  specialties: string[];
  /**
   * Printed as it is, so any shortening of large numbers has to happen before it gets here.
   */
  metricValue: string | number;
  metricLabel?: string;
  rating: string;
  ratingIcon: ReactNode;
  /** The default avatar stands in for none, and for one that doesn't load. */
  imageUrl: string | null;
  imageTestID?: string;
  availability?: ReactNode;
  children?: ReactNode;
}

export function ProfileRecommendationCardContent(props: ProfileRecommendationCardContentProps) {
  const { name, specialties, metricValue, metricLabel, rating, ratingIcon } = props;
  // Five specialties give 3 and a "+3" chip; two give 0 and one gives -1, and neither adds a chip.
  const others = specialties.length - SHOWN_SPECIALTIES;
  return (
    <>
      <RemotePicture
        url={props.imageUrl}
        fallback={sharedAssets.avatar}
        style={styles.image}
        testID={props.imageTestID}
      />
      {props.availability}
      <View style={styles.ratingBadge}>
        {ratingIcon}
        <Text variant="caption2" weight="semiBold" style={styles.ratingText}>
          {rating}
        </Text>
      </View>
      <View style={styles.info}>
        <Text variant="subhead" weight="semiBold" numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <View style={styles.specialties}>
          {specialties.slice(0, SHOWN_SPECIALTIES).map((label) => (
            <View key={label} style={styles.specialtyChip}>
              <Text variant="caption2" weight="medium" numberOfLines={1} style={styles.specialtyText}>
                {label}
              </Text>
            </View>
          ))}
          {others > 0 && (
            <View style={[styles.specialtyChip, styles.specialtyCountChip]}>
              <Text variant="caption2" weight="medium" style={styles.specialtyText}>{`+${others}`}</Text>
            </View>
          )}
        </View>
        <Text variant="caption1" weight="regular" numberOfLines={1} style={styles.sessions}>
          {metricLabel ? `${metricValue} ${metricLabel}` : metricValue}
        </Text>
      </View>
      {props.children}
    </>
  );
}

/**
 * Names no side, because the rating adds `right: 8` and the availability badge `left: 8`. `as
 * const` keeps values such as 'absolute' narrow enough for the style types after spreading.
 */
const badge = {
  position: 'absolute',
  top: 8,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 3,
  paddingHorizontal: 8,
  paddingVertical: 2,
  borderRadius: 11,
} as const;

/**
 * `overflow: 'hidden'` on `card` cuts the square picture to the rounded corners. A specialty chip
 * may shrink and cut its label, while the count chip may not, so "+3" stays whole.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 20, overflow: 'hidden', backgroundColor: PALETTE.white },
  image: { width: '100%', aspectRatio: 1 },
  info: { padding: 10, gap: 4 },
  name: { color: PALETTE.ink },
  specialties: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
  specialtyChip: {
    flexShrink: 1,
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: '#D9B8FF',
  },
  specialtyCountChip: { flexShrink: 0 },
  specialtyText: { color: PALETTE.brandDeep },
  sessions: { color: PALETTE.inkMuted },
  ratingBadge: { ...badge, right: 8, backgroundColor: '#2B0C55CC' },
  ratingText: { color: PALETTE.white },
  availabilityBadge: { ...badge, left: 8, backgroundColor: '#137A4B' },
  busyBadge: { backgroundColor: '#9A5200' },
  availabilityText: { color: PALETTE.white },
});

/**
 * `card`, `availabilityBadge`, `busyBadge` and `availabilityText` are not used above; they are for
 * the callers that draw those parts. `busyBadge` changes only the background, so it must follow
 * `availabilityBadge` in a style list.
 */
export const profileRecommendationCardStyles = styles;
