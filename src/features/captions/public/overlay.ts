export { type LiveCaptionItem, LiveCaptionOverlay } from '../LiveCaptionOverlay';
