import { StyleSheet } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { Pressable } from '@/ui/press/Pressable';
import { CARD_SIZE, TAROT_CARD_WIDTH } from '../card/card-size';
import { TarotCard } from '../card/TarotCard';
import {
  type PoolSlot,
  resolveTarotArcLogicalIndex,
  resolveTarotArcPooledCard,
  TAROT_ARC_STACK_TOP,
} from './arc-layout';

const STACKED_SCALE = 0.92;
const HIT_SLOP = { top: 12, bottom: 12, left: 3, right: 3 };

/** A tapped card, and where it lies in the strip. */
export interface TarotArcSelection {
  deckIndex: number;
  originX: number;
  originY: number;
}

export interface ArcProps {
  cardCount: number;
  excludedIndexes: readonly number[];
  /** From 0, one stack, to 1, the open fan. */
  fanProgress: SharedValue<number>;
  /** Whether a finger, a keyboard and a screen reader reach the cards. */
  isTouchable: boolean;
  onSelect: (selection: TarotArcSelection) => void;
  viewportWidth: number;
}

interface TarotArcCardProps extends ArcProps, PoolSlot {
  offset: SharedValue<number>;
  onDisplay: (poolIndex: number) => void;
  wasDrag: () => boolean;
}

export function TarotArcCard(props: TarotArcCardProps) {
  const { cardCount, excludedIndexes, fanProgress, isTouchable, viewportWidth, offset, poolOffset } = props;

  const placement = useAnimatedStyle(() => {
    const card = resolveTarotArcPooledCard({ cardCount, offset: offset.value, poolOffset, viewportWidth });
    const { opacity, rotationDeg, scale, translateX, translateY } = card.layout;
    const isGone = excludedIndexes.includes(card.logicalIndex);
    const spread = (stacked: number, fanned: number) =>
      interpolate(fanProgress.value, [0, 1], [stacked, fanned]);
    return {
      opacity: isGone ? 0 : spread(0, opacity),
      pointerEvents: isGone || !isTouchable ? 'none' : 'auto',
      transform: [
        { translateX: spread((viewportWidth - TAROT_CARD_WIDTH) / 2, translateX) },
        { translateY: spread(TAROT_ARC_STACK_TOP, translateY) },
        { rotate: `${spread(0, rotationDeg)}deg` },
        { scale: spread(STACKED_SCALE, scale) },
      ],
    };
  });

  function select() {
    const card = resolveTarotArcPooledCard({ cardCount, offset: offset.value, poolOffset, viewportWidth });
    if (props.wasDrag() || excludedIndexes.includes(card.logicalIndex)) return;
    const { translateX: originX, translateY: originY } = card.layout;
    props.onSelect({ deckIndex: card.logicalIndex, originX, originY });
  }

  const firstShown = resolveTarotArcLogicalIndex(poolOffset, cardCount);
  return (
    <Animated.View style={[styles.card, placement]} testID={`tarot-draw-deck-card-${firstShown}`}>
      <Pressable
        accessible={isTouchable}
        accessibilityLabel={`Tarot card ${props.poolIndex + 1} of the visible deck`}
        accessibilityRole="button"
        activeOpacity={1}
        analytics="tarot.draw_mvp.select_card"
        hitSlop={HIT_SLOP}
        onPress={select}
        pressRetentionOffset={24}
        testID={`tarot-draw-deck-card-hit-${firstShown}`}
      >
        <TarotCard side="back" onDisplay={() => props.onDisplay(props.poolIndex)} />
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { ...CARD_SIZE, position: 'absolute', left: 0, top: 17.037 },
});
