export { RazMagicSceneScreen as default } from '@/features/character-scenes/screens/RazMagicSceneScreen';
