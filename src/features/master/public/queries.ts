export { buildLiveRoomHostProfileQueryKey } from '../server/keys';
export {
  useCurrentMaster,
  useMasterCenterStats,
  useMasterIncome,
  useUpdateMasterServiceSettings,
} from '../server/use-current-master';
export {
  useLiveRoomHostProfile,
  useMasterDetail,
  useMasterOrderReviewStats,
} from '../server/use-master-detail';
export { useAvailableMasters, useNewcomerFeaturedMasters } from '../server/use-master-lists';
