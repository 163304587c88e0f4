/*
 * Runs the shared recharge mishaps with Alipay as the provider.
 */
import { mishapsAt } from './mishaps';

mishapsAt('alipay');
