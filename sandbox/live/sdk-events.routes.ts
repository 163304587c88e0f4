import type { Sandbox } from '../domain';
import { battleEnded, battleStarted } from '../live-hub/linked-hosts/battles';
import { giftSent } from '../live-hub/room';
import { addSupport } from './boards/support';
import { battleBegan, battleIsOver } from './pk';

/** The server hears from the SDK what happens in its rooms, whatever the hosts' apps say of it. */
export default function followSdkRooms({ store }: Sandbox) {
  giftSent.on(store, ({ room, sender, coins }) => addSupport(store, room.record, sender, { coins }));

  battleStarted.on(store, ({ battleID, inviter, rooms }) => {
    const liveIDs = [inviter, ...rooms].map(({ info }) => info.liveID);
    battleBegan(store, battleID, liveIDs);
  });
  battleEnded.on(store, ({ battleID }) => battleIsOver(store, battleID));
}
