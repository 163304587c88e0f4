export { vipImages } from './images';
