export { AudienceActionPanel, type AudienceActionPanelProps } from '../audience/AudienceActionPanel';
export { LiveAudienceList } from '../audience/LiveAudienceList';
