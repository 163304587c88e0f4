export { type StaticImageName, StaticImages } from '../images/static-images';
