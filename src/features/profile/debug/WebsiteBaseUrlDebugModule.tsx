/*
 * Sets up the shared address form for the report website. Unlike the API form, saving here changes
 * only the address override and doesn't touch the session. The override functions are wrapped as
 * async because the form awaits promises; an exception thrown in them then arrives as a rejection.
 */
import {
  clearRuntimeReportWebBaseUrlOverride,
  getReportWebBaseUrl,
  setRuntimeReportWebBaseUrlOverride,
} from '@/core/addresses/report-web-address';
import { buildSettings } from '@/core/build-settings';
import { ServerAddressModule } from './ServerAddressModule';

/**
 * The labels feed the test IDs too: "UAT" ends up in "website-base-url-preset-uat".
 */
const PRESETS = [
  { label: 'UAT', address: buildSettings.uatReportWebBaseUrl },
  { label: 'Production', address: buildSettings.productionReportWebBaseUrl },
];

export const WebsiteBaseUrlDebugModule = () => (
  <ServerAddressModule
    name="report Website base URL"
    texts={{
      section: 'Report Website base URL',
      input: 'Custom report Website base URL',
      hint: 'This local override applies only when opening a new report H5 preview or detail page.',
      status: 'Website status',
      invalid: 'Please enter a valid report Website http(s) URL.',
      save: 'Save Website URL',
      reset: 'Reset Website URL',
    }}
    placeholder="http://127.0.0.1:4001"
    presets={PRESETS}
    getAddress={getReportWebBaseUrl}
    saveAddress={async (address) => setRuntimeReportWebBaseUrlOverride(address)}
    resetAddress={async () => {
      // Clear first: the address read next is the one the form shows as now in force.
      clearRuntimeReportWebBaseUrlOverride();
      return getReportWebBaseUrl();
    }}
    analyticsPrefix="website_"
    testIDs={{
      input: 'website-base-url-input',
      save: 'website-base-url-save',
      reset: 'website-base-url-reset',
      preset: 'website-base-url-preset',
    }}
  />
);
