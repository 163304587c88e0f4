import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { CLIPPED } from '@/platform/clip';
import { resolveTarotArcPoolSlots, TAROT_ARC_HEIGHT } from './arc-layout';
import { type ArcProps, TarotArcCard } from './TarotArcCard';
import { useArcDrag } from './use-arc-drag';

interface TarotCardArcProps extends ArcProps {
  /** It can't be dragged. Taps are still reported. */
  disabled: boolean;
  /** Every card has drawn its back. */
  onReady: () => void;
}

export function TarotCardArc({ disabled, onReady, ...arc }: TarotCardArcProps) {
  const slots = useMemo(() => resolveTarotArcPoolSlots({ cardCount: arc.cardCount }), [arc.cardCount]);
  const { pan, offset, wasDrag } = useArcDrag(!disabled);
  const undrawn = useRef(new Set(slots.map(({ poolIndex }) => poolIndex)));
  const [isReady, setReady] = useState(false);

  function noteDrawn(poolIndex: number) {
    if (!undrawn.current.delete(poolIndex) || undrawn.current.size > 0) return;
    setReady(true);
    onReady();
  }

  return (
    <GestureDetector gesture={pan}>
      <View
        collapsable={false}
        style={[styles.strip, CLIPPED, !isReady && styles.unseen]}
        testID="tarot-draw-fan"
      >
        {slots.map((slot) => (
          <TarotArcCard
            key={slot.poolIndex}
            {...arc}
            {...slot}
            isTouchable={arc.isTouchable && isReady}
            offset={offset}
            onDisplay={noteDrawn}
            wasDrag={wasDrag}
          />
        ))}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  strip: { height: TAROT_ARC_HEIGHT },
  unseen: { opacity: 0, pointerEvents: 'none' },
});
