/*
 * Describes the scholar's scene as data and hands it to Scene, which shows the plain pictures
 * first and the moving form later. A source left out travels on as undefined, so the defaults
 * apply here and again in LivingRazScene.
 */
import { Scene, type SceneDefinition, type SceneProps } from '../stage/Scene';
import { STAGE } from '../stage/stage';
import {
  BOOKS_BOX,
  CHARACTER_BOX,
  INCENSE_BOX,
  type RazScenePictures,
  razMagicSceneAssets,
} from './pictures';

const scene: SceneDefinition<RazScenePictures> = {
  testID: 'raz-magic-scene',
  color: '#073F38',
  stage: STAGE,
  // Listed from back to front. The books aren't awaited, so the scene can be ready before they
  // have loaded.
  pictures: ({
    backgroundSource = razMagicSceneAssets.background,
    characterSource = razMagicSceneAssets.character,
    booksSource = razMagicSceneAssets.books,
    incenseSource = razMagicSceneAssets.incense,
  }) => [
    {
      source: backgroundSource,
      box: { left: 0, top: 0, ...STAGE },
      fit: 'stretch',
      awaited: 'loaded',
      isGround: true,
    },
    { source: incenseSource, box: INCENSE_BOX, fit: 'contain', awaited: 'loaded' },
    { source: booksSource, box: BOOKS_BOX, fit: 'contain' },
    { source: characterSource, box: CHARACTER_BOX, fit: 'contain', awaited: 'loaded' },
  ],
  // Must stay a dynamic import: the module builds its shaders as soon as it is evaluated.
  load: () => import('./LivingRazScene'),
};

/** The scholar with quill and book, among drifting clouds. */
export const RazMagicScene = ({
  backgroundSource,
  characterSource,
  booksSource,
  incenseSource,
  ...props
}: SceneProps & RazScenePictures) => (
  <Scene
    {...props}
    scene={scene}
    sources={{ backgroundSource, characterSource, booksSource, incenseSource }}
  />
);
