/*
 * Shows a rating as five stars and lets the user pick one, in half steps or whole ones. Star only
 * draws a glyph; StarRatingInput lays transparent press areas over each of them and reports the
 * rating that belongs to the area. The chosen value is not kept here, so the stars change only
 * when the caller passes a new one.
 */
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { happyOutline } from '@/ui/pictures/glyphs/happy-outline';
import { star } from '@/ui/pictures/glyphs/star';
import { starHalf } from '@/ui/pictures/glyphs/star-half';
import { starOutline } from '@/ui/pictures/glyphs/star-outline';
import { type AnalyticsId, Pressable } from '@/ui/press/Pressable';

export const STAR_GOLD = '#F5A623';
/**
 * Each entry is a star's place in the row and also the rating it stands for when full.
 */
export const STARS = [1, 2, 3, 4, 5];
const GLYPHS = { star, starHalf, starOutline };
/**
 * The second number is taken off the place, so star 4 offers 3.5 and 4. The half comes first
 * because the areas are laid out in a row from the left.
 */
const HALVES = [
  ['half', 0.5],
  ['full', 0],
] as const;

/**
 * A value of 3.5 fills stars 1 to 3, halves star 4 (3.5 >= 4 - 0.5) and leaves star 5 an outline.
 * Values between the steps round down: 3.4 leaves star 4 empty.
 */
function getStarIconName(place: number, value: number) {
  if (value >= place) return 'star';
  return value >= place - 0.5 ? 'starHalf' : 'starOutline';
}

export function Star({ place, value, size }: { place: number; value: number; size: number }) {
  const name = getStarIconName(place, value);
  return (
    <Glyph of={GLYPHS[name]} size={size} color={name === 'starOutline' ? PALETTE.greyViolet : STAR_GOLD} />
  );
}

interface StarRatingInputProps {
  value: number;
  onChange: (value: number) => void;
  disabled?: boolean;
  // One area to press on each star, under this name, in place of its two halves.
  wholeStars?: { analytics: AnalyticsId };
}

/**
 * The ratings within one star differ, which lets them serve as React keys below.
 */
const areasOf = (place: number, wholeStars: StarRatingInputProps['wholeStars']) =>
  wholeStars
    ? [{ ...wholeStars, rating: place, testID: `master-review-star-${place}` }]
    : HALVES.map(([half, less]) => ({
        analytics: `master.star_rating_input.select_${half}_star` as const,
        rating: place - less,
        testID: `master-review-star-${place}-${half}`,
      }));

export const StarRatingInput = ({ value, onChange, disabled = false, wholeStars }: StarRatingInputProps) => (
  <View style={[styles.row, disabled && styles.disabled]}>
    {STARS.map((place) => {
      // Only a full 5 enlarges the last star and adds the face; 4.5 doesn't. The larger size of 46
      // still fits the fixed cell of 50, so the row doesn't shift.
      const smiles = place === 5 && value >= 5;
      return (
        <View key={place} style={styles.cell}>
          <Star place={place} value={value} size={smiles ? 46 : 38} />
          {smiles && (
            <Glyph
              of={happyOutline}
              size={18}
              color={PALETTE.brandDeep}
              style={styles.smile}
              testID="master-review-star-smile"
            />
          )}
          <View style={styles.halves}>
            {areasOf(place, wholeStars).map(({ rating, ...names }) => (
              <Pressable
                key={rating}
                {...names}
                accessibilityRole="button"
                accessibilityLabel={`Select ${rating} stars`}
                disabled={disabled}
                onPress={() => onChange(rating)}
                style={styles.half}
              />
            ))}
          </View>
        </View>
      );
    })}
  </View>
);

/**
 * The face is placed by hand: 18 wide at left 16, its middle falls on 25, the centre of the cell.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  disabled: { opacity: 0.55 },
  cell: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
  smile: { position: 'absolute', top: 17, left: 16 },
  halves: { ...StyleSheet.absoluteFill, flexDirection: 'row' },
  half: { flex: 1 },
});
