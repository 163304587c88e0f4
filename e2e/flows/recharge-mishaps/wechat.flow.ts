import { mishapsAt } from './mishaps';

mishapsAt('wechat');
