export { surfaces } from '../surfaces';
