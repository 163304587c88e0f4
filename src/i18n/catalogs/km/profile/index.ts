import { gather } from '../../gather';
import { account } from './account';
import { birthProfiles } from './birth-profiles';
import { me } from './me';
import { settings } from './settings';

export const profile = gather(account, birthProfiles, me, settings);
