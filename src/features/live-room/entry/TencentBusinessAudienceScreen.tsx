/*
 * Opens a room for a viewer, which the route has to name.
 */
import { BusinessRoute } from './BusinessRoute';

export const TencentBusinessAudienceScreen = () => <BusinessRoute kind="audience" />;
