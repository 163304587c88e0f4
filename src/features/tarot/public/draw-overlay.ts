export { TarotReadingDrawOverlay } from '../draw/TarotReadingDrawOverlay';
