export { OrlavoLightSceneScreen as default } from '@/features/character-scenes/screens/OrlavoLightSceneScreen';
