/*
 * Draws a card of suggested questions in which each question is a button that hands its own text
 * to the caller. The questions come from useSuggestedQuestions, and the refresh button in the head
 * calls back into the same hook. The card also measures itself after layout, and that size drives
 * the gradient border drawn over it, so the first render has no border yet.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { refresh as refreshGlyph } from '@/ui/pictures/glyphs/refresh';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { useSuggestedQuestions } from '../empty/use-suggested-questions';
import { OUTLINE_RADIUS, TopPicksOutline } from './TopPicksOutline';

interface TopPicksProps {
  candidates: readonly string[];
  disabled: boolean;
  onQuestionPress: (question: string) => void;
  scopeKey: string;
}

export function TopPicks({ candidates, disabled, onQuestionPress, scopeKey }: TopPicksProps) {
  const { t } = useTranslation('chat');
  // Zero means not measured yet: the outline is left out until onLayout has reported a width and a
  // height above zero.
  const [size, setSize] = useState({ width: 0, height: 0 });
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const width = Math.round(layout.width);
    const height = Math.round(layout.height);
    // Handing back the same object lets React skip a render when the rounded size has not changed.
    // Widths of 342.8 and 343.4 both round to 343, so such a shift redraws nothing.
    setSize((now) => (now.width === width && now.height === height ? now : { width, height }));
  };
  // A disabled card tells the hook that it is not active. Each question text is also the React key
  // of its button, so two equal texts in the result would collide.
  const { questions, refresh } = useSuggestedQuestions({ candidates, isActive: !disabled, scopeKey });
  return (
    <View onLayout={measure} style={styles.card} testID="chat-top-picks-shell">
      {size.width > 0 && size.height > 0 && <TopPicksOutline {...size} />}
      <View style={styles.head}>
        <Text style={styles.title}>{t('topPicksTitle')}</Text>
        <Pressable
          accessibilityRole="button"
          analytics="chat.chat.refresh_suggested_questions"
          hitSlop={8}
          onPress={refresh}
          style={styles.refresh}
        >
          <Glyph of={refreshGlyph} size={12} color={PALETTE.brand} />
          <Text style={styles.refreshText}>{t('refresh')}</Text>
        </Pressable>
      </View>
      {questions.map((question) => (
        <Pressable
          key={question}
          accessibilityLabel={question}
          accessibilityRole="button"
          analytics="chat.chat.send_suggested_question"
          disabled={disabled}
          onPress={() => onQuestionPress(question)}
          style={styles.question}
        >
          <Text style={styles.questionText}>{question}</Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The card takes its corner radius from the outline's constant, so the fill and the stroke bend
 * alike.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    padding: 16,
    gap: 8,
    borderRadius: OUTLINE_RADIUS,
    backgroundColor: 'rgba(255, 255, 255, 0.5)',
  },
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8 },
  title: { flex: 1, color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 15, lineHeight: 24 },
  refresh: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  refreshText: { color: PALETTE.brand, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 12, lineHeight: 18 },
  question: {
    paddingVertical: 12,
    paddingHorizontal: 18,
    borderRadius: 24,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  questionText: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 14, lineHeight: 21 },
});
