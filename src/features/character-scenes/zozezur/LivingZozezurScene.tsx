/*
 * Draws the moving scene as a stack of layers, from the sky at the back through telescope, book
 * and character to the orrery in front. One clock drives it: each tick steps the blinks and the
 * meteors, and the derived uniforms turn its time and their starting moments into what the shaders
 * read. Whether the character is the scene's own decides her box, her shader, the extra eye layer
 * and the second picture together. With reduced motion the same layers are drawn at rest.
 */
import { useDerivedValue } from 'react-native-reanimated';
import { Skia, usePicture } from '@/platform/drawing/canvas';
import { useBlinks, useLuck } from '../living/blinks';
import { useGaze } from '../living/gaze';
import { LivingStage } from '../living/LivingStage';
import { opennessAfter } from '../living/openness';
import { PictureLayer } from '../living/PictureLayer';
import { ShaderLayer } from '../living/ShaderLayer';
import { sizeOf } from '../living/size-of';
import { useClock } from '../living/use-clock';
import { toPictureFile } from '../stage/picture-source';
import type { LivingSceneProps } from '../stage/Scene';
import { STAGE } from '../stage/stage';
import { ZOZEZUR_BACKGROUND_SOURCE } from './background-shader';
import { ZOZEZUR_CHARACTER_SOURCE } from './character-shader';
import { meteorProgressAfter, useMeteors } from './meteors';
import { ZOZEZUR_ORRERY_SOURCE } from './orrery-shader';
import {
  BOOK_BOX,
  characterBoxOf,
  EYES_BOX,
  isOwnCharacter,
  ORRERY_BOX,
  PLAIN_ORRERY_BOX,
  SKY_BOX,
  TELESCOPE_BOX,
  type ZozezurScenePictures,
  zozezurMagicSceneAssets,
} from './pictures';
import { ZOZEZUR_EYES_SOURCE, ZOZEZUR_REFINED_CHARACTER_SOURCE } from './refined-character-shader';

/**
 * Compiled once when the module loads, so a render just picks among ready programs. The uniforms
 * built below must bear the names that these sources declare.
 */
const ZOZEZUR_BACKGROUND_SHADER = Skia.RuntimeEffect.Make(ZOZEZUR_BACKGROUND_SOURCE);
const ZOZEZUR_CHARACTER_SHADER = Skia.RuntimeEffect.Make(ZOZEZUR_CHARACTER_SOURCE);
const ZOZEZUR_REFINED_CHARACTER_SHADER = Skia.RuntimeEffect.Make(ZOZEZUR_REFINED_CHARACTER_SOURCE);
const ZOZEZUR_EYES_SHADER = Skia.RuntimeEffect.Make(ZOZEZUR_EYES_SOURCE);
const ZOZEZUR_ORRERY_SHADER = Skia.RuntimeEffect.Make(ZOZEZUR_ORRERY_SOURCE);

/**
 * A place on the stage that serves both kinds of character. For a foreign one the eyes lie at 485
 * and 575 in a picture 1001 wide, so their middle is at -24 + 530 * 400 / 1001, about 188.
 */
const BETWEEN_THE_EYES = { x: 188, y: 318 };

