export { AnimatedLiveBars } from '../cards/AnimatedLiveBars';
