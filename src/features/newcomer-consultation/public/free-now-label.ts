export { FreeNowLabel } from '../start/FreeNowLabel';
