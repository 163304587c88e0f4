export { TarotReadingDrawOverlay } from '../reading/TarotReadingDrawOverlay';
