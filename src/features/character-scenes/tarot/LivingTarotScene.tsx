/*
 * Draws the moving tarot scene: clouds at the back, then the character with her orb, the table,
 * the cards, the flames and the candles. `usePointer` supplies the finger, and the clock's step
 * turns it into the reader's state and advances the blinks. Derived values read these and `time`,
 * so the drawing moves without React renders. The cards share the clock and the `pointing`
 * gesture, and their handles go in front of the stage to take touches.
 */
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { Group, Skia, usePicture } from '@/platform/drawing/canvas';
import { LivingStage } from '../living/LivingStage';
import { useMoments } from '../living/moments';
import { BLINK, opennessAfter } from '../living/openness';
import { PictureLayer } from '../living/PictureLayer';
import { ShaderLayer } from '../living/ShaderLayer';
import { useClock } from '../living/use-clock';
import { type PictureSource, toPictureFile } from '../stage/picture-source';
import type { LivingSceneProps } from '../stage/Scene';
import { STAGE } from '../stage/stage';
import { CardHandle } from './CardHandle';
import { CardLayer } from './CardLayer';
import type { CardSeeds } from './cards';
import { TAROT_CHARACTER_SOURCE } from './character-shader';
import { Flame } from './Flame';
import { FloatingClouds } from './FloatingClouds';
import { OrbGlow } from './OrbGlow';
import {
  CANDLE_BOXES,
  CHARACTER_BOX,
  MOVING_BOX,
  TABLE_BOX,
  type TarotScenePictures,
  tarotMagicSceneAssets,
} from './pictures';
import { gazeTarget, hairSwing, moveReader, RESTING_READER } from './reader';
import { useCard } from './use-card';
import { usePointer } from './use-pointer';

/**
 * Compiled once when the module loads, and shared by every mount of the scene.
 */
const TAROT_CHARACTER_SHADER = Skia.RuntimeEffect.Make(TAROT_CHARACTER_SOURCE);

const STAGE_CENTRE = { x: STAGE.width / 2, y: STAGE.height / 2 };
// Flames are quicker than all else here.
const FLICKERING_RATE = 20;
const AT_REST = { x: 0, y: 0 };

/**
 * Passes null when there is no source, so that the hook itself still runs and the order of hooks
 * stays the same with fewer than four cards.
 */
const useOptionalPicture = (source: PictureSource | undefined) =>
  usePicture(source === undefined ? null : toPictureFile(source));

