/*
 * Shows this scene on its own screen; the button repeats the screen's dark blue, two thirds
 * opaque.
 */
import { ZozezurMagicScene } from '../zozezur/ZozezurMagicScene';
import { CHINESE_LABELS } from './labels';
import { SceneScreen } from './SceneScreen';

export const ZozezurMagicSceneScreen = () => (
  <SceneScreen
    scene={ZozezurMagicScene}
    color="#10163D"
    buttonColor="#10163DAA"
    iconColor="#FFF2BD"
    labels={CHINESE_LABELS}
    analytics="mascot.zozezur_scene.toggle_motion"
  />
);
