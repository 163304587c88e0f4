/*
 * Shows this scene on its own screen; the button repeats the screen's dark green at two thirds of
 * its opacity.
 */
import { ZizuduvaMagicScene } from '../zizuduva/ZizuduvaMagicScene';
import { CHINESE_LABELS } from './labels';
import { SceneScreen } from './SceneScreen';

export const ZizuduvaMagicSceneScreen = () => (
  <SceneScreen
    scene={ZizuduvaMagicScene}
    color="#172D27"
    buttonColor="#172D27AA"
    iconColor="#F6E6BF"
    labels={CHINESE_LABELS}
    analytics="mascot.zizuduva_scene.toggle_motion"
  />
);
