/*
 * Paints a scene from two pictures, a background and a character, each through its own shader,
 * with a soft glowing spot on top. The clock and the touch glow are shared values that feed both
 * shaders and the spot, so the three move together and the animation needs no React render. The
 * stage counts as ready only once both pictures are there.
 */
import { useDerivedValue } from 'react-native-reanimated';
import { BlurMask, Circle, Group, RadialGradient, Skia, usePicture } from '@/platform/drawing/canvas';
import { LivingStage } from '../living/LivingStage';
import { ShaderLayer } from '../living/ShaderLayer';
import { sizeOf } from '../living/size-of';
import { useClock } from '../living/use-clock';
import { toPictureFile } from '../stage/picture-source';
import type { LivingSceneProps } from '../stage/Scene';
import { LIGHT_BACKGROUND_SHADER } from './background-shader';
import { LIGHT_CHARACTER_SHADER } from './character-shader';
import { CHARACTER_BOX, LIGHT_STAGE, type LightScenePictures, orlavoLightSceneAssets } from './pictures';
import { useTouchGlow } from './use-touch-glow';

/**
 * Both programs are made once when the module loads, so renders and remounts reuse them.
 */
const background = Skia.RuntimeEffect.Make(LIGHT_BACKGROUND_SHADER);
const character = Skia.RuntimeEffect.Make(LIGHT_CHARACTER_SHADER);

// Hair and lotus end above this.
const SHIMMERING_HEIGHT = 205;
/**
 * Must use the same coordinates as the touch point, because the spot's opacity depends on the
 * distance between the two.
 */
const SPOT = { x: 98, y: 366 };
const SPOT_RADIUS = 59;

export default function LivingLightScene({
  active,
  reducedMotion,
  fit,
  onCovered,
  backgroundSource = orlavoLightSceneAssets.background,
  characterSource = orlavoLightSceneAssets.character,
}: LivingSceneProps & LightScenePictures) {
  const backgroundPicture = usePicture(toPictureFile(backgroundSource));
  const characterPicture = usePicture(toPictureFile(characterSource));
  const time = useClock(active && !reducedMotion);
  const { point, strength, touch } = useTouchGlow(fit, active);

  // Stopping the clock alone could leave the swing frozen at some offset; a factor of 0 takes it
  // out of the spot entirely.
  const motion = reducedMotion ? 0 : 1;
  const sourceSize = sizeOf(backgroundPicture, [1125, 2433]);
  const light = useDerivedValue(() => ({
    time: time.value,
    motion,
    touchPoint: point.value,
    touchStrength: strength.value,
  }));
  // Only the background shader gets the picture size; the rest is the same light the character
  // receives.
  const backgroundLight = useDerivedValue(() => ({ ...light.value, sourceSize }));
  const spotOpacity = useDerivedValue(() => {
    // Left squared, since the falloff below needs no root.
    const distance = (point.value.x - SPOT.x) ** 2 + (point.value.y - SPOT.y) ** 2;
    const breath = motion * 0.06 * Math.sin(1.15 * time.value);
    // At rest with reduced motion this is 0.22. Breathing moves it between 0.16 and 0.28, and a
    // touch of strength 1 right on the spot adds 0.12. About 84 units away the same touch adds
    // only some 0.04, as exp(-7056 / 7000) is about 0.36.
    return 0.22 + breath + 0.12 * strength.value * Math.exp(-distance / 7000);
  });

  return (
    <LivingStage
      fit={fit}
      gesture={touch}
      isReady={Boolean(backgroundPicture && characterPicture)}
      onCovered={onCovered}
    >
      <ShaderLayer
        box={{ left: 0, top: 0, ...LIGHT_STAGE }}
        program={background}
        pictures={[{ picture: backgroundPicture, outside: 'edge' }]}
        uniforms={backgroundLight}
        plain={{ fit: 'fill' }}
      />
      <ShaderLayer
        box={CHARACTER_BOX}
        program={character}
        movingHeight={SHIMMERING_HEIGHT}
        pictures={[{ picture: characterPicture, outside: 'nothing' }]}
        uniforms={light}
        plain={{ fit: 'contain' }}
      />
      <Group opacity={spotOpacity}>
        <Circle c={SPOT} r={SPOT_RADIUS}>
          <RadialGradient
            c={SPOT}
            r={SPOT_RADIUS}
            colors={['#FFF6CC00', '#FFF7D833', '#FFDE8B88', '#FFE3A400']}
            positions={[0, 0.3, 0.58, 1]}
          />
          <BlurMask blur={6} style="normal" />
        </Circle>
      </Group>
    </LivingStage>
  );
}
