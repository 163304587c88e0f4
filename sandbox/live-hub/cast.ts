/*
 * Opens the hub room for a live room whose host is played. The room is made from the live record,
 * then the host enters it through an acted connection, goes on air and reports their devices.
 */
import { LIVE_DEVICES } from '@orlavo/shared-types/relay';
import { actAs } from '../cast/actor';
import { goOnAir } from '../cast/speech';
import { type LiveRoom, liveIdOf } from '../live/room';
import { VOICE, VOICE_AND_PICTURE } from '../relay/channels';
import type { Store } from '../store';
import { enterRoom, infoOf, openHubRoom } from './membership';
import { type HubRoom, isVoiceLive } from './room';

const VOICE_SEATS = 10;

/** A seeded host has been on air all the time. Their room is made when the first real viewer comes. */
export function openCastRoom(store: Store, record: LiveRoom): HubRoom {
  const liveID = liveIdOf(record);
  const info = infoOf(store, record, liveID);
  // The hub room is made later than the broadcast began, so the recorded start replaces the
  // creation time.
  if (record.startedAt) info.createTime = Date.parse(record.startedAt);
  const room = openHubRoom(store, record, info, record.mediaMode === 'voice' ? VOICE_SEATS : undefined);
  const host = actAs(store, record.host);
  enterRoom(store, room, record.host, host.connection.windowId);
  goOnAir(host, liveID, isVoiceLive(room) ? VOICE : VOICE_AND_PICTURE);
  // The camera follows the kind of room: off in a voice room, on otherwise.
  host.call(LIVE_DEVICES, { microphone: true, camera: !isVoiceLive(room) });
  return room;
}
