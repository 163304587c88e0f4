import type { ProfileSnapshot } from '@/features/charts/public/temporary-profile';
import { parseBaziRoutePairProfiles } from '@/features/user-profile/public/route-pair';

export const parseSelectedProfiles: (value: string | string[] | undefined) => ProfileSnapshot[] =
  parseBaziRoutePairProfiles;

const identityOf = ({ id, birthTime, name, localizedName, birthPlace }: ProfileSnapshot) => [
  id,
  birthTime,
  name,
  localizedName,
  birthPlace?.localizedAddress,
];

export const arePairProfilesEqual = (
  first: readonly ProfileSnapshot[],
  second: readonly ProfileSnapshot[],
): boolean => JSON.stringify(first.map(identityOf)) === JSON.stringify(second.map(identityOf));
