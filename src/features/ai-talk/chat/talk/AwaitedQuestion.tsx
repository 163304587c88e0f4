import { StyleSheet, View } from 'react-native';
import { TarotDrawEntryCard } from '../tarot/TarotDrawEntryCard';
import { ChatUserBubble } from '../timeline/ChatUserBubble';

interface AwaitedQuestionProps {
  question: string;
  /** The question waits for its cards, and not for a chart. */
  isForCards: boolean;
  isDrawBlocked: boolean;
  onDraw: () => void;
}

/** What has been asked already, and goes to the character once its cards or its chart are there. */
export const AwaitedQuestion = ({ question, isForCards, isDrawBlocked, onDraw }: AwaitedQuestionProps) => (
  <View style={styles.question} testID={isForCards ? 'talk-tarot-latest-entry' : undefined}>
    <ChatUserBubble text={question} />
    {isForCards && <TarotDrawEntryCard onPress={onDraw} disabled={isDrawBlocked} />}
  </View>
);

const styles = StyleSheet.create({ question: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 } });
