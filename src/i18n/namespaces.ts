/*
 * Names the groups into which the app's texts are divided, and types the table that holds them:
 * locale first, then namespace, then texts nested to any depth.
 */
import type { AppLocale } from './locales';

export const NAMESPACES = [
  'common',
  'navigation',
  'home',
  'astrology',
  'bazi',
  'party',
  'chat',
  'realtimeCall',
  'profile',
  'moments',
  'follow',
  'master',
  'masterChat',
  'auth',
  'reports',
  'onboarding',
  'newcomerConsultation',
  'tencentLive',
  'tencentVoice',
  'liveRankings',
  'livePk',
  'liveBeauty',
  'liveKit',
] as const;
export type Namespace = (typeof NAMESPACES)[number];

export const DEFAULT_NAMESPACE: Namespace = 'common';

export type CatalogValue = string | Catalog | readonly CatalogValue[];
export interface Catalog {
  [key: string]: CatalogValue;
}

/**
 * Partial, because a locale can stand in the table with some of its namespaces before the others
 * are added.
 */
export type CatalogsByNamespace = Partial<Record<Namespace, Catalog>>;
export type Resources = Partial<Record<AppLocale, CatalogsByNamespace>>;
