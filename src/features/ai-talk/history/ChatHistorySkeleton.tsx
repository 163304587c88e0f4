/*
 * Draws grey lines in three bubbles, question, answer, question, in place of a conversation that
 * is loading. The shapes are fixed data, so the component needs no props and keeps no state.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { Bone, Skeleton } from '@/ui/states/Skeleton';

interface BubbleShape {
  isQuestion: boolean;
  width: DimensionValue;
  /**
   * Also the React key of the bubble, so no two bubbles may have the same height.
   */
  minHeight: number;
  /** Each paragraph's lines, by their widths. */
  paragraphs: DimensionValue[][];
}

/**
 * The widths serve as keys as well: joined for a paragraph, single for a line. Within a bubble no
 * two paragraphs may match in all widths, and within a paragraph no width may occur twice.
 */
const BUBBLES: readonly BubbleShape[] = [
  { isQuestion: true, width: '66%', minHeight: 72, paragraphs: [['82%', '58%']] },
  {
    isQuestion: false,
    width: '92%',
    minHeight: 214,
    paragraphs: [
      ['40%', '92%', '86%', '96%', '72%'],
      ['48%', '89%', '76%'],
    ],
  },
  { isQuestion: true, width: '58%', minHeight: 66, paragraphs: [['78%', '52%']] },
];

/** Stands in for a conversation while it loads. */
export function ChatHistorySkeleton() {
  return (
    <Skeleton testID="chat-history-skeleton" style={styles.column}>
      {BUBBLES.map(({ isQuestion, width, minHeight, paragraphs }) => (
        <View
          key={minHeight}
          style={[styles.bubble, isQuestion ? styles.question : styles.answer, { width, minHeight }]}
        >
          {paragraphs.map((lines) => (
            <View key={lines.join()} style={styles.paragraph}>
              {lines.map((line) => (
                <Bone key={String(line)} width={line} />
              ))}
            </View>
          ))}
        </View>
      ))}
    </Skeleton>
  );
}

/**
 * The question style comes after the bubble style in the list, so its colour replaces the white
 * one.
 */
const styles = StyleSheet.create({
  column: { gap: 16, padding: 16 },
  bubble: {
    justifyContent: 'center',
    gap: 18,
    padding: 16,
    borderRadius: 18,
    backgroundColor: 'rgba(255, 255, 255, 0.7)',
  },
  question: { alignSelf: 'flex-end', backgroundColor: 'rgba(190, 150, 255, 0.35)' },
  answer: { alignSelf: 'flex-start' },
  paragraph: { gap: 10 },
});
