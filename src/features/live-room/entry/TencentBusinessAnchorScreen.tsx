/*
 * Opens a live room as its host, without fixing the media mode.
 */
import { BusinessRoute } from './BusinessRoute';

export const TencentBusinessAnchorScreen = () => <BusinessRoute kind="anchor" />;
