export const NATIVE_DRIVER = false;
export { useAnimatedValue } from './use-animated-value';
