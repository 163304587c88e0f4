/*
 * Combines the account and birth profile texts into one Indonesian profile catalog when the module
 * loads.
 */
import { gather } from '../../gather';
import { account } from './account';
import { birthProfiles } from './birth-profiles';

export const profile = gather(account, birthProfiles);
