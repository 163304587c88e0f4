import { useDerivedValue } from 'react-native-reanimated';
import { Skia, usePicture } from '@/platform/drawing/canvas';
import { useBlinks, useLuck } from '../living/blinks';
import { useGaze } from '../living/gaze';
import { LivingStage } from '../living/LivingStage';
import { opennessAfter } from '../living/openness';
import { ShaderLayer } from '../living/ShaderLayer';
import { sizeOf } from '../living/size-of';
import { useClock } from '../living/use-clock';
import { toPictureFile } from '../stage/picture-source';
import type { LivingSceneProps } from '../stage/Scene';
import { STAGE } from '../stage/stage';
import { ZIZUDUVA_CHARACTER_SOURCE, ZIZUDUVA_LAYERED_SOURCE } from './figure-shader';
import { ZIZUDUVA_BACKGROUND_SOURCE } from './gate-shader';
import { ZIZUDUVA_JADE_SOURCE } from './jade-shader';
import {
  choosePictures,
  JADE_BOX,
  PLAIN_JADE_BOX,
  type ZizuduvaScenePictures,
  zizuduvaMagicSceneAssets,
} from './pictures';

const ZIZUDUVA_BACKGROUND_SHADER = Skia.RuntimeEffect.Make(ZIZUDUVA_BACKGROUND_SOURCE);
const ZIZUDUVA_LAYERED_SHADER = Skia.RuntimeEffect.Make(ZIZUDUVA_LAYERED_SOURCE);
const ZIZUDUVA_CHARACTER_SHADER = Skia.RuntimeEffect.Make(ZIZUDUVA_CHARACTER_SOURCE);
const ZIZUDUVA_JADE_SHADER = Skia.RuntimeEffect.Make(ZIZUDUVA_JADE_SOURCE);

// Her eyes are large, and a glance takes them further than others'.
const GLANCE = 1.7;
const BETWEEN_THE_EYES = { x: 180, y: 311 };

export default function LivingZizuduvaScene({
  active,
  reducedMotion,
  fit,
  onCovered,
  ...sources
}: LivingSceneProps & ZizuduvaScenePictures) {
  const chosen = choosePictures(sources);
  const { isLayered } = chosen;
  const background = usePicture(toPictureFile(chosen.background));
  const character = usePicture(toPictureFile(chosen.character));
  const portrait = usePicture(isLayered ? toPictureFile(zizuduvaMagicSceneAssets.headPortrait) : null);
  const blink = usePicture(isLayered ? toPictureFile(zizuduvaMagicSceneAssets.headBlink) : null);
  // The atlas is nothing to look at.
  const jade = usePicture(toPictureFile(ZIZUDUVA_JADE_SHADER ? chosen.jade : chosen.plainJade));

  const isAwake = active && !reducedMotion;
  const blinks = useBlinks(useLuck());
  const time = useClock(isAwake, (now) => {
    'worklet';
    blinks.step(now);
    return blinks.isUnderWay(now);
  });
  const { gaze, follow } = useGaze(fit, BETWEEN_THE_EYES, isAwake);

  const motion = reducedMotion ? 0 : 1;
  const upgraded = isLayered ? 1 : 0;
  const atlas = chosen.isJadeAtlas ? 1 : 0;
  const backgroundSize = sizeOf(background, [1125, 2436]);
  const characterSize = sizeOf(character, [1000, 1200]);
  const portraitSize = sizeOf(portrait, [384, 384]);
  const blinkSize = sizeOf(blink, [224, 100]);
  const jadeSize = sizeOf(jade, [355, 355]);

  const backgroundUniforms = useDerivedValue(() => ({
    sourceSize: backgroundSize,
    time: time.value,
    motion,
    upgraded,
  }));
  const characterUniforms = useDerivedValue(() => ({
    sourceSize: characterSize,
    portraitSize,
    blinkSize,
    time: time.value,
    motion,
    gaze: { x: GLANCE * gaze.value.x, y: GLANCE * gaze.value.y },
    openness: reducedMotion ? 1 : opennessAfter(time.value - blinks.startedAt.value),
  }));
  const jadeUniforms = useDerivedValue(() => ({
    sourceSize: jadeSize,
    time: time.value,
    motion,
    atlas,
    upgraded,
  }));

  return (
    <LivingStage
      fit={fit}
      gesture={follow}
      isReady={Boolean(background && character && jade)}
      onCovered={onCovered}
    >
      <ShaderLayer
        box={{ left: 0, top: 0, ...STAGE }}
        program={ZIZUDUVA_BACKGROUND_SHADER}
        pictures={[{ picture: background, outside: 'edge' }]}
        uniforms={backgroundUniforms}
        plain={{ fit: 'fill' }}
      />
      <ShaderLayer
        box={chosen.characterBox}
        program={isLayered ? ZIZUDUVA_LAYERED_SHADER : ZIZUDUVA_CHARACTER_SHADER}
        pictures={[
          { picture: character, outside: 'nothing' },
          ...(isLayered
            ? ([
                { picture: portrait, outside: 'edge' },
                { picture: blink, outside: 'edge' },
              ] as const)
            : []),
        ]}
        uniforms={characterUniforms}
        plain={{ fit: 'contain' }}
      />
      <ShaderLayer
        box={JADE_BOX}
        program={ZIZUDUVA_JADE_SHADER}
        pictures={[{ picture: jade, outside: 'nothing' }]}
        uniforms={jadeUniforms}
        plain={{ fit: 'contain', box: PLAIN_JADE_BOX }}
      />
    </LivingStage>
  );
}
