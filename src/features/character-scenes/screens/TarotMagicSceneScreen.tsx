/*
 * Shows the tarot scene on its own screen, with English labels and a button that is one third
 * opaque.
 */
import { TarotMagicScene } from '../tarot/TarotMagicScene';
import { ENGLISH_LABELS } from './labels';
import { SceneScreen } from './SceneScreen';

export const TarotMagicSceneScreen = () => (
  <SceneScreen
    scene={TarotMagicScene}
    color="#160D22"
    buttonColor="#FFFFFF55"
    iconColor="#FFF4E9"
    labels={ENGLISH_LABELS}
    analytics="tarot.magic_scene.toggle_motion"
  />
);
