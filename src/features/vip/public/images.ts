export { vipImages } from '../images';