export default function LivingZozezurScene({
  active,
  reducedMotion,
  fit,
  onCovered,
  backgroundSource = zozezurMagicSceneAssets.background,
  characterSource = zozezurMagicSceneAssets.character,
  bookSource = zozezurMagicSceneAssets.book,
  orrerySource = zozezurMagicSceneAssets.orrery,
  telescopeSource = zozezurMagicSceneAssets.telescope,
}: LivingSceneProps & ZozezurScenePictures) {
  // The refined shaders declare a second picture, the eyelids, and the other character shader has
  // just one. Program, details and pictures must therefore switch on this same flag, or a shader
  // would get the wrong number of pictures.
  const isRefined = isOwnCharacter(characterSource);
  const background = usePicture(toPictureFile(backgroundSource));
  const starChart = usePicture(toPictureFile(zozezurMagicSceneAssets.starChart));
  const telescope = usePicture(toPictureFile(telescopeSource));
  const book = usePicture(toPictureFile(bookSource));
  const character = usePicture(toPictureFile(characterSource));
  // The hook is called with null for a foreign character rather than skipped, since hooks must run
  // in the same order on every render. isReady doesn't wait for this picture.
  const headBlink = usePicture(isRefined ? toPictureFile(zozezurMagicSceneAssets.headBlink) : null);
  const orrery = usePicture(toPictureFile(orrerySource));

  const isAwake = active && !reducedMotion;
  const luck = useLuck();
  const blinks = useBlinks(luck);
  const meteors = useMeteors(luck);
  // Both are stepped before either is asked, so the answer takes in a blink or a meteor that this
  // very tick begins. A meteor's step also draws its new start and direction.
  const time = useClock(isAwake, (now) => {
    'worklet';
    blinks.step(now);
    meteors.step(now);
    return blinks.isUnderWay(now) || meteors.isUnderWay(now);
  });
  const { gaze, follow } = useGaze(fit, BETWEEN_THE_EYES, isAwake);

  // The shaders multiply their swings and turns by this, so 0 leaves the figure, the dial and the
  // orrery at rest. Blinks and meteors aren't scaled by it, which is why openness and
  // meteorProgress are held at fixed values below.
  const motion = reducedMotion ? 0 : 1;
  // The shader turns stage units into picture pixels with this: at a width of 1125 on a stage of
  // 375, each unit is 3 pixels. It reads the star chart by the same size.
  const backgroundSize = sizeOf(background, [1125, 2433]);
  const orrerySize = sizeOf(orrery, [346, 353]);
  // The shader draws no meteor at progress 0 or 1. A fall lasts 1.2 seconds, so 0.6 seconds after
  // the start the progress is 0.5, and from 1.2 on it stays at 1 until the next start.
  const skyUniforms = useDerivedValue(() => ({
    sourceSize: backgroundSize,
    time: time.value,
    motion,
    meteorStart: meteors.start.value,
    meteorVector: meteors.travel.value,
    meteorProgress: reducedMotion ? 0 : meteorProgressAfter(time.value - meteors.startedAt.value),
  }));
  // One set serves the figure's program and the eyes' program, so both see the same time and the
  // eyes move along with the head. An openness of 1 under reduced motion stands for no blink.
  const characterUniforms = useDerivedValue(() => ({
    time: time.value,
    motion,
    gaze: gaze.value,
    openness: reducedMotion ? 1 : opennessAfter(time.value - blinks.startedAt.value),
  }));
  // The shader fits the picture into 124 x 127 by its size: 346 x 353 gives a scale of 124 / 346,
  // about 0.358.
  const orreryUniforms = useDerivedValue(() => ({ sourceSize: orrerySize, time: time.value, motion }));

  return (
    <LivingStage
      fit={fit}
      gesture={follow}
      isReady={Boolean(background && starChart && telescope && book && character && orrery)}
      onCovered={onCovered}
    >
      <ShaderLayer
        box={{ left: 0, top: 0, ...STAGE }}
        details={[{ box: SKY_BOX, program: ZOZEZUR_BACKGROUND_SHADER }]}
        pictures={[
          { picture: background, outside: 'edge' },
          { picture: starChart, outside: 'nothing' },
        ]}
        uniforms={skyUniforms}
      />
      <PictureLayer box={TELESCOPE_BOX} picture={telescope} fit="contain" />
      <PictureLayer box={BOOK_BOX} picture={book} fit="contain" />
      <ShaderLayer
        box={characterBoxOf(characterSource)}
        program={isRefined ? ZOZEZUR_REFINED_CHARACTER_SHADER : ZOZEZUR_CHARACTER_SHADER}
        details={isRefined ? [{ box: EYES_BOX, program: ZOZEZUR_EYES_SHADER }] : []}
        pictures={[
          { picture: character, outside: 'nothing' },
          ...(isRefined ? ([{ picture: headBlink, outside: 'edge' }] as const) : []),
        ]}
        uniforms={characterUniforms}
        plain={{ fit: 'contain' }}
      />
      <ShaderLayer
        box={ORRERY_BOX}
        program={ZOZEZUR_ORRERY_SHADER}
        pictures={[{ picture: orrery, outside: 'nothing' }]}
        uniforms={orreryUniforms}
        plain={{ fit: 'contain', box: PLAIN_ORRERY_BOX }}
      />
    </LivingStage>
  );
}
