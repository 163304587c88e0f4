/*
 * Shows the whole deck on a table and takes it through its stages: a pile until cards are dealt, a
 * fan to choose from, and the chosen cards laid out with faces and captions. The stage isn't
 * stored but follows from the cards and the chosen indexes, both of which belong to the parent. A
 * press only reports a deck index through onChoose; the card moves once the parent has added it to
 * the chosen ones.
 */
import type { TarotReadingCard } from '@orlavo/shared-types/chat';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FONT_FAMILY } from '@/ui/fonts';
import { Text } from '@/ui/Text';
import { DrawCard } from './DrawCard';
import {
  CARD_HEIGHT,
  CARD_WIDTH,
  DECK_SIZE,
  FAN_HEIGHT,
  type Place,
  placeAway,
  placeChosen,
  placeInFan,
  placeInPile,
  type Table,
} from './places';

const SPREAD_STEP_MS = 18;
/**
 * The chosen cards turn in the order of choice: the third waits 2 * 160 = 320 ms.
 */
const TURN_STEP_MS = 160;
const DECK = Array.from({ length: DECK_SIZE }, (_, index) => index);

interface DrawTableProps {
  /** None until the cards are dealt. */
  cards: readonly TarotReadingCard[];
  /** The cards of the deck in the order in which they were chosen. */
  chosen: readonly number[];
  onChoose: (deckIndex: number) => void;
}

export function DrawTable(props: DrawTableProps) {
  // Places depend on the table's size, so no card is drawn before the first layout.
  const [table, setTable] = useState<Table | null>(null);
  return (
    <View onLayout={({ nativeEvent }) => setTable(nativeEvent.layout)} style={styles.table}>
      {table && <Cards {...props} table={table} />}
    </View>
  );
}

function Cards({ cards, chosen, onChoose, table }: DrawTableProps & { table: Table }) {
  const isDealt = cards.length > 0;
  // Without the check for dealt cards, an empty table would count as complete, as 0 equals 0.
  const isComplete = isDealt && chosen.length === cards.length;
  // The strip of the fan is kept free until the last choice; then the cards may use the whole
  // table.
  const room = isComplete ? table : { ...table, height: table.height - FAN_HEIGHT };
  const places = placeChosen(cards.length, room, isComplete);

  return (
    <>
      {!isComplete &&
        places.map((place, index) => (
          <EmptyPlace key={`${place.x} ${place.y}`} place={place} number={index + 1} />
        ))}
      {DECK.map((deckIndex) => {
        // For a card not chosen this is -1, which finds no place; that is how the cards left in
        // the deck are told apart.
        const order = chosen.indexOf(deckIndex);
        const place = places[order];
        const isLeft = !place;
        const layDown = isComplete ? placeAway : isDealt ? placeInFan : placeInPile;
        // Only two moves are staggered. Before the first choice, card 10 of the deck waits 180 ms,
        // so the fan spreads card by card; once complete, the chosen ones follow by order.
        // Otherwise the delay is 0, which also keeps out the -160 that an order of -1 gives here.
        const stepMs = isComplete ? order * TURN_STEP_MS : deckIndex * SPREAD_STEP_MS;
        // The key stays the same through all stages, so a card remains mounted and can glide. Its
        // face comes from cards[order]: the first card chosen shows the first one dealt, whichever
        // deck index was pressed.
        return (
          <DrawCard
            key={deckIndex}
            place={place ?? layDown(deckIndex, table)}
            delay={(isLeft && chosen.length > 0) || (!isLeft && !isComplete) ? 0 : stepMs}
            face={isComplete ? cards[order]?.imageUrl : undefined}
            isOnTop={!isLeft}
            onPress={isDealt && isLeft && !isComplete ? () => onChoose(deckIndex) : undefined}
            testID={`tarot-draw-card-${deckIndex}`}
          />
        );
      })}
      {isComplete &&
        cards.map((card, index) => (
          <Caption
            key={card.positionIndex}
            card={card}
            place={places[index]}
            columnWidth={columnWidth(places, table)}
          />
        ))}
    </>
  );
}

/** The distance of two neighbours, or the whole width for a single card. */
const columnWidth = ([first, second]: readonly Place[], { width }: Table) =>
  first && second && second.y === first.y ? second.x - first.x - 6 : width * 0.8;

/**
 * Sized by layout rather than by a transform, so the border keeps its width at each scale; the
 * text has to be scaled along by hand.
 */
const EmptyPlace = ({ place: { x, y, scale }, number }: { place: Place; number: number }) => (
  <View
    style={[
      styles.empty,
      {
        left: x - (CARD_WIDTH * scale) / 2,
        top: y - (CARD_HEIGHT * scale) / 2,
        width: CARD_WIDTH * scale,
        height: CARD_HEIGHT * scale,
      },
    ]}
  >
    <Text style={[styles.number, { fontSize: 26 * scale, lineHeight: 40 * scale }]}>{number}</Text>
  </View>
);

interface CaptionProps {
  card: TarotReadingCard;
  place: Place | undefined;
  /**
   * Neighbours in one row at x 100 and 200 give 94, which leaves a gap of 6; a single card on a
   * table 375 wide gives 300.
   */
  columnWidth: number;
}

function Caption({ card, place, columnWidth: width }: CaptionProps) {
  if (!place) return null;
  // Starts 4 below the card's lower edge: with the centre at 200 and a scaled height of 120, that
  // is 264.
  const top = place.y + (CARD_HEIGHT * place.scale) / 2 + 4;
  return (
    <View style={[styles.caption, { left: place.x - width / 2, top, width }]}>
      <Text numberOfLines={1} style={styles.position}>
        {card.positionName}
      </Text>
      <Text numberOfLines={2} style={styles.name}>
        {card.cardName} · {card.orientationText}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  table: { flex: 1, overflow: 'hidden' },
  empty: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: '#FFFFFF',
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
  number: { color: 'rgba(141, 53, 255, 0.5)', fontFamily: FONT_FAMILY.poppinsBoldItalic },
  caption: { position: 'absolute', alignItems: 'center' },
  position: { color: '#8D35FF', fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 11, lineHeight: 17 },
  name: {
    color: '#494949',
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 11,
    lineHeight: 17,
    textAlign: 'center',
  },
});
