export { type LiveCaptionItem, LiveCaptionOverlay } from '../captions/LiveCaptionOverlay';
