/**
 * Describes the app and its device, with null where a value isn't known.
 */
export interface AppInfo {
  platform: 'android' | 'ios';
  applicationId: string | null;
  version: string | null;
  buildNumber: string | null;
  deviceMaker: string | null;
  osVersion: string;
}

export interface DeviceLocale {
  languageTag: string;
  regionCode: string | null;
}
