export { trackNewcomerConsultation } from '../telemetry/analytics';
