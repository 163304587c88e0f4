/*
 * Draws one viewer in the audience list: place, picture, name and score. The score decides more
 * than its own number, since without one above zero the place is replaced by a dash and the medal
 * is left out.
 */
import { StyleSheet, View } from 'react-native';
import { useLiveUserLabel } from '@/features/live-kit/display-names';
import { Avatar } from '@/features/live-kit/images/Avatar';
import type { LiveUser } from '@/features/live-kit/session/live-user';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { flame } from '@/ui/pictures/glyphs/flame';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * Used for the row's minimum height and by the list to work out how many rows a scroll offset
 * spans, so both must change together.
 */
export const VIEWER_ROW_HEIGHT = 60;

interface ViewerRowProps {
  viewer: LiveUser;
  /**
   * Counted from 1, as the medals are looked up at place - 1.
   */
  place: number;
  /** Undefined until it is known. */
  score: number | undefined;
  disabled: boolean;
  onPress: () => void;
}

/**
 * A score of 0 and an unknown one both hide the place, yet they look different on the right: 0 is
 * written as 0, undefined as a dash.
 */
export function ViewerRow({ viewer, place, score, disabled, onPress }: ViewerRowProps) {
  const { userID, userName, nickname, avatarURL } = viewer;
  // An empty userName falls through to nickname as well, which ?? would not do.
  const name = useLiveUserLabel({ userID, name: userName || nickname });
  return (
    <Pressable
      accessibilityRole="button"
      analytics={{ name: 'live.audience.profile', params: { userId: userID } }}
      disabled={disabled}
      onPress={onPress}
      style={styles.row}
      testID={`live-viewer-${userID}`}
    >
      <Place place={score ? place : null} />
      <Avatar url={avatarURL} size={45} />
      <Text variant="callout" weight="medium" numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <View style={styles.score}>
        <Glyph of={flame} size={14} color={PALETTE.pink} />
        <Text variant="footnote" weight="medium" style={styles.number}>
          {String(score ?? '–')}
        </Text>
      </View>
    </Pressable>
  );
}

/**
 * Gradients for places 1, 2 and 3, in that order.
 */
const MEDALS = [
  ['#FFE28A', '#EFA92E'],
  ['#F1F4FF', '#B4BEDD'],
  ['#FFD3B4', '#D98B57'],
] as const;

/** Whoever has given nothing has none. */
function Place({ place }: { place: number | null }) {
  // Place 1 takes the first gradient. Place 4 looks up index 3, finds undefined and is drawn as a
  // plain number, and null stays null.
  const medal = place && MEDALS[place - 1];
  return (
    <View style={styles.place}>
      {medal && <Gradient colors={medal} style={styles.medal} />}
      <Text variant="footnote" weight="semiBold" style={medal ? styles.onMedal : styles.number}>
        {String(place ?? '-')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: VIEWER_ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 12 },
  place: { minWidth: 24, height: 24, alignItems: 'center', justifyContent: 'center' },
  medal: { position: 'absolute', width: 24, height: 24, borderRadius: 12 },
  onMedal: { color: '#4A2A08' },
  name: { flex: 1, color: DARK_SHEET.text },
  score: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  number: { color: DARK_SHEET.soft },
});
