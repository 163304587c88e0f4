import { type Operations, succeed } from './operation';

/**
 * The operations of live rooms that the door answers itself. All others go to the service under their names.
 * Every logout closes the devices first; none of them opens a device yet.
 */
export const createRoomOperations = (): Operations => ({
  closeLocalCamera: () => succeed(),
  closeLocalMicrophone: () => succeed(),
});
