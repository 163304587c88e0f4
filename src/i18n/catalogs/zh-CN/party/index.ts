/*
 * Gathers the consultation, feed, gift and room texts into the party catalog.
 */
import { gather } from '../../gather';
import { consultation } from './consultation';
import { feed } from './feed';
import { gifts } from './gifts';
import { room } from './room';

export const party = gather(consultation, feed, gifts, room);
