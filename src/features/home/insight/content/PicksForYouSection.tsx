/*
 * Lists suggested questions as pressable pills, with a refresh button in the section header. It
 * holds no state: the questions, the running refresh and the error come in as props, and presses
 * go out through the two callbacks. The current questions stay in place and can be pressed during
 * a refresh.
 */
import { StyleSheet } from 'react-native';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronForward } from '@/ui/pictures/glyphs/chevron-forward';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import { NewHomeRefreshIcon, newHomeAssets } from '../../pictures';
import { GLASS_CARD, Section } from '../Section';

interface PicksForYouSectionProps {
  title: string;
  refreshLabel: string;
  /**
   * Shown below the questions, not instead of them, and hidden while a refresh runs, so an old
   * error doesn't stand beside the spinner.
   */
  errorLabel?: string;
  isRefreshing: boolean;
  questions: readonly string[];
  onRefresh: () => void;
  /**
   * Passes the index too, because the text alone doesn't tell two equal questions apart.
   */
  onQuestionPress: (question: string, index: number) => void;
}

export function PicksForYouSection({
  title,
  refreshLabel,
  errorLabel,
  isRefreshing,
  questions,
  onRefresh,
  onQuestionPress,
}: PicksForYouSectionProps) {
  // Disabled during a refresh, so a second press can't start another. The hit slop adds 8 above
  // and below the minimum height of 28, which makes 44 to touch. The automatic left margin in its
  // style pushes it to the far end of the header.
  const refresh = (
    <Pressable
      analytics="home.fortune_insight.refresh_ai_questions"
      accessibilityRole="button"
      accessibilityLabel={refreshLabel}
      disabled={isRefreshing}
      hitSlop={8}
      onPress={onRefresh}
      style={styles.refresh}
    >
      {isRefreshing ? (
        <ActivityIndicator aria-hidden size={16} color={PALETTE.brand} />
      ) : (
        <NewHomeRefreshIcon width={16} height={16} />
      )}
      <Text variant="footnote" weight="regular" style={styles.muted}>
        {refreshLabel}
      </Text>
    </Pressable>
  );
  // With no questions, the header and its refresh button still appear, so the user can ask for a
  // set.
  return (
    <Section icon={newHomeAssets.picksIcon} title={title} control={refresh}>
      {questions.map((question, index) => (
        <Pressable
          // biome-ignore lint/suspicious/noArrayIndexKey: a question may come twice
          key={`${index}:${question}`}
          analytics="home.fortune_insight.ask_ai_question"
          accessibilityRole="button"
          accessibilityLabel={question}
          onPress={() => onQuestionPress(question, index)}
          style={styles.pill}
        >
          <Text variant="footnote" weight="regular" style={styles.question}>
            {question}
          </Text>
          <Glyph of={chevronForward} size={14} color={PALETTE.brandSoft} />
        </Pressable>
      ))}
      {errorLabel && !isRefreshing ? (
        <Text variant="footnote" weight="regular" style={styles.muted}>
          {errorLabel}
        </Text>
      ) : null}
    </Section>
  );
}

const styles = StyleSheet.create({
  refresh: { minHeight: 28, flexDirection: 'row', alignItems: 'center', gap: 4, marginLeft: 'auto' },
  muted: { color: PALETTE.inkMuted },
  pill: {
    ...GLASS_CARD,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  question: { flex: 1, fontSize: 14, color: PALETTE.ink },
});
