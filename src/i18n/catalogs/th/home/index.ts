/*
 * Builds the Thai home catalog by passing labels and payment to `gather`.
 */
import { gather } from '../../gather';
import { labels } from './labels';
import { payment } from './payment';

export const home = gather(labels, payment);
