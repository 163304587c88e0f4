export { DEFAULT_COVER_URL } from '../before-live/covers';
