/*
 * Describes the tarot scene to `Scene`: the still pictures that can stand for it, and how to load
 * the living one. The component draws the card seeds and passes them with the picture sources.
 * Both the stills and the living scene place the cards from those seeds.
 */
import { useState } from 'react';
import { Scene, type SceneDefinition, type SceneProps } from '../stage/Scene';
import type { StillPicture } from '../stage/StillPictures';
import { STAGE } from '../stage/stage';
import { CARD_ANCHORS, type CardSeeds, orbitOf, placeCard } from './cards';
import {
  CANDLE_BOXES,
  CHARACTER_BOX,
  TABLE_BOX,
  type TarotScenePictures,
  tarotMagicSceneAssets,
} from './pictures';

type Sources = TarotScenePictures & { cardSeeds: CardSeeds };

const scene: SceneDefinition<Sources> = {
  testID: 'tarot-magic-scene',
  color: '#160D22',
  stage: STAGE,
  // A source left undefined by the caller takes its default here. The list runs from back to
  // front: background, character, table, cards, candles.
  pictures: ({
    cardSeeds,
    backgroundSource = tarotMagicSceneAssets.background,
    characterSource = tarotMagicSceneAssets.character,
    tableSource = tarotMagicSceneAssets.table,
    candleSource = tarotMagicSceneAssets.candle,
    cardSources = tarotMagicSceneAssets.cards,
  }) => [
    {
      source: backgroundSource,
      box: { left: 0, top: 0, ...STAGE },
      fit: 'cover',
      awaited: 'ended',
      isGround: true,
    },
    { source: characterSource, box: CHARACTER_BOX, fit: 'contain', awaited: 'loaded' },
    { source: tableSource, box: TABLE_BOX, fit: 'stretch' },
    ...cardSources.slice(0, CARD_ANCHORS.length).map((source, index): StillPicture => {
      // The orbit at time 0, with no drag and no lift. For card 0 with a seed of 0 the offset is
      // (0, 5), so its centre is (70, 246) and its box starts at (38, 208.5).
      const orbit = orbitOf(index, 0, cardSeeds[index] as number);
      const { left, top, width, height } = placeCard(index, orbit, { x: 0, y: 0 }, 0);
      return { source, box: { left, top, width, height }, fit: 'contain', turn: orbit.turn };
    }),
    ...CANDLE_BOXES.map((box): StillPicture => ({ source: candleSource, box, fit: 'contain' })),
  ],
  load: () => import('./LivingTarotScene'),
};

/**
 * A phase anywhere in a full turn for each card, so that they don't float in step.
 */
const drawSeeds = (): CardSeeds => {
  const seed = () => 2 * Math.PI * Math.random();
  return [seed(), seed(), seed(), seed()];
};

/** The reader of the cards in her candle-lit room. */
export function TarotMagicScene({
  backgroundSource,
  characterSource,
  tableSource,
  candleSource,
  cardSources,
  ...props
}: SceneProps & TarotScenePictures) {
  // The function is passed, not called, so React runs it for the first render and keeps the
  // result. New seeds on a later render would make the cards jump.
  const [cardSeeds] = useState(drawSeeds);
  return (
    <Scene
      {...props}
      scene={scene}
      sources={{ backgroundSource, characterSource, tableSource, candleSource, cardSources, cardSeeds }}
    />
  );
}
