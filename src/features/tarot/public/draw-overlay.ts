export { TarotReadingDrawOverlay } from '../reading/TarotReadingDrawOverlay';
export { useTarotReadingMutation } from '../reading/tarot-reading.service';
