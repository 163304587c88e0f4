export { isBusinessLiveMediaOwned } from '../session/media-claim';
