export { serveRoomSockets as default } from './realtime';
