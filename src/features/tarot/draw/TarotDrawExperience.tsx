/*
 * Runs a draw from the shuffle to the result. The draw state holds the phase and the picked cards;
 * presses and animations send it events, and what is shown follows from the phase. During
 * preparation the shuffle covers the slots, then the arc fans out, each picked card flies to the
 * next slot, and the revealed cards can be confirmed or drawn again. The cards are known from the
 * start, so a pick sets only a deck index and never the outcome. Handing over to the owner is
 * locked by a ref, so that one draw isn't handed over twice.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { CLIPPED } from '@/platform/clip';
import { useReducedMotion } from '@/platform/reduced-motion';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { TAROT_ARC_HEIGHT, TAROT_ARC_STACK_TOP } from '../arc/arc-layout';
import type { TarotArcSelection } from '../arc/TarotArcCard';
import { TarotCardArc } from '../arc/TarotCardArc';
import { getSlotLeft } from '../scenes/slot-layout';
import { TarotCardFlight } from '../scenes/TarotCardFlight';
import { type SlotContent, TarotCardSlots } from '../scenes/TarotCardSlots';
import { TarotLoadingShuffle } from '../scenes/TarotLoadingShuffle';
import { TAROT_PREPARATION_DECK_TOP, TarotPreparationScene } from '../scenes/TarotPreparationScene';
import { DrawDecoration } from './DrawDecoration';
import { AutoDrawButton, ConfirmBlock, RedrawButton } from './draw-controls';
import { ENGLISH_COPY, type TarotDrawCopy } from './draw-copy';
import { canAutoDraw, type TarotDrawState } from './draw-state';
import { useCardFlight } from './use-card-flight';
import { useDrawAnimations } from './use-draw-animations';
import { useDrawState } from './use-draw-state';

// From the top inset.
const TOP = { heading: 50, slots: 151, revealedSlots: 193, instruction: 349 };

/** Unless its promise says true, the buttons work again afterwards. */
type HandOver<Card> = (cards: readonly Card[]) => Promise<boolean | undefined> | undefined;

/**
 * The owner may store the progress it is told and pass it back as initialProgress to take up the
 * same draw.
 */
interface TarotDrawExperienceProps<Card> extends SlotContent<Card> {
  copy?: TarotDrawCopy;
  errorMessage?: string;
  isActionPending?: boolean;
  isConfirming?: boolean;
  /** What `onProgressChange` last told of this draw. */
  initialProgress?: TarotDrawState;
  onProgressChange?: (state: TarotDrawState) => void;
  onAutoDraw?: HandOver<Card>;
  onConfirm?: HandOver<Card>;
  onRedraw?: () => void;
  /** A controlled draw doesn't begin anew by itself: its owner replaces it. */
  redrawMode?: 'reset' | 'controlled';
  /** The owner has shown the shuffle already. */
  preparationShuffled?: boolean;
  topInset?: number;
}

