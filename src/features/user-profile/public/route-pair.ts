export {
  buildBaziScreenRouteParams,
  parseBaziRoutePairProfiles,
  type RouteProfile,
  serializeBaziRoutePairProfiles,
} from '../pair-picker/route-pair';
