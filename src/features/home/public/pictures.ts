export { newHomeAssets } from '../pictures';
