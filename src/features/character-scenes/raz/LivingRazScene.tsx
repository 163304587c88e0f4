/*
 * Draws the scholar in motion: one clock feeds the time, the blinks and the page turns, and
 * derived values turn these into uniforms for the shader layers. The layers lie from back to front
 * as background, incense, books and figure, and the eyes and the turning page are drawn over the
 * figure by programs that share its pictures and uniforms. The stage counts as ready once
 * background, character, incense and books are there; the blink picture isn't waited for.
 */
import { useDerivedValue } from 'react-native-reanimated';
import { Skia, usePicture } from '@/platform/drawing/canvas';
import { useBlinks, useLuck } from '../living/blinks';
import { useGaze } from '../living/gaze';
import { LivingStage } from '../living/LivingStage';
import { useMoments } from '../living/moments';
import { opennessAfter } from '../living/openness';
import { PictureLayer } from '../living/PictureLayer';
import { ShaderLayer } from '../living/ShaderLayer';
import { sizeOf } from '../living/size-of';
import { useClock } from '../living/use-clock';
import { toPictureFile } from '../stage/picture-source';
import type { LivingSceneProps } from '../stage/Scene';
import { STAGE } from '../stage/stage';
import { RAZ_BACKGROUND_SOURCE } from './background-shader';
import { RAZ_CHARACTER_SOURCE, RAZ_EYES_SOURCE, RAZ_PAGE_SOURCE } from './character-shader';
import { RAZ_INCENSE_SOURCE } from './incense-shader';
import {
  BOOKS_BOX,
  CHARACTER_BOX,
  CLOUDS_BOX,
  EYES_BOX,
  INCENSE_BOX,
  PAGE_BOX,
  type RazScenePictures,
  razMagicSceneAssets,
} from './pictures';
import { pageProgressAfter, TURNING } from './turning-page';

/**
 * The programs are built while the module is evaluated, once for all mounts, so the drawing engine
 * has to be there before this module is imported. Scene keeps that order.
 */
const RAZ_BACKGROUND_SHADER = Skia.RuntimeEffect.Make(RAZ_BACKGROUND_SOURCE);
const RAZ_INCENSE_SHADER = Skia.RuntimeEffect.Make(RAZ_INCENSE_SOURCE);
const RAZ_CHARACTER_SHADER = Skia.RuntimeEffect.Make(RAZ_CHARACTER_SOURCE);
const RAZ_EYES_SHADER = Skia.RuntimeEffect.Make(RAZ_EYES_SOURCE);
const RAZ_PAGE_SHADER = Skia.RuntimeEffect.Make(RAZ_PAGE_SOURCE);

/**
 * In units of the stage. The eyes' middle is near pixel (465, 303) of the character; times 0.375,
 * and 177 further down where its box begins, that gives about (174, 291).
 */
const BETWEEN_THE_EYES = { x: 175, y: 290 };

export default function LivingRazScene({
  active,
  reducedMotion,
  fit,
  onCovered,
  backgroundSource = razMagicSceneAssets.background,
  characterSource = razMagicSceneAssets.character,
  booksSource = razMagicSceneAssets.books,
  incenseSource = razMagicSceneAssets.incense,
}: LivingSceneProps & RazScenePictures) {
  // The blink picture belongs to the built-in character alone. With another source it stays null,
  // and the eyes are drawn without it.
  const isOwnCharacter = characterSource === razMagicSceneAssets.character;
  const background = usePicture(toPictureFile(backgroundSource));
  const character = usePicture(toPictureFile(characterSource));
  const headBlink = usePicture(isOwnCharacter ? toPictureFile(razMagicSceneAssets.headBlink) : null);
  const books = usePicture(toPictureFile(booksSource));
  const incense = usePicture(toPictureFile(incenseSource));

  const isAwake = active && !reducedMotion;
  const luck = useLuck();
  const blinks = useBlinks(luck);
  // With a luck of 0.5 the first page is due at 6.5 seconds. The length is the constant by which
  // pageProgressAfter divides, so both agree on when a turn ends.
  const pages = useMoments({ firstAt: 5 + 3 * luck, lasting: TURNING, pause: 7, spread: 8 });
  const time = useClock(isAwake, (now) => {
    'worklet';
    // Both are stepped before the answer is given, so that it takes in what this tick has begun.
    blinks.step(now);
    pages.step(now);
    return blinks.isUnderWay(now) || pages.isUnderWay(now);
  });
  const { gaze, follow } = useGaze(fit, BETWEEN_THE_EYES, isAwake);

  // Depends on reduced motion alone: a scene that is merely inactive keeps 1, so its figure
  // doesn't jump back to the pose of the plain picture.
  const motion = reducedMotion ? 0 : 1;
  // Also 0 while the blink picture is still loading, so the eyes can change from drawn to refined
  // after the scene is shown.
  const refined = headBlink ? 1 : 0;
  const backgroundSize = sizeOf(background, [1125, 2436]);
  const incenseSize = sizeOf(incense, [261, 426]);
  const backgroundUniforms = useDerivedValue(() => ({
    sourceSize: backgroundSize,
    time: time.value,
    motion,
  }));
  const incenseUniforms = useDerivedValue(() => ({ sourceSize: incenseSize, time: time.value, motion }));
  // The keys must match the uniforms declared in INPUTS, which all three programs of the figure
  // share.
  const characterUniforms = useDerivedValue(() => ({
    time: time.value,
    refined,
    motion,
    gaze: gaze.value,
    openness: reducedMotion ? 1 : opennessAfter(time.value - blinks.startedAt.value),
    pageProgress: reducedMotion ? 0 : pageProgressAfter(time.value - pages.startedAt.value),
  }));

  return (
    <LivingStage
      fit={fit}
      gesture={follow}
      isReady={Boolean(background && character && incense && books)}
      onCovered={onCovered}
    >
      <ShaderLayer
        box={{ left: 0, top: 0, ...STAGE }}
        details={[{ box: CLOUDS_BOX, program: RAZ_BACKGROUND_SHADER }]}
        pictures={[{ picture: background, outside: 'edge' }]}
        uniforms={backgroundUniforms}
      />
      <ShaderLayer
        box={INCENSE_BOX}
        program={RAZ_INCENSE_SHADER}
        pictures={[{ picture: incense, outside: 'nothing' }]}
        uniforms={incenseUniforms}
        plain={{ fit: 'contain' }}
      />
      <PictureLayer box={BOOKS_BOX} picture={books} fit="contain" />
      <ShaderLayer
        box={CHARACTER_BOX}
        program={RAZ_CHARACTER_SHADER}
        details={[
          { box: EYES_BOX, program: RAZ_EYES_SHADER },
          { box: PAGE_BOX, program: RAZ_PAGE_SHADER },
        ]}
        pictures={[
          { picture: character, outside: 'nothing' },
          { picture: headBlink ?? character, outside: 'edge' },
        ]}
        uniforms={characterUniforms}
        plain={{ fit: 'contain' }}
      />
    </LivingStage>
  );
}
