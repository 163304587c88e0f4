import { Scene, type SceneDefinition, type SceneProps } from '../stage/Scene';
import { box, STAGE } from '../stage/stage';
import { choosePictures, JADE_BOX, PLAIN_JADE_BOX, type ZizuduvaScenePictures } from './pictures';

const scene: SceneDefinition<ZizuduvaScenePictures> = {
  testID: 'zizuduva-magic-scene',
  color: '#162B25',
  stage: STAGE,
  pictures: (sources) => {
    const { background, character, characterBox, plainJade } = choosePictures(sources);
    const { left, top, width, height } = PLAIN_JADE_BOX;
    return [
      { source: background, box: { left: 0, top: 0, ...STAGE }, fit: 'stretch', awaited: 'loaded' },
      { source: character, box: characterBox, fit: 'contain', awaited: 'loaded' },
      {
        source: plainJade,
        box: box(JADE_BOX.left + left, JADE_BOX.top + top, width, height),
        fit: 'contain',
        awaited: 'loaded',
      },
    ];
  },
  load: () => import('./LivingZizuduvaScene'),
};

/** The keeper of the jade slips before her moon gate. */
export const ZizuduvaMagicScene = ({
  backgroundSource,
  characterSource,
  jadeSlipsSource,
  jadeSlipsAtlasSource,
  ...props
}: SceneProps & ZizuduvaScenePictures) => (
  <Scene
    {...props}
    scene={scene}
    sources={{ backgroundSource, characterSource, jadeSlipsSource, jadeSlipsAtlasSource }}
  />
);
