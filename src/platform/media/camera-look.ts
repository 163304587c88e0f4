import { createListeners } from '@/core/listeners';

/** How a host's picture is painted in a browser. */
export interface CameraLook {
  /** Of a canvas. */
  filter: string;
  /** An emoji that hangs around the face, or nothing. */
  sticker: string;
}

const changes = createListeners<[CameraLook | null]>();
let look: CameraLook | null = null;

/** Null leaves the camera's picture as it is. */
export function setCameraLook(next: CameraLook | null) {
  look = next;
  changes.tell(next);
}

export function watchCameraLook(listener: (look: CameraLook | null) => void) {
  listener(look);
  return changes.add(listener);
}
