/*
 * Lays out what a conversation shows before its first message: a card and a portrait behind, then
 * a greeting, the questions and perhaps a refresh button. The role id chooses the card and the
 * portrait directly, while the greeting's words wait for the agent catalog. Questions come ready
 * from the parent, and a press hands the chosen text back. Nothing is shuffled, cut or sent here.
 */
import type { ChatRoleId } from '@orlavo/shared-types/chat';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { Blur } from '@/platform/blur';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { refresh } from '@/ui/pictures/glyphs/refresh';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { CharacterGreetingPortrait } from '../../characters/portraits';
import { useChatAgentCatalog } from '../../characters/use-chat-agent-catalog';
import { GreetingCard } from './GreetingCard';

interface EmptyChatContentProps {
  roleId: ChatRoleId;
  /**
   * Each one gets a button, so the caller limits how many there are. An empty list leaves the
   * greeting alone.
   */
  questions: readonly string[];
  onQuestionPress: (question: string) => void;
  /**
   * Without it there is no refresh button at all.
   */
  onRefresh?: () => void;
  /**
   * Dims and blocks the questions and the refresh button alike.
   */
  disabled?: boolean;
  /**
   * Applied after the component's own content style, so it can override the margins and the
   * minimum height.
   */
  style?: StyleProp<ViewStyle>;
}

/** The character greets, and offers what could be asked first. */
export function EmptyChatContent({
  roleId,
  questions,
  onQuestionPress,
  onRefresh,
  disabled = false,
  style,
}: EmptyChatContentProps) {
  const { t } = useTranslation('chat');
  const { data: catalog } = useChatAgentCatalog();
  // Undefined until the catalog is there, and also for a role it doesn't list. Both greeting texts
  // are then empty, but the greeting's `minHeight` of 48 keeps the questions from jumping once the
  // name arrives.
  const agent = catalog?.agents.find((candidate) => candidate.roleId === roleId);
  return (
    <View style={[styles.content, style]} testID="talk-empty-content">
      <GreetingCard roleId={roleId} />
      <CharacterGreetingPortrait roleId={roleId} style={styles.portrait} />
      <View style={styles.greeting}>
        <Text accessible={false} aria-hidden numberOfLines={1} style={styles.watermark}>
          {agent?.subtitle.toUpperCase()}
        </Text>
        <Text adjustsFontSizeToFit minimumFontScale={0.7} numberOfLines={1} style={styles.hello}>
          {agent && t('talk.greeting', { name: agent.name })}
        </Text>
      </View>
      {questions.map((question, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a question may come twice
          key={`${index}${question}`}
          accessibilityRole="button"
          accessibilityState={{ disabled }}
          analytics="chat.talk.empty.question"
          disabled={disabled}
          onPress={() => onQuestionPress(question)}
          style={[styles.question, disabled && styles.disabled]}
          testID={`talk-empty-question-${index}`}
        >
          <Blur intensity={12} tint="light" style={styles.blur} />
          <Text style={styles.questionText}>{question}</Text>
        </Pressable>
      ))}
      {onRefresh && (
        <Pressable
          accessibilityRole="button"
          analytics="chat.talk.empty.refresh"
          disabled={disabled}
          hitSlop={8}
          onPress={onRefresh}
          style={[styles.refresh, disabled && styles.disabled]}
          testID="talk-empty-refresh"
        >
          <Glyph of={refresh} size={12} color={PALETTE.brandDeep} />
          <Text style={styles.refreshText}>{t('refresh')}</Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * The card and the portrait are absolute, so they take no part in the height or the gaps. With
 * three one-line questions and the refresh button, the content is 64 + 48 + 3 × 59 + 26 + 12, plus
 * four gaps of 8, which makes 359. The minimum of 319 matters when there is less to show.
 */
const styles = StyleSheet.create({
  content: { minHeight: 319, marginHorizontal: 16, paddingTop: 64, paddingBottom: 12, gap: 8 },
  portrait: { position: 'absolute', top: 0, right: 12 },
  greeting: { minHeight: 48, paddingHorizontal: 16 },
  watermark: {
    position: 'absolute',
    top: 0,
    left: 16,
    right: 120,
    color: PALETTE.brandDeep,
    fontFamily: FONT_FAMILY.montserratBold,
    fontSize: 20,
    lineHeight: 26,
    opacity: 0.1,
    transform: [{ skewX: '-12deg' }],
  },
  hello: {
    marginTop: 10,
    marginRight: 128,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsBoldItalic,
    fontSize: 17,
    lineHeight: 26,
  },
  question: {
    minHeight: 59,
    marginHorizontal: 12,
    paddingVertical: 10,
    paddingHorizontal: 20,
    justifyContent: 'center',
    borderRadius: 30,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
    boxShadow: '0 2px 8px rgba(43, 12, 85, 0.09)',
  },
  blur: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  questionText: { color: PALETTE.ink, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 14, lineHeight: 21 },
  disabled: { opacity: 0.55 },
  refresh: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    marginRight: 16,
    paddingVertical: 4,
  },
  refreshText: {
    color: PALETTE.brandDeep,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 12,
    lineHeight: 18,
  },
});
