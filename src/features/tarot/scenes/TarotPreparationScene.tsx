/*
 * Draws the still picture before the draw: heading, empty slots, orbit and deck, stacked at fixed
 * distances below the top inset. The deck's place can be taken by children, such as a shuffle, in
 * the same box. The scene handles no input and holds no changing state.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import orbit from '@/assets/chat/ai-talk/tarot-prepare-orbit.webp';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';
import { TarotCard } from '../card/TarotCard';
import { DECK_BOX, DECK_CARDS, placeInDeck } from './deck-stack';
import { TarotCardSlots } from './TarotCardSlots';

/**
 * Measured from the top inset, not from the screen's edge.
 */
export const TAROT_PREPARATION_DECK_TOP = 452;

interface TarotPreparationSceneProps {
  cardCount: number;
  /**
   * Until this is true the deck is left out, children included. A shuffle passed in is not mounted
   * before then and reports no cycles.
   */
  cardBackReady: boolean;
  title: string;
  subtitle: string;
  topInset: number;
  /** Takes the place of the still deck. */
  children?: ReactNode;
  testID?: string;
}

export function TarotPreparationScene(props: TarotPreparationSceneProps) {
  const { cardCount, cardBackReady, title, subtitle, topInset, children, testID } = props;
  // Stays at 0. The slot row requires a progress value, but with no settled cards nothing here
  // turns.
  const faceDown = useSharedValue(0);
  // The slots' cards are just the numbers 0 to `cardCount` - 1, which serve as keys too. The row
  // is hidden from screen readers, being mere decoration at this point.
  return (
    <View style={styles.scene} testID={testID}>
      <View style={[styles.heading, { top: topInset + 72 }]}>
        <Text accessibilityRole="header" style={styles.title} weight="semiBold">
          {title}
        </Text>
        <Text style={styles.subtitle} weight="regular">
          {subtitle}
        </Text>
      </View>
      <View aria-hidden style={[styles.slots, { top: topInset + 170 }]}>
        <TarotCardSlots
          cards={Array.from({ length: cardCount }, (_, index) => index)}
          getCardKey={String}
          highlightActiveSlot={false}
          renderCardFront={() => null}
          revealProgress={faceDown}
          revealed={false}
          settledCount={0}
        />
      </View>
      <Image resizeMode="contain" source={orbit} style={[styles.orbit, { top: topInset + 498 }]} />
      {cardBackReady && (
        <View style={[styles.deck, { top: topInset + TAROT_PREPARATION_DECK_TOP }]}>
          {children ??
            DECK_CARDS.map((index) => <TarotCard key={index} side="back" style={placeInDeck(index)} />)}
        </View>
      )}
    </View>
  );
}

/**
 * The scene fills its parent, so it lets touches through to whatever lies around or beneath it.
 */
const styles = StyleSheet.create({
  scene: { ...StyleSheet.absoluteFill, alignItems: 'center', pointerEvents: 'none' },
  heading: { position: 'absolute', left: 24, right: 24, gap: 5 },
  title: { color: PALETTE.ink, fontSize: 20, lineHeight: 30, textAlign: 'center' },
  subtitle: { color: PALETTE.inkMuted, fontSize: 14, lineHeight: 21, textAlign: 'center' },
  slots: { position: 'absolute', left: 0, right: 0 },
  orbit: { position: 'absolute', width: 280, height: 125 },
  deck: { ...DECK_BOX, position: 'absolute' },
});
