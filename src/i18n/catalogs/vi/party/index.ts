import { gather } from '../../gather';
import { consultation } from './consultation';

export const party = gather(consultation);
