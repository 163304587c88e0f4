export { commonIcons } from './common-icons';
export { commonImages } from './common-images';
