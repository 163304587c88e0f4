export { Like } from '../likes/Like';
