export { FreeNowLabel } from '../parts/FreeNowLabel';
