export { OrlavoLightSceneScreen } from '../screens/OrlavoLightSceneScreen';
export { RazMagicSceneScreen } from '../screens/RazMagicSceneScreen';
export { TarotMagicSceneScreen } from '../screens/TarotMagicSceneScreen';
export { ZizuduvaMagicSceneScreen } from '../screens/ZizuduvaMagicSceneScreen';
export { ZozezurMagicSceneScreen } from '../screens/ZozezurMagicSceneScreen';
