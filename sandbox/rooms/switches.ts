import type { Sandbox } from '../domain';
import { type Room, rooms } from './rooms';

export default function roomSwitches({ store }: Sandbox) {
  return {
    /** Closes a room, heats it up, or begins another session in it. */
    changeRoom(roomId: string, change: Partial<Room>) {
      const room = store.get(rooms).find((each) => each.roomId === roomId);
      if (!room) throw new Error(`There is no room ${roomId}`);
      Object.assign(room, change);
    },
  };
}

declare module '../domain' {
  interface Switches extends ReturnType<typeof roomSwitches> {}
}
