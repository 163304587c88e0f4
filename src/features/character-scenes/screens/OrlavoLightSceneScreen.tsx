/*
 * Shows the light scene on its own screen, with dark status bar signs and a half-transparent white
 * button.
 */
import { OrlavoLightScene } from '../light/OrlavoLightScene';
import { CHINESE_LABELS } from './labels';
import { SceneScreen } from './SceneScreen';

export const OrlavoLightSceneScreen = () => (
  <SceneScreen
    scene={OrlavoLightScene}
    color="#D9D1FC"
    isLight
    buttonColor="#FFFFFF88"
    iconColor="#51426C"
    labels={CHINESE_LABELS}
    analytics="mascot.light_scene.toggle_motion"
  />
);
