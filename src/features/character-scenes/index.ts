export { OrlavoLightScene } from './light/OrlavoLightScene';
export { OrlavoLightSceneScreen } from './screens/OrlavoLightSceneScreen';
export { ZizuduvaMagicSceneScreen } from './screens/ZizuduvaMagicSceneScreen';
export { ZizuduvaMagicScene } from './zizuduva/ZizuduvaMagicScene';
