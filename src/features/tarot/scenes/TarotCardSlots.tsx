/*
 * Lays out the row of slots that the drawn cards land in, as empty numbered frames or as cards.
 * The count of settled cards decides which a slot shows, and also how far a long row scrolls to
 * keep the next slot in view. Once the cards are revealed, captions may appear, which widen the
 * columns and so change the scroll distance. The turning itself is left to the slot cards, which
 * share one progress value.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { useReducedMotion } from '@/platform/reduced-motion';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Text } from '@/ui/text/Text';
import { CARD_SIZE } from '../card/card-size';
import { CAPTION_GAP, CAPTION_WIDTH, getRowScroll, isRowCentred, ROW_PADDING, SLOT_GAP } from './slot-layout';
import { TarotSlotCard } from './TarotSlotCard';

/**
 * Generic over the card, as the row knows nothing of its fields: key, face and caption all come
 * from the caller.
 */
export interface SlotContent<Card> {
  cards: readonly Card[];
  getCardKey: (card: Card, index: number) => string;
  renderCardFront: (card: Card, index: number) => ReactNode;
  renderCardCaption?: (card: Card, index: number) => ReactNode;
}

interface TarotCardSlotsProps<Card> extends SlotContent<Card> {
  /**
   * Switched off where nothing is to be chosen yet, as in the preparation scene.
   */
  highlightActiveSlot?: boolean;
  revealProgress: SharedValue<number>;
  revealed: boolean;
  /**
   * Cards settle from the left: slots with a lower index hold a card, and the slot at this index
   * is the next to fill.
   */
  settledCount: number;
}

export function TarotCardSlots<Card>(props: TarotCardSlotsProps<Card>) {
  const {
    cards,
    highlightActiveSlot = true,
    renderCardCaption,
    revealProgress,
    revealed,
    settledCount,
  } = props;
  // Captions name the cards, so they wait for the reveal. Without a caption renderer the row keeps
  // its narrow gaps.
  const hasCaptions = revealed && renderCardCaption !== undefined;
  const isCentred = isRowCentred(cards.length);
  const animated = !useReducedMotion();
  const row = useRef<ScrollViewInstance>(null);

  // With 10 cards of which 4 have settled, the row moves by 3 steps. After all 10 are revealed
  // with captions it is 8 steps of 110 + 6, so 928.
  const x = getRowScroll(settledCount, cards.length, hasCaptions);
  // A centred row is left alone, and reduced motion makes the others jump. The effect also runs
  // when captions change the step, which would otherwise leave the row at a stale offset.
  useEffect(() => {
    if (!isCentred) row.current?.scrollTo({ x, animated });
  }, [isCentred, x, animated]);

  // Keyboard focus reaches the row after the reveal. Faces are rendered for settled slots alone,
  // so an unfilled slot gives nothing away.
  return (
    <ScrollView
      ref={row}
      horizontal
      contentContainerStyle={[styles.row, hasCaptions && styles.captioned, isCentred && styles.centred]}
      showsHorizontalScrollIndicator={false}
      style={styles.scroller}
      tabIndex={revealed ? 0 : -1}
      testID="tarot-draw-slots"
    >
      {cards.map((card, index) => (
        <View key={props.getCardKey(card, index)} style={styles.slot} testID={`tarot-draw-slot-${index}`}>
          {index < settledCount ? (
            <TarotSlotCard {...{ index, revealProgress, revealed }} totalCardCount={cards.length}>
              {props.renderCardFront(card, index)}
            </TarotSlotCard>
          ) : (
            <EmptySlot
              index={index}
              isActive={highlightActiveSlot && !hasCaptions && index === settledCount}
            />
          )}
          {hasCaptions && <View style={styles.caption}>{renderCardCaption(card, index)}</View>}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * Counts from 1 for the reader, although the slots count from 0.
 */
const EmptySlot = ({ index, isActive }: { index: number; isActive: boolean }) => (
  <View style={[styles.empty, isActive && styles.active]}>
    <Text style={styles.number}>{index + 1}</Text>
  </View>
);

// A scroll view cuts off what lies outside it: this is the room for the cards' shadows.
const SHADOW_ROOM = 40;

/**
 * The scroller's negative margin takes back the padding that makes room for the shadows, so the
 * row needs no more height in the layout. `captioned` must follow `row` in the style list for its
 * smaller gap to win.
 */
const styles = StyleSheet.create({
  scroller: { marginVertical: -SHADOW_ROOM },
  row: {
    alignItems: 'flex-start',
    gap: SLOT_GAP,
    paddingHorizontal: ROW_PADDING,
    paddingVertical: SHADOW_ROOM,
  },
  captioned: { gap: CAPTION_GAP },
  centred: { flexGrow: 1, justifyContent: 'center' },
  slot: { alignItems: 'center' },
  caption: { width: CAPTION_WIDTH, minHeight: 36, marginTop: 12 },
  empty: {
    ...CARD_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: PALETTE.white,
    backgroundColor: 'rgba(255, 255, 255, 0.3)',
    boxShadow: 'inset 0 0 14px rgba(255, 255, 255, 0.9)',
  },
  active: {
    borderWidth: 1.5,
    borderColor: PALETTE.brandLight,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
    boxShadow: '0 10px 30px rgba(141, 53, 255, 0.25)',
  },
  number: {
    color: 'rgba(141, 53, 255, 0.75)',
    fontFamily: FONT_FAMILY.poppinsBoldItalic,
    fontSize: 26,
    lineHeight: 40,
  },
});
