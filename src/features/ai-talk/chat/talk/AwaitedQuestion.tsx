/*
 * Shows a question that was asked but still waits, as a user bubble with the thing it waits for
 * beneath. For cards that is an entry card whose press calls onDraw; for a chart it is a spinner
 * with a line of text and nothing to press. It keeps no state, so the caller decides which of the
 * two appears and when it goes away.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { TarotDrawEntryCard } from '../tarot/TarotDrawEntryCard';
import { ChatUserBubble } from '../timeline/ChatUserBubble';

interface AwaitedQuestionProps {
  question: string;
  /** The question waits for its cards, and not for a chart. */
  isForCards: boolean;
  /**
   * Matters only while the question waits for cards: it disables the entry card.
   */
  isDrawBlocked: boolean;
  onDraw: () => void;
}

/** What has been asked already, and goes to the character once its cards or its chart are there. */
export const AwaitedQuestion = ({ question, isForCards, isDrawBlocked, onDraw }: AwaitedQuestionProps) => (
  <View style={styles.question} testID={isForCards ? 'talk-tarot-latest-entry' : undefined}>
    <ChatUserBubble text={question} />
    {isForCards ? <TarotDrawEntryCard onPress={onDraw} disabled={isDrawBlocked} /> : <ChartIsComing />}
  </View>
);

/**
 * The spinner carries its own accessibility label, separate from the visible text beside it.
 */
function ChartIsComing() {
  const { t } = useTranslation('chat');
  return (
    <View style={styles.waiting}>
      <ActivityIndicator
        accessibilityLabel={t('dialogue.errors.ANALYSIS_PREPARING')}
        color={PALETTE.brand}
        size={16}
        testID="chat-analysis-preparing"
      />
      <Text style={styles.text}>{t('progress.analysisWaiting')}</Text>
    </View>
  );
}

/**
 * flexShrink lets a long translation wrap beside the spinner instead of running out of the row.
 */
const styles = StyleSheet.create({
  question: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  waiting: { flexDirection: 'row', gap: 8, paddingVertical: 4 },
  text: {
    flexShrink: 1,
    color: PALETTE.brand,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 13,
    lineHeight: 20,
  },
});
