export { TarotMagicSceneScreen } from '@/features/character-scenes/public/screens';
export { TarotMagicScene } from '@/features/character-scenes/public/tarot-scene';
