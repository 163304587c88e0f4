import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { getLocales } from 'expo-localization';
import { I18nManager, Platform } from 'react-native';
import type { AppInfo, DeviceLocale } from './types';

export const appInfo: AppInfo = {
  platform: Platform.OS === 'ios' ? 'ios' : 'android',
  applicationId: Application.applicationId,
  version: Application.nativeApplicationVersion,
  buildNumber: Application.nativeBuildVersion,
  deviceMaker: Device.manufacturer,
  osVersion: String(Platform.Version),
};

// The device's locales in the user's order; a tag looks like "zh-Hant-HK".
export function getDeviceLocales(): DeviceLocale[] {
  return getLocales().map((locale) => ({ languageTag: locale.languageTag, regionCode: locale.regionCode }));
}

// The language in which the system runs this app, which a user can set apart from the device's. Before Android 15 the
// system calls Indonesian by its old name, "in".
export const getRunningAppLocale = (): string | null =>
  I18nManager.getConstants()
    .localeIdentifier?.trim()
    .replace(/^in(?=$|[-_])/, 'id') || null;
