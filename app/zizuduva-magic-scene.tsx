export { ZizuduvaMagicSceneScreen as default } from '@/features/character-scenes/screens/ZizuduvaMagicSceneScreen';
