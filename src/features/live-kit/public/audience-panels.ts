export { AudienceActionPanel, type AudienceActionPanelProps } from '../audience/AudienceActionPanel';
