/*
 * Opens a room that the route names for a viewer, in voice mode.
 */
import { BusinessRoute } from './BusinessRoute';

export const TencentVoiceAudienceScreen = () => <BusinessRoute kind="audience" mediaMode="voice" />;
