export { AudienceActionPanel } from '../audience/AudienceActionPanel';
export { LiveAudienceList } from '../audience/LiveAudienceList';
