import { Scene, type SceneDefinition, type SceneProps } from '../stage/Scene';
import { CHARACTER_BOX, LIGHT_STAGE, type LightScenePictures, orlavoLightSceneAssets } from './pictures';

const scene: SceneDefinition<LightScenePictures> = {
  testID: 'orlavo-light-scene',
  color: '#D9D1FC',
  stage: LIGHT_STAGE,
  pictures: ({
    backgroundSource = orlavoLightSceneAssets.background,
    characterSource = orlavoLightSceneAssets.character,
  }) => [
    { source: backgroundSource, box: { left: 0, top: 0, ...LIGHT_STAGE }, fit: 'stretch', awaited: 'loaded' },
    { source: characterSource, box: CHARACTER_BOX, fit: 'contain', awaited: 'loaded' },
  ],
  load: () => import('./LivingLightScene'),
};

/** The house character among ribbons of light. */
export const OrlavoLightScene = ({
  backgroundSource,
  characterSource,
  ...props
}: SceneProps & LightScenePictures) => (
  <Scene {...props} scene={scene} sources={{ backgroundSource, characterSource }} />
);
