import { gather } from '../../gather';
import { labels } from './labels';
import { payment } from './payment';
import { welcome } from './welcome';

export const home = gather(labels, payment, welcome);
