/*
 * Draws the first three of a board side by side, the first in the middle and highest.
 * RankingPodium walks the steps from left to right and hands each Place its person, or undefined.
 * Place draws a portrait above a coloured step, inside a PersonControl when somebody stands there.
 * Frames and colours come from the look of the board's kind.
 */
import type { LiveRoomRankingItem } from '@orlavo/shared-types/live-streaming';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/features/live-kit/images/Avatar';
import { Gradient } from '@/platform/gradient';
import { Picture } from '@/platform/picture';
import { ROOM_COLORS, roomTextStyles } from '@/ui/look/room-look';
import { Glyph } from '@/ui/pictures/Glyph';
import { personOutline } from '@/ui/pictures/glyphs/person-outline';
import { Text } from '@/ui/text/Text';
import { BOARD_LOOKS } from './board-look';
import { PersonControl, type PersonPress, RankingValue } from './ranked-person';
import { useRankingTexts } from './use-ranking-texts';

/** From left to right. The frame's opening is as wide as the face. */
const STEPS = [
  { place: 2, frame: 66, face: 41, height: 74 },
  { place: 1, frame: 84, face: 52, height: 92 },
  { place: 3, frame: 66, face: 41, height: 66 },
] as const;

interface RankingPodiumProps extends PersonPress {
  /** By their places. Somebody may be missing. */
  people: readonly (LiveRoomRankingItem | undefined)[];
}

/**
 * `people` is indexed by place, not by position on screen: the left step has place 2 and so takes
 * people[1]. A shorter array gives undefined, which is drawn as vacant.
 */
export const RankingPodium = ({ people, ...press }: RankingPodiumProps) => (
  <View style={styles.podium}>
    {STEPS.map((step) => (
      <Place key={step.place} {...press} step={step} person={people[step.place - 1]} />
    ))}
  </View>
);

interface PlaceProps extends PersonPress {
  step: (typeof STEPS)[number];
  person: LiveRoomRankingItem | undefined;
}

/**
 * Both branches share `words` and the frame's size, so a vacant step is as high as a taken one and
 * the row does not jump when somebody arrives.
 */
function Place({ step: { place, frame, face, height }, person, ...press }: PlaceProps) {
  const { t } = useRankingTexts();
  const { step, frames } = BOARD_LOOKS[press.kind];
  const size = { width: frame, height: frame };
  const words = (
    <Gradient colors={step} start={TOP} end={FOOT} style={[styles.step, { height }]}>
      <View style={styles.lip} />
      <Text variant="footnote" weight="semiBold" numberOfLines={1} style={roomTextStyles.plain}>
        {person?.displayName ?? t('vacant')}
      </Text>
      {person && (
        <RankingValue kind={press.kind} value={person.value} style={place === 1 && styles.firstValue} />
      )}
    </Gradient>
  );
  // Nobody to select, so no PersonControl. The dashed circle is as wide as the face would be: 52
  // gives a radius of 26 and a glyph of 26.
  if (!person)
    return (
      <View style={styles.place}>
        <View style={[styles.portrait, size]}>
          <View style={[styles.vacant, { width: face, height: face, borderRadius: face / 2 }]}>
            <Glyph of={personOutline} size={face / 2} color={ROOM_COLORS.soft} />
          </View>
        </View>
        {words}
      </View>
    );
  // The picture comes after the avatar so that the frame lies over the face. `place` is 1, 2 or 3
  // and matches the keys of `frames`.
  return (
    <PersonControl {...press} person={person} style={styles.place}>
      <View style={[styles.portrait, size]}>
        <View style={styles.face}>
          <Avatar url={person.avatarUrl} size={face} />
        </View>
        <Picture source={frames[place]} style={[StyleSheet.absoluteFill, size]} />
      </View>
      {words}
    </PersonControl>
  );
}

/**
 * The gradient runs straight down the middle, from the top edge to the foot. Declaring these below
 * Place works because they are read only when it renders.
 */
const TOP = { x: 0.5, y: 0 };
const FOOT = { x: 0.5, y: 1 };

const styles = StyleSheet.create({
  podium: { flexDirection: 'row', alignItems: 'flex-end', gap: 6, marginBottom: 6 },
  place: { flex: 1, alignItems: 'center' },
  portrait: { alignItems: 'center', justifyContent: 'center', marginBottom: 6 },
  // The opening lies a little below the frame's middle.
  face: { marginTop: '8.4%' },
  vacant: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: ROOM_COLORS.soft,
  },
  step: {
    alignSelf: 'stretch',
    alignItems: 'center',
    gap: 2,
    paddingTop: 10,
    paddingHorizontal: 6,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
  },
  lip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 2,
    backgroundColor: 'rgba(255, 255, 255, 0.45)',
  },
  firstValue: { fontSize: 16 },
});
