export { keepBound } from '../binding/keep-bound';
