/*
 * Gathers the label, VIP, payment and welcome texts into the home catalog.
 */
import { gather } from '../../gather';
import { labels } from './labels';
import { payment } from './payment';
import { vip } from './vip';
import { welcome } from './welcome';

export const home = gather(labels, vip, payment, welcome);
