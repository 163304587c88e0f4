import { gather } from '../../gather';
import { labels } from './labels';

export const home = gather(labels);
