export { ZozezurMagicSceneScreen as default } from '@/features/character-scenes/screens/ZozezurMagicSceneScreen';
