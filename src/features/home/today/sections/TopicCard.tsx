/*
 * Draws one suggested question as a card with three faces, a heat label and, on the first card, a
 * corner mark. The card keeps no state: its place decides the tint and the mark, and place and
 * turn together decide the faces. The same question, place and turn therefore give the same card.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { newHomeAssets } from '../../pictures';
import { resolveAiQuestionHeatLabel } from './heat-label';

/**
 * One tint for each place in a turn; a place beyond the third ends in white. The length also tells
 * how many cards a turn has, so it has to match the number of questions shown at once.
 */
const TINTS = ['#E6D4FF', '#D2F0E2', '#FFDCE8'];
const DIAGONAL = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };
/**
 * The places of the faces on a card. Its length is also the step from one card's faces to the
 * next.
 */
const STACK = [0, 1, 2];

interface TopicCardProps {
  question: string;
  index: number;
  /** How often the questions were changed: other faces come with them. */
  turn: number;
  onPress(): void;
}

export function TopicCard({ question, index, turn, onPress }: TopicCardProps) {
  const { topicAvatars } = newHomeAssets;
  // Each card takes the next three faces, counted on across turns. Card 2 of turn 1 starts at (1 *
  // 3 + 2) * 3 = 15 and takes 15, 16 and 17, which the remainder below wraps to the number of
  // pictures.
  const first = (turn * TINTS.length + index) * STACK.length;
  return (
    <Pressable analytics="new_home.ai_question.open" accessibilityRole="button" onPress={onPress}>
      <Gradient {...DIAGONAL} colors={[PALETTE.white, TINTS[index] ?? PALETTE.white]} style={styles.card}>
        <Text variant="footnote" weight="medium" numberOfLines={3} style={styles.question}>
          {question}
        </Text>
        <View aria-hidden style={styles.footer}>
          {STACK.map((place) => (
            <Image
              key={place}
              source={topicAvatars[(first + place) % topicAvatars.length]}
              style={styles.face}
            />
          ))}
          <View style={styles.heat}>
            <newHomeAssets.topicPeople width={14} />
            <Text variant="caption2" weight="medium" style={styles.heatLabel}>
              {resolveAiQuestionHeatLabel(question, index)}
            </Text>
          </View>
        </View>
        {index === 0 && (
          <Gradient {...DIAGONAL} colors={['#FF9A4A', PALETTE.pink]} style={styles.hot}>
            <newHomeAssets.hot width={12} />
          </Gradient>
        )}
      </Gradient>
    </Pressable>
  );
}

/**
 * The card's padding of 12 and the question's margin of 16 make up the 28 of the corner mark, so
 * the text ends where the mark begins. Faces overlap by 7.
 */
const styles = StyleSheet.create({
  card: {
    width: 164,
    minHeight: 98,
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: 8,
    padding: 12,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: PALETTE.white,
    overflow: 'hidden',
  },
  question: { marginRight: 16, color: PALETTE.ink },
  footer: { flexDirection: 'row', alignItems: 'center' },
  face: {
    width: 24,
    height: 24,
    marginRight: -7,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: PALETTE.white,
  },
  heat: { flexDirection: 'row', alignItems: 'center', gap: 3, marginLeft: 'auto' },
  heatLabel: { color: PALETTE.inkMuted },
  hot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 28,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: 14,
    overflow: 'hidden',
  },
});
