import { gather } from '../gather';
import { liveBeauty } from './live-beauty';
import * as liveKit from './live-kit';
import { livePk } from './live-pk';
import { liveRankings } from './live-rankings';
import { tencentLive } from './tencent-live';
import { tencentVoice } from './tencent-voice';

/** What only the live rooms and their pages say. */
export const live = { tencentLive, tencentVoice, liveRankings, livePk, liveBeauty, liveKit: gather(liveKit) };
