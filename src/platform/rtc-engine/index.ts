import { mediaEngine } from '../media';
import { relay } from '../relay';
import { createEngine } from './create-engine';
import { createPictures } from './pictures';
import type { RtcEngine } from './types';

/** False where a room has to say that it stays silent. */
export { hasSoundAndPicture } from '../media';
export * from './types';

const pictures = createPictures();

/**
 * The sound and picture of party rooms, over the relay.
 * Phones have no SDK for it: there a room knows who is in it and who speaks, and neither sends nor plays anything.
 */
export const createRtcEngine = (): RtcEngine => createEngine({ relay, media: mediaEngine, pictures });

/** What a `VideoView` shows of somebody in the room, or with 0 of one's own camera. */
export const roomPicture = pictures.of;
