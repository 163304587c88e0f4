export { AnimatedLiveBars } from '../stage/AnimatedLiveBars';
export { PulseRing } from '../stage/PulseRing';
