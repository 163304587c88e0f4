/*
 * Builds the version text shown in the settings from the app's own info, with app.json as a
 * fallback.
 */
import { appInfo } from '@/platform/app-info';
import { expo as appConfig } from '../../../../app.json';

/**
 * Blank text becomes null, so that `??` can move on to the next source.
 */
const normalizeVersion = (version: string | null): string | null => version?.trim() || null;

export function getSettingsVersionValue({ version, buildNumber } = appInfo): string {
  // ' 1.4.0 ' with build '52' gives "v1.4.0 (52)"; without a build it is "v1.4.0".
  const name = normalizeVersion(version) ?? normalizeVersion(appConfig.version) ?? 'unknown';
  const build = normalizeVersion(buildNumber);
  return build ? `v${name} (${build})` : `v${name}`;
}
