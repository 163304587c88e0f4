// `npm run art:music` writes all music of the app and of its sandbox.
import { writeHoldMusic } from './hold-music';
import { writeRoomMusic } from './room-music';

writeHoldMusic();
writeRoomMusic();
