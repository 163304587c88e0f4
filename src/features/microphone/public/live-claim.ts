export {
  type BusinessLiveMediaOwner,
  claimBusinessLiveMedia,
  getBusinessLiveMediaRole,
  isBusinessLiveMediaOwned,
  isLiveInAnotherWindow,
  onBusinessLiveMediaReleased,
} from '../live-claim';
