/**
 * Gives TypeScript the types of the CommonJS module release-settings.cjs.
 */
export function isReleaseProfile(profile?: string): boolean;
export function requireReleaseSettings(env: Record<string, string | undefined>): void;
