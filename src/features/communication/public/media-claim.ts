export {
  type BusinessLiveMediaOwner,
  claimBusinessLiveMedia,
  getBusinessLiveMediaRole,
  isBusinessLiveMediaOwned,
  isLiveInAnotherWindow,
  onBusinessLiveMediaReleased,
} from '../login/media-claim';
