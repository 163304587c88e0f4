import { createStore } from 'zustand/vanilla';
import type { Clock } from '@/core/time/clock';
import type { CameraBeauty } from '@/platform/camera-beauty';
import type { StoredRecord } from '@/store/stored/stored-record';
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

/** One session of the device's beauty. */
interface Run {
  id: string;
  /** In the order in which they were asked for. */
  calls: Promise<unknown>;
  stopListening: () => void;
}

type BeautyPhase =
  | { name: 'idle' }
  | { name: 'preparing'; run: Run }
  /** While the host compares, the camera's own picture shows. */
  | { name: 'ready'; run: Run; isComparing: boolean }
  /** It stays off until nobody wants it any more. */
  | { name: 'failed' };

interface BeautyPorts {
  clock: Clock;
  camera: CameraBeauty;
  record: Pick<StoredRecord<BeautySettings>, 'get' | 'set'>;
}

let runs = 0;

/** The host's beauty: on the camera while somebody holds it, and kept on the device. */
export function createBeautySession({ clock, camera, record }: BeautyPorts) {
  const store = createStore<{ phase: BeautyPhase; settings: BeautySettings }>(() => ({
    phase: { name: 'idle' },
    settings: record.get(),
  }));
  const { getState, setState } = store;
  let holders = 0;
  /** No session begins before those that came earlier have ended. */
  let endings: Promise<unknown> = Promise.resolve();
  /** While changes wait, to be applied together and to be saved together. */
  let cancelApply: (() => void) | null = null;
  let cancelSave: (() => void) | null = null;
  let cancelEnd = () => {};

  const go = (phase: BeautyPhase) => setState({ phase });

  function isOn(run: Run) {
    const { phase } = getState();
    return 'run' in phase && phase.run === run;
  }

  /** Whatever is still under way for that run has nothing to say any more. */
  function stop(next: 'idle' | 'failed') {
    const { phase } = getState();
    go({ name: next });
    if (!('run' in phase)) return;
    const { id, stopListening } = phase.run;
    stopListening();
    endings = endings.then(() => camera.dispose(id)).catch(() => {});
  }

  function fail(run: Run) {
    if (isOn(run)) stop('failed');
  }

  async function start() {
    const run: Run = {
      id: `beauty-${clock.now()}-${++runs}`,
      calls: Promise.resolve(),
      stopListening: () => subscription?.remove(),
    };
    const subscription = camera.addListener?.('onError', ({ sessionId }) => {
      if (sessionId === run.id) fail(run);
    });
    go({ name: 'preparing', run });
    await endings;
    if (!isOn(run)) return;
    try {
      await camera.initialize(run.id);
      let applied: BeautySettings | undefined;
      while (isOn(run) && applied !== getState().settings) {
        applied = getState().settings;
        await camera.setEffects(run.id, listBeautyEffects(applied));
      }
      if (isOn(run)) go({ name: 'ready', run, isComparing: false });
    } catch {
      fail(run);
    }
  }

  function tell(run: Run, call: () => Promise<void>) {
    run.calls = run.calls.then(() => (isOn(run) ? call() : undefined)).catch(() => fail(run));
  }

  function flush() {
    cancelApply?.();
    cancelApply = null;
    const { phase, settings } = getState();
    if (phase.name !== 'ready') return;
    const { run } = phase;
    tell(run, () => camera.setEffects(run.id, listBeautyEffects(settings)));
  }

  function save() {
    if (!cancelSave) return;
    cancelSave();
    cancelSave = null;
    try {
      record.set(getState().settings);
    } catch {
      // They last until the app is closed.
    }
  }

  function change(settings: BeautySettings) {
    if (settings === getState().settings) return;
    setState({ settings });
    cancelSave?.();
    cancelSave = clock.at(clock.now() + SAVE_AFTER_MS, save);
    cancelApply ??= clock.at(clock.now() + APPLY_AFTER_MS, flush);
  }

  function setComparison(isComparing: boolean) {
    const { phase } = getState();
    if (phase.name !== 'ready' || phase.isComparing === isComparing) return;
    const { run } = phase;
    go({ ...phase, isComparing });
    tell(run, () => camera.setComparison(run.id, isComparing));
  }

  function dispose() {
    cancelEnd();
    cancelApply?.();
    cancelApply = null;
    save();
    stop('idle');
  }

  return {
    store,

    /** Gives back what lets go of it. */
    hold() {
      cancelEnd();
      holders++;
      if (getState().phase.name === 'idle') void start();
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

    select: (item: BeautyItem) => change(selectBeautyItem(getState().settings, item)),
    setValue(id: string, value: number) {
      const item = beautyItems.get(id);
      if (item) change(setBeautyValue(getState().settings, item, value));
    },
    reset: () => change(defaultBeautySettings()),
    /** Doesn't wait for more changes. */
    flush,
    setComparison,
    dispose,
  };
}

export type BeautySession = ReturnType<typeof createBeautySession>;
