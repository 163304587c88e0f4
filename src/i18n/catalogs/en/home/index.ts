import { gather } from '../../gather';
import { labels } from './labels';
import { vip } from './vip';

export const home = gather(labels, vip);
