import { doors } from '@/platform/store-purchase/testing/doors';
import type * as Api from '@/services/api';

/** The API's client, with each request as a step that a test can break. */
export const breakable = (api: typeof Api) => ({
  ...api,
  apiGet: (...given: Parameters<typeof api.apiGet>) => doors.around(given[0], () => api.apiGet(...given)),
  apiPost: (...given: Parameters<typeof api.apiPost>) => doors.around(given[0], () => api.apiPost(...given)),
});
