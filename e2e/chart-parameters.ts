import { PROFILES } from '../sandbox/profiles/seed';

const [lin, daniel] = PROFILES;

/** The address of the tables of Lin's chart, or of hers with Daniel's. */
export function parametersPath(mode: string, more: object = {}) {
  const request = {
    mode,
    title: 'Tables',
    profile: { ...lin, name: '100% Lin 李' },
    selectedProfiles: [lin, daniel],
    targetDate: '2025-03-07T09:05:00.000Z',
    ...more,
  };
  // Once by the app, and once more by the router.
  return `/zodiac/parameters?request=${encodeURIComponent(encodeURIComponent(JSON.stringify(request)))}`;
}