/** Lets the user find, in a fan of backs, the cards that have been dealt already. */
export function TarotDrawExperience<Card>(props: TarotDrawExperienceProps<Card>) {
  const { cards, getCardKey, renderCardFront, renderCardCaption, copy = ENGLISH_COPY, topInset = 47 } = props;
  const { isActionPending = false, isConfirming = false, preparationShuffled = false } = props;
  const isReduced = useReducedMotion();
  const [area, setArea] = useState({ width: 375, height: 640 });
  const [isArcReady, setArcReady] = useState(false);
  // Holds the run and not just a yes, so that a shuffle seen in one run doesn't count for another.
  const [shuffledRunId, setShuffledRunId] = useState<number>();
  // A ref changes at once, so a second press is stopped even before the next render.
  const isHandedOver = useRef(false);

  const [state, send] = useDrawState(cards.length, props.initialProgress, props.onProgressChange);
  const { phase, cardCount, runId, settledCount, selectedDeckIndexes: picked } = state;
  const isPreparing = phase === 'preparing';
  const isRevealed = phase === 'revealed';
  // There are three ways to be done: if the owner has shown the shuffle, only the arc must be
  // ready; with reduced motion nothing is waited for; otherwise the shuffle of this very run must
  // have ended.
  const isDeckShuffled = preparationShuffled ? isArcReady : isReduced || shuffledRunId === runId;
  const showsPreparation = isPreparing && !isDeckShuffled;

  const { fanProgress, deckOpacity, revealProgress } = useDrawAnimations(state, isDeckShuffled, send);
  // Slots count from 0, so with one card settled this is the second slot. With an inset of 47 it
  // lies at 47 + 151 = 198 from the top.
  const nextSlot = { x: getSlotLeft(settledCount, cardCount, area.width), y: topInset + TOP.slots };
  const flight = useCardFlight(nextSlot, send);

  // The fan grows out of the shuffled deck, wherever that lies.
  const arcTop = area.height - TAROT_ARC_HEIGHT;
  // The distance from the arc's own stack to the deck of the preparation scene. At a fan progress
  // of 0 the arc is shifted by all of it and covers that deck; at 1 it lies in its own place.
  // After the preparation the shift is 0.
  const toDeck = isPreparing ? topInset + TAROT_PREPARATION_DECK_TOP - (arcTop + TAROT_ARC_STACK_TOP) : 0;
  const arcStyle = useAnimatedStyle(() => ({
    opacity: deckOpacity.value,
    transform: [{ translateY: toDeck * (1 - fanProgress.value) }],
  }));

  function pick({ deckIndex, originX, originY }: TarotArcSelection) {
    // The flight starts only if the state accepts the card, so a refused press sets nothing in
    // motion. The origin is measured within the arc, which begins at arcTop but spans the full
    // width, so only y needs converting.
    if (send({ type: 'SELECT_CARD', deckIndex })) flight.start({ x: originX, y: arcTop + originY });
  }

  // Locks first and calls the owner afterwards, so that presses during the call are turned away.
  async function handOver(to?: HandOver<Card>) {
    isHandedOver.current = true;
    const outcome = to?.(cards);
    // A promise that ends in false or undefined opens the lock for another try; true keeps it
    // closed.
    if (outcome && !(await outcome)) isHandedOver.current = false;
  }
  // A function, so that it reads the ref at the moment of the press and not at the last render.
  const mayHandOver = () => !isActionPending && !isHandedOver.current;

  function redraw() {
    // The lock belongs to the draw that is being given up; left closed, it would block the next
    // one.
    isHandedOver.current = false;
    if (props.redrawMode !== 'controlled') send({ type: 'RESET' });
    props.onRedraw?.();
  }

  // With one card picked the text asks for number 2, so chooseNext counts from 1.
  const nextPick = picked.length === 0 ? copy.chooseFirst : copy.chooseNext(picked.length + 1);
  // A layout without width or height is ignored, as a height of 0 would put the arc above the
  // area. While the preparation shows, the slots and heading stay mounted but unseen, so they
  // needn't be built when it ends. The auto draw button chains its steps: the lock is checked
  // first, and the owner hears of it only if the state took the event.
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && layout.height > 0 && setArea(layout)}
      style={[styles.area, CLIPPED]}
    >
      <Text aria-hidden style={styles.phase} testID="tarot-draw-phase">
        {phase}
      </Text>
      {canAutoDraw(state) && (
        <AutoDrawButton
          copy={copy}
          disabled={isActionPending}
          onPress={() => mayHandOver() && send({ type: 'AUTO_DRAW' }) && handOver(props.onAutoDraw)}
          top={topInset}
        />
      )}
      {showsPreparation && (
        <TarotPreparationScene
          cardBackReady
          cardCount={cardCount}
          subtitle={copy.preparationSubtitle ?? copy.preparing}
          testID="tarot-draw-preparation"
          title={copy.title}
          topInset={topInset}
        >
          <TarotLoadingShuffle
            active={!preparationShuffled}
            loop={false}
            onComplete={() => setShuffledRunId(runId)}
          />
        </TarotPreparationScene>
      )}

      <View
        aria-hidden={showsPreparation}
        style={[StyleSheet.absoluteFill, showsPreparation && styles.unseen]}
      >
        <View style={[styles.row, { top: topInset + (isRevealed ? TOP.revealedSlots : TOP.slots) }]}>
          <TarotCardSlots
            {...{ cards, getCardKey, renderCardFront, renderCardCaption, revealProgress, settledCount }}
            highlightActiveSlot={!isPreparing}
            revealed={isRevealed}
          />
        </View>
        <View style={[styles.heading, { top: topInset + TOP.heading }]}>
          <Text accessibilityRole="header" style={styles.title} weight="semiBold">
            {isRevealed ? copy.resultTitle : copy.title}
          </Text>
          {isRevealed ? (
            <RedrawButton copy={copy} disabled={isActionPending} onPress={redraw} />
          ) : (
            <Text style={styles.subtitle} weight="regular">
              {copy.subtitle}
            </Text>
          )}
        </View>
        {picked.length < cardCount && (
          <Text
            aria-live="polite"
            style={[styles.row, styles.instruction, { top: topInset + TOP.instruction }]}
            testID="tarot-draw-instruction"
            weight="regular"
          >
            {isPreparing ? copy.preparing : nextPick}
          </Text>
        )}
        {!isRevealed && <DrawDecoration width={area.width} />}
      </View>

      <Animated.View style={[styles.row, styles.arc, phase !== 'choosing' && styles.untouchable, arcStyle]}>
        <TarotCardArc
          cardCount={state.deckSize}
          disabled={phase !== 'choosing' || state.isTransitioning}
          excludedIndexes={picked}
          fanProgress={fanProgress}
          isTouchable={phase === 'choosing'}
          onReady={() => setArcReady(true)}
          onSelect={pick}
          viewportWidth={area.width}
        />
      </Animated.View>
      {flight.isShown && <TarotCardFlight progress={flight.progress} style={flight.style} />}
      {isRevealed && (
        <ConfirmBlock
          copy={copy}
          disabled={isActionPending}
          errorMessage={props.errorMessage}
          isConfirming={isConfirming}
          onPress={() => mayHandOver() && handOver(props.onConfirm)}
        />
      )}
    </View>
  );
}

/**
 * The phase text takes no room and is hidden from screen readers, yet stays in the tree under its
 * testID. Styles for unseen and untouchable parts also switch off touches, since an opacity of 0
 * alone would still catch them.
 */
const styles = StyleSheet.create({
  area: { flex: 1, minHeight: 560, userSelect: 'none' },
  phase: { position: 'absolute', width: 0, height: 0, opacity: 0, overflow: 'hidden' },
  unseen: { opacity: 0, pointerEvents: 'none' },
  untouchable: { pointerEvents: 'none' },
  row: { position: 'absolute', left: 0, right: 0 },
  heading: { position: 'absolute', left: 24, right: 24, alignItems: 'center', gap: 4 },
  title: { maxWidth: 327, color: PALETTE.ink, fontSize: 20, lineHeight: 30, textAlign: 'center' },
  subtitle: { maxWidth: 327, color: PALETTE.inkMuted, fontSize: 16, lineHeight: 24, textAlign: 'center' },
  instruction: { color: PALETTE.brandDeep, fontSize: 14, lineHeight: 22, textAlign: 'center' },
  arc: { bottom: 0, height: TAROT_ARC_HEIGHT },
});
