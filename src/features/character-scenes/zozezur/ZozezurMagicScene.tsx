/*
 * Describes the scene as a list of still pictures, names the module with its living version, and
 * hands both to Scene along with the caller's sources. The boxes come from the same constants the
 * living version uses, so a picture lies in the same place in both.
 */
import { Scene, type SceneDefinition, type SceneProps } from '../stage/Scene';
import { box, STAGE } from '../stage/stage';
import {
  BOOK_BOX,
  characterBoxOf,
  ORRERY_BOX,
  PLAIN_ORRERY_BOX,
  TELESCOPE_BOX,
  type ZozezurScenePictures,
  zozezurMagicSceneAssets,
} from './pictures';

const WHOLE_STAGE = { left: 0, top: 0, ...STAGE };
/**
 * These count from the corner of ORRERY_BOX, not of the stage, so the two corners are added below:
 * 215.98 + 18 = 233.98 and 278.5 + 16.5 = 295.
 */
const { left, top, width, height } = PLAIN_ORRERY_BOX;

const scene: SceneDefinition<ZozezurScenePictures> = {
  testID: 'zozezur-magic-scene',
  color: '#8D93F6',
  stage: STAGE,
  // The order is that of the living layers, from back to front. The star chart can't be replaced
  // by a caller. Telescope and book are the two that aren't marked as awaited.
  pictures: ({
    backgroundSource = zozezurMagicSceneAssets.background,
    characterSource = zozezurMagicSceneAssets.character,
    bookSource = zozezurMagicSceneAssets.book,
    orrerySource = zozezurMagicSceneAssets.orrery,
    telescopeSource = zozezurMagicSceneAssets.telescope,
  }) => [
    { source: backgroundSource, box: WHOLE_STAGE, fit: 'stretch', awaited: 'loaded', isGround: true },
    { source: zozezurMagicSceneAssets.starChart, box: WHOLE_STAGE, fit: 'stretch', awaited: 'loaded' },
    { source: telescopeSource, box: TELESCOPE_BOX, fit: 'contain' },
    { source: bookSource, box: BOOK_BOX, fit: 'contain' },
    { source: characterSource, box: characterBoxOf(characterSource), fit: 'contain', awaited: 'loaded' },
    {
      source: orrerySource,
      box: box(ORRERY_BOX.left + left, ORRERY_BOX.top + top, width, height),
      fit: 'contain',
      awaited: 'loaded',
    },
  ],
  // Imported on demand, so the shaders aren't compiled before this is called. The module must keep
  // its scene as the default export.
  load: () => import('./LivingZozezurScene'),
};

/** The astronomer under the dial of the zodiac. */
export const ZozezurMagicScene = ({
  backgroundSource,
  characterSource,
  bookSource,
  orrerySource,
  telescopeSource,
  ...props
}: SceneProps & ZozezurScenePictures) => (
  <Scene
    {...props}
    scene={scene}
    sources={{ backgroundSource, characterSource, bookSource, orrerySource, telescopeSource }}
  />
);
