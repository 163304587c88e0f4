import type { Clock } from '@/core/clock';
import { createListeners } from '@/core/listeners';
import type { CameraBeauty } from '@/platform/camera-beauty';
import type { StoredRecord } from '@/store/stored-record';
import { type BeautyItem, beautyItems } from './catalog';
import {
  type BeautySettings,
  defaultBeautySettings,
  listBeautyEffects,
  selectBeautyItem,
  setBeautyValue,
} from './settings';

const APPLY_AFTER_MS = 16;
const SAVE_AFTER_MS = 300;
/** From the page before a live to the live itself, the camera keeps its beauty. */
const END_AFTER_MS = 300;

export interface BeautySnapshot {
  /** After a failure it stays off until nobody wants it any more. */
  status: 'idle' | 'preparing' | 'ready' | 'failed';
  settings: BeautySettings;
  /** The camera's own picture shows. */
  comparing: boolean;
}

interface BeautyPorts {
  clock: Clock;
  camera: CameraBeauty;
  record: Pick<StoredRecord<BeautySettings>, 'get' | 'set'>;
}

/** One session of the device's beauty. */
interface Run {
  id: string;
  /** In the order in which they were asked for. */
  calls: Promise<unknown>;
  stopListening: () => void;
}

let runs = 0;

/** The host's beauty: on the camera while somebody holds it, and kept on the device. */
export function createBeautySession({ clock, camera, record }: BeautyPorts) {
  let snapshot: BeautySnapshot = { status: 'idle', settings: record.get(), comparing: false };
  const changes = createListeners<[]>();
  let holders = 0;
  let run: Run | null = null;
  /** No session begins before those that came earlier have ended. */
  let endings: Promise<unknown> = Promise.resolve();
  let isUnsaved = false;
  /** While changes wait to be applied together. */
  let cancelApply: (() => void) | null = null;
  let cancelSave = () => {};
  let cancelEnd = () => {};

  function set(change: Partial<BeautySnapshot>) {
    snapshot = { ...snapshot, ...change };
    changes.tell();
  }

  /** Whatever is still under way for that run has nothing to say any more. */
  function stop(status: 'idle' | 'failed') {
    const ended = run;
    run = null;
    set({ status, comparing: false });
    if (!ended) return;
    ended.stopListening();
    endings = endings.then(() => camera.dispose(ended.id)).catch(() => {});
  }

  const fail = (failed: Run) => run === failed && stop('failed');

  async function start() {
    const own: Run = {
      id: `beauty-${clock.now()}-${++runs}`,
      calls: Promise.resolve(),
      stopListening: () => {},
    };
    run = own;
    const subscription = camera.addListener?.(
      'onError',
      ({ sessionId }) => sessionId === own.id && fail(own),
    );
    own.stopListening = () => subscription?.remove();
    set({ status: 'preparing' });
    await endings;
    if (run !== own) return;
    try {
      await camera.initialize(own.id);
      let applied: BeautySettings | undefined;
      while (run === own && applied !== snapshot.settings) {
        applied = snapshot.settings;
        await camera.setEffects(own.id, listBeautyEffects(applied));
      }
      if (run === own) set({ status: 'ready' });
    } catch {
      fail(own);
    }
  }

  function tell(call: (sessionId: string) => Promise<void>) {
    const own = run;
    if (!own || snapshot.status !== 'ready') return;
    own.calls = own.calls.then(() => (run === own ? call(own.id) : undefined)).catch(() => fail(own));
  }

  function flush() {
    cancelApply?.();
    cancelApply = null;
    const { settings } = snapshot;
    tell((id) => camera.setEffects(id, listBeautyEffects(settings)));
  }

  function save() {
    cancelSave();
    if (!isUnsaved) return;
    isUnsaved = false;
    try {
      record.set(snapshot.settings);
    } catch {
      // They last until the app is closed.
    }
  }

  function change(settings: BeautySettings) {
    if (settings === snapshot.settings) return;
    set({ settings });
    isUnsaved = true;
    cancelSave();
    cancelSave = clock.at(clock.now() + SAVE_AFTER_MS, save);
    cancelApply ??= clock.at(clock.now() + APPLY_AFTER_MS, flush);
  }

  function setComparison(comparing: boolean) {
    if (comparing === snapshot.comparing || snapshot.status !== 'ready') return;
    set({ comparing });
    tell((id) => camera.setComparison(id, comparing));
  }

  function dispose() {
    cancelEnd();
    cancelApply?.();
    cancelApply = null;
    save();
    stop('idle');
  }

  return {
    getSnapshot: () => snapshot,
    subscribe: changes.add,

    /** Gives back what lets go of it. */
    hold() {
      cancelEnd();
      holders++;
      if (snapshot.status === 'idle') void start();
      let isHeld = true;
      return () => {
        if (!isHeld) return;
        isHeld = false;
        holders--;
        if (holders > 0) return;
        setComparison(false);
        cancelEnd = clock.at(clock.now() + END_AFTER_MS, dispose);
      };
    },

    select: (item: BeautyItem) => change(selectBeautyItem(snapshot.settings, item)),
    setValue(id: string, value: number) {
      const item = beautyItems.get(id);
      if (item) change(setBeautyValue(snapshot.settings, item, value));
    },
    reset: () => change(defaultBeautySettings()),
    /** Doesn't wait for more changes. */
    flush,
    setComparison,
    dispose,
  };
}

export type BeautySession = ReturnType<typeof createBeautySession>;
