export { useIsPillInView } from '../mini-window/pill-in-view';
export { PILL_HEIGHT } from '../mini-window/pill-place';
