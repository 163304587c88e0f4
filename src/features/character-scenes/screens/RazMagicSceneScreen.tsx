/*
 * Shows the scholar's scene on its own screen, over the same green that the scene itself has.
 */
import { RazMagicScene } from '../raz/RazMagicScene';
import { CHINESE_LABELS } from './labels';
import { SceneScreen } from './SceneScreen';

export const RazMagicSceneScreen = () => (
  <SceneScreen
    scene={RazMagicScene}
    color="#073F38"
    buttonColor="#073F38AA"
    iconColor="#F4E1A1"
    labels={CHINESE_LABELS}
    analytics="mascot.raz_scene.toggle_motion"
  />
);
