import { buildSettings } from '../build-settings';
import { createOverridableAddress } from './overridable-address';

export { withoutTrailingSlashes as normalizeReportWebBaseUrl } from './overridable-address';

// The web site that report pages are opened from.
export const {
  get: getReportWebBaseUrl,
  getOverride: getRuntimeReportWebBaseUrlOverride,
  setOverride: setRuntimeReportWebBaseUrlOverride,
  clearOverride: clearRuntimeReportWebBaseUrlOverride,
} = createOverridableAddress({
  key: 'reports.runtime-web-base-url',
  builtIn: buildSettings.reportWebBaseUrl,
});
