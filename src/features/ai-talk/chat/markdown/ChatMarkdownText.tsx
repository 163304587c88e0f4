import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Text } from '@/ui/text/Text';
import { toReplyText } from './reply-text';
import { useTypewriter } from './typewriter';
import { type TypingCallbacks, useTypingReports } from './use-typing-reports';

interface ChatMarkdownTextProps extends TypingCallbacks {
  /** Markdown; its words show, without the markup. */
  children: string;
  /** The answer is still being written. */
  animateTyping?: boolean;
  /** Gives the paragraphs the shape of speech bubbles. */
  conversationStyle?: boolean;
  /** Another key begins to type afresh. */
  typingKey?: string;
}

export function ChatMarkdownText({
  children,
  animateTyping = false,
  conversationStyle = false,
  typingKey,
  ...callbacks
}: ChatMarkdownTextProps) {
  const reply = useMemo(() => toReplyText(children, animateTyping), [children, animateTyping]);
  const shown = useTypewriter(reply, animateTyping, typingKey);
  useTypingReports(
    { isAnimated: animateTyping, visible: shown.length, target: reply.length, typingKey },
    callbacks,
  );
  const paragraphs = shown.split('\n\n').filter((paragraph) => paragraph.trim());
  return (
    <View style={styles.reply}>
      {paragraphs.map((text, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: paragraphs keep their places while the text grows
        <ReplyParagraph key={index} text={text} isBubble={conversationStyle} />
      ))}
    </View>
  );
}

// A growing answer renders only its last paragraph again.
const ReplyParagraph = memo(function ReplyParagraph({ text, isBubble }: { text: string; isBubble: boolean }) {
  return (
    <View style={[styles.paragraph, isBubble && styles.bubble]} testID="chat-reply-paragraph">
      <Text selectable={false} style={styles.text} testID="chat-reply-text">
        {text}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  reply: { width: '100%', alignItems: 'flex-start', gap: 8 },
  paragraph: {
    maxWidth: '100%',
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 24,
    backgroundColor: PALETTE.white,
    boxShadow: '0 1px 3px rgba(43, 12, 85, 0.1)',
  },
  bubble: { borderRadius: 16, borderTopLeftRadius: 6 },
  text: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 14, lineHeight: 21 },
});
