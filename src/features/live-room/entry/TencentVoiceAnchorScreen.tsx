/*
 * Opens a live room as its host, in voice mode.
 */
import { BusinessRoute } from './BusinessRoute';

export const TencentVoiceAnchorScreen = () => <BusinessRoute kind="anchor" mediaMode="voice" />;
