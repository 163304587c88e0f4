export { NEWCOMER_CONSULTATION_ANALYTICS_ACTIONS, trackNewcomerConsultation } from '../telemetry/analytics';
