export { OrlavoLightScene } from './light/OrlavoLightScene';
export { OrlavoLightSceneScreen } from './screens/OrlavoLightSceneScreen';
