/*
 * Exposes the profile catalog as whatever `gather` returns at load.
 */
import { gather } from '../../gather';

export const profile = gather();
