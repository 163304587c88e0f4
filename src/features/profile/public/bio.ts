export { resolveDisplayBioText } from '../utils/bio-text';
