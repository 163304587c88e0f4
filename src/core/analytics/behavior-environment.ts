/*
 * Maps a build profile's name to the environment that behaviour events carry; a missing or unknown
 * name counts as development.
 */
import type { BehaviorEnvironment } from '@orlavo/shared-types/behavior';

const PRODUCTION_PROFILES = ['production', 'production-gp', 'production-hw'];
/**
 * The name must end or go on with a hyphen: "uat-2" matches, "uat2" does not.
 */
const PREVIEW_PROFILE = /^(uat|test|staging|preview)(-|$)/;

export function resolveBehaviorEnvironment(buildProfile?: string | null): BehaviorEnvironment {
  const name = buildProfile?.trim().toLowerCase() ?? '';
  if (PRODUCTION_PROFILES.includes(name)) return 'production';
  return PREVIEW_PROFILE.test(name) ? 'preview' : 'development';
}
