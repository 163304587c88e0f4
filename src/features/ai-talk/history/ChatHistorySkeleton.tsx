import { useEffect } from 'react';
import { Animated, type DimensionValue, StyleSheet, View } from 'react-native';
import { NATIVE_DRIVER } from '@/platform/motion';
import { useAnimatedValue } from '@/ui/use-animated-value';

const HALF_PULSE_MS = 900;

interface BubbleShape {
  isQuestion: boolean;
  width: DimensionValue;
  minHeight: number;
  /** Each paragraph's lines, by their widths. */
  paragraphs: DimensionValue[][];
}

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
  const opacity = useAnimatedValue(0.5);
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: HALF_PULSE_MS, useNativeDriver: NATIVE_DRIVER });
    const pulse = Animated.loop(Animated.sequence([fade(0.82), fade(0.5)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);

  return (
    <Animated.View
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      testID="chat-history-skeleton"
      style={[styles.column, { opacity }]}
    >
      {BUBBLES.map(({ isQuestion, width, minHeight, paragraphs }) => (
        <View
          key={minHeight}
          style={[styles.bubble, isQuestion ? styles.question : styles.answer, { width, minHeight }]}
        >
          {paragraphs.map((lines) => (
            <View key={lines.join()} style={styles.paragraph}>
              {lines.map((line) => (
                <View key={String(line)} style={[styles.line, { width: line }]} />
              ))}
            </View>
          ))}
        </View>
      ))}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 16, padding: 16, pointerEvents: 'none' },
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
  line: { height: 10, borderRadius: 5, backgroundColor: 'rgba(141, 100, 200, 0.22)' },
});
