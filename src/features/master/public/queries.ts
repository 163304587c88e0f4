export { buildLiveRoomHostProfileQueryKey } from '../queries/keys';
export {
  useCurrentMaster,
  useMasterCenterStats,
  useMasterIncome,
  useUpdateMasterServiceSettings,
} from '../queries/use-current-master';
export {
  useLiveRoomHostProfile,
  useMasterDetail,
  useMasterOrderReviewStats,
} from '../queries/use-master-detail';
export { useAvailableMasters, useNewcomerFeaturedMasters } from '../queries/use-master-lists';