export default function LivingTarotScene({
  active,
  reducedMotion,
  fit,
  onCovered,
  cardSeeds,
  characterSource = tarotMagicSceneAssets.character,
  tableSource = tarotMagicSceneAssets.table,
  candleSource = tarotMagicSceneAssets.candle,
  cardSources = tarotMagicSceneAssets.cards,
}: LivingSceneProps & TarotScenePictures & { cardSeeds: CardSeeds }) {
  // The picture with closed eyes belongs to this character alone. Another character gets the
  // shader over its whole box and eyelids made from its own skin, while this one has the shader
  // confined to `MOVING_BOX`.
  const isOwnCharacter = characterSource === tarotMagicSceneAssets.character;
  const character = usePicture(toPictureFile(characterSource));
  const headBlink = usePicture(isOwnCharacter ? toPictureFile(tarotMagicSceneAssets.headBlink) : null);
  const table = usePicture(toPictureFile(tableSource));
  const candle = usePicture(toPictureFile(candleSource));
  // Four fixed calls, cut to length afterwards, because hooks can't be called in a loop of
  // changing length. With two sources the last two calls load nothing and are dropped, so they
  // don't hold back `isReady`.
  const cardPictures = [
    useOptionalPicture(cardSources[0]),
    useOptionalPicture(cardSources[1]),
    useOptionalPicture(cardSources[2]),
    useOptionalPicture(cardSources[3]),
  ].slice(0, cardSources.length);

  const { pointer, pointing } = usePointer(fit, active);
  const reader = useSharedValue(RESTING_READER);
  const blinks = useMoments({ firstAt: 1.7, lasting: BLINK, pause: 2.8, spread: 3.5 });
  // With reduced motion the clock isn't active, so `reader` stays at rest and the values below
  // need their own branch for that case.
  const time = useClock(
    active && !reducedMotion,
    (now) => {
      'worklet';
      // Each step starts from the reader's previous state, so this must run once for each tick and
      // not in a derived value.
      reader.value = moveReader(reader.value, now, pointer.value);
      blinks.step(now);
      return blinks.isUnderWay(now) || pointer.value.down;
    },
    FLICKERING_RATE,
  );

  const cardRoom = { time, scale: fit.scale, isActive: active, pointing };
  // As with the pictures, all four hooks run and the surplus is cut off. What remains keeps its
  // index, which also picks the picture and the anchor.
  const cards = [
    useCard(0, cardSeeds[0], cardRoom),
    useCard(1, cardSeeds[1], cardRoom),
    useCard(2, cardSeeds[2], cardRoom),
    useCard(3, cardSeeds[3], cardRoom),
  ].slice(0, cardSources.length);

  // `headBlink` isn't part of `isReady`, so the scene may appear without it. Until it has loaded
  // this is 0, the shader makes the eyelids itself, and the character's picture fills the second
  // slot.
  const eyelidsEnabled = headBlink ? 1 : 0;
  const uniforms = useDerivedValue(() => {
    // The gaze goes straight to the finger's target here, without the reader's movement between.
    // An `orbAngle` of 0 makes the shader return the orb as it was painted.
    if (reducedMotion) {
      const gaze = pointer.value.down ? gazeTarget(pointer.value, 0) : AT_REST;
      return { eyelidsEnabled, gaze, hair: AT_REST, openness: 1, orbAngle: 0 };
    }
    return {
      eyelidsEnabled,
      gaze: reader.value.gaze,
      hair: hairSwing(reader.value),
      openness: opennessAfter(time.value - blinks.startedAt.value),
      orbAngle: 0.65 * time.value,
    };
  });
  // An empty list leaves the group where it is. Otherwise it rises and sinks by 2.5 units and its
  // size varies between 0.997 and 1.003 about the middle of the stage, taking the orb's glow along
  // with the character.
  const breath = useDerivedValue(() =>
    reducedMotion
      ? []
      : [
          { translateY: 2.5 * Math.sin(0.88 * time.value) },
          { scale: 1 + 0.003 * Math.sin(0.6 * time.value) },
        ],
  );

  return (
    <LivingStage
      fit={fit}
      gesture={pointing}
      isReady={Boolean(character && table && candle && cardPictures.every(Boolean))}
      onCovered={onCovered}
      front={cards.map((card) => <CardHandle key={card.index} card={card} />)}
    >
      <FloatingClouds time={time} />
      <Group origin={STAGE_CENTRE} transform={breath}>
        <ShaderLayer
          box={CHARACTER_BOX}
          program={isOwnCharacter ? null : TAROT_CHARACTER_SHADER}
          details={isOwnCharacter ? [{ box: MOVING_BOX, program: TAROT_CHARACTER_SHADER }] : []}
          pictures={[
            { picture: character, outside: 'nothing' },
            { picture: headBlink ?? character, outside: 'edge' },
          ]}
          uniforms={uniforms}
          plain={{ fit: 'contain' }}
        />
        <OrbGlow time={time} />
      </Group>
      <PictureLayer box={TABLE_BOX} picture={table} fit="fill" />
      {[false, true].map((isFront) =>
        cards.map((card) => (
          <CardLayer
            key={`${card.index} ${isFront}`}
            card={card}
            picture={cardPictures[card.index] ?? null}
            isFront={isFront}
          />
        )),
      )}
      <Flame time={time} x={26} y={392} />
      <Flame time={time} x={350} y={399} />
      {CANDLE_BOXES.map((box) => (
        <PictureLayer key={box.left} box={box} picture={candle} fit="contain" />
      ))}
    </LivingStage>
  );
}
