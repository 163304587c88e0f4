/*
 * Renders a card that folds, with a title and the steps of an answer in progress. Blank steps are
 * dropped; if none remain, a thinking answer shows its title with dots, and a finished one shows
 * no panel at all. Whether it is unfolded is the panel's own state, while the texts, steps and
 * number of dots come from the caller. The divider is a separate export, because only the caller
 * knows whether words follow.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Blur } from '@/platform/blur';
import { Circle, Defs, LinearGradient, Stop, Svg } from '@/platform/vector';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronUp } from '@/ui/pictures/glyphs/chevron-up';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { withDots } from './use-thinking-dots';

interface AssistantThinkingPanelProps {
  title: string;
  expandLabel: string;
  collapseLabel: string;
  /**
   * Keeps the panel in place while there are no steps to show yet. With steps, it changes nothing
   * but the ring's testID.
   */
  isThinking: boolean;
  /** What has been done so far, oldest first. */
  progressMessages: readonly string[];
  thinkingDotsCount: number;
}

/** Says what the character is doing before its first words arrive. */
export function AssistantThinkingPanel({
  title,
  expandLabel,
  collapseLabel,
  isThinking,
  progressMessages,
  thinkingDotsCount,
}: AssistantThinkingPanelProps) {
  // Starts unfolded. The state has to stand above the early return, as hooks must run on each
  // render.
  const [isExpanded, setExpanded] = useState(true);
  // A line of nothing but spaces would otherwise take up a row. With ['', 'Reading the chart'] one
  // line is shown; with [''] the panel counts as empty.
  const lines = progressMessages.filter((line) => line.trim());
  if (lines.length === 0 && !isThinking) return null;
  const shownLines = lines.length > 0 ? lines : [withDots(title, thinkingDotsCount)];

  return (
    <View style={styles.card} testID="chat-assistant-thinking-panel">
      <Blur intensity={30} tint="light" style={styles.blur} />
      <Pressable
        accessibilityLabel={isExpanded ? collapseLabel : expandLabel}
        accessibilityRole="button"
        accessibilityState={{ expanded: isExpanded }}
        analytics="chat.chat.toggle_assistant_thinking"
        onPress={() => setExpanded(!isExpanded)}
        style={styles.header}
        testID="chat-assistant-thinking-toggle"
      >
        <View style={styles.ring} testID={isThinking ? 'chat-assistant-thinking-dots' : undefined}>
          <SvgThinkingLoading />
        </View>
        <Text style={styles.title}>{title}</Text>
        <Glyph
          of={chevronUp}
          size={18}
          color={PALETTE.brand}
          style={isExpanded ? undefined : styles.turned}
        />
      </Pressable>
      {isExpanded && (
        <View style={styles.lines}>
          {shownLines.map((line, index) => (
            <Text
              // biome-ignore lint/suspicious/noArrayIndexKey: a line may come twice
              key={index}
              numberOfLines={3}
              style={styles.line}
              testID="chat-assistant-thinking-message"
            >
              {line}
            </Text>
          ))}
        </View>
      )}
    </View>
  );
}

/** Between the panel and the answer's words. */
export const AssistantThinkingDivider = () => (
  <View style={styles.divider} testID="chat-assistant-thinking-divider" />
);

/**
 * A still ring that fades from left to right. The gradient is given in the drawing's own units, 0
 * to 14. A radius of 6 with a stroke of 2 reaches 7 from the centre, exactly to the edge, so a
 * thicker stroke would be cut off.
 */
const SvgThinkingLoading = () => (
  <Svg width={14} height={14} viewBox="0 0 14 14" fill="none">
    <Defs>
      <LinearGradient id="thinking-ring" x1={0} y1={7} x2={14} y2={7} gradientUnits="userSpaceOnUse">
        <Stop stopColor={PALETTE.brandLight} />
        <Stop offset={1} stopColor={PALETTE.brandVivid} stopOpacity={0.15} />
      </LinearGradient>
    </Defs>
    <Circle cx={7} cy={7} r={6} stroke="url(#thinking-ring)" strokeWidth={2} />
  </Svg>
);

/**
 * The lines' left padding of 26 is the ring's width of 20 plus the header's gap of 6, which sets
 * the steps under the title; change these together. The glyph points up while the panel is
 * unfolded and is turned half round when it is folded.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'stretch',
    padding: 12,
    gap: 8,
    borderRadius: 16,
    borderTopLeftRadius: 6,
    overflow: 'hidden',
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
  blur: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  ring: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
  title: {
    flex: 1,
    color: PALETTE.brandDeep,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 14,
    lineHeight: 20,
  },
  divider: { height: StyleSheet.hairlineWidth, marginBottom: 4, backgroundColor: PALETTE.edge },
  turned: { transform: [{ rotate: '180deg' }] },
  lines: { gap: 4, paddingLeft: 26 },
  line: { color: PALETTE.greyDark, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 14, lineHeight: 22 },
});
