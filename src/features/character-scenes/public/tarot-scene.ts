export { TarotMagicScene } from '../tarot/TarotMagicScene';
