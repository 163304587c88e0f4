import { setCameraLook } from '../media/camera-look';
import { describeLook } from './describe-look';
import type { BeautyEffect, CameraBeauty } from './types';

export type * from './types';

let session: string | null = null;
let effects: BeautyEffect[] = [];

const show = (isComparing = false) =>
  setCameraLook(session ? describeLook(isComparing ? [] : effects) : null);

/** Colours, softness and stickers only: a browser finds no face to reshape. */
export const cameraBeauty: CameraBeauty | null = {
  async initialize(sessionId) {
    session = sessionId;
    effects = [];
  },
  async setEffects(sessionId, next) {
    if (sessionId !== session) return;
    effects = next;
    show();
  },
  async setComparison(sessionId, isComparing) {
    if (sessionId === session) show(isComparing);
  },
  async dispose(sessionId) {
    if (sessionId !== session) return;
    session = null;
    show();
  },
};
