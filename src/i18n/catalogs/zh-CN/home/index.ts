import { gather } from '../../gather';
import { labels } from './labels';
import { payment } from './payment';
import { vip } from './vip';

export const home = gather(labels, vip, payment);
