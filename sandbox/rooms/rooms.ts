/*
 * Describes a live room and stocks the shelf with one open example.
 */
import { shelf } from '../store';

export interface Room {
  roomId: string;
  title: string;
  /** The name of its picture among the home's covers. */
  cover: string;
  hostId: string;
  hotScore: number;
  listeners: number;
  sessionId: string;
  /**
   * When false, the routes answer with status ended and joinable false.
   */
  isOpen: boolean;
}

export const rooms = shelf((): Room[] => [
  {
    roomId: 'moonlight-tarot',
    title: 'Moonlight tarot',
    cover: 'moonlight',
    hostId: 'mali',
    hotScore: 1280,
    listeners: 86,
    sessionId: 'moonlight-tarot-1',
    isOpen: true,
  },
]);
