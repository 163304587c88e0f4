export { TarotMagicSceneScreen as default } from '@/features/character-scenes/screens/TarotMagicSceneScreen';
