/*
 * Joins this window's microphone, music and camera into at most one outgoing audio track and one
 * video track. The microphone's callback feeds the sound graph and the camera's feeds the preview;
 * both then tell the change listeners, who read `getTracks` again. The gains live outside the
 * graph, which exists only from its first use until `close`.
 */
import { createListeners } from '@/core/listeners';
import type { DeviceKind, LocalMedia } from '../types';
import { createVideoFeed } from '../video-source';
import { createCamera } from './camera';
import { createDeviceSlot, openDevice } from './open-device';
import { createSoundGraph, type SoundGraph } from './sound-graph';

export function createLocalMedia(): LocalMedia {
  const changes = createListeners<[]>();
  const losses = createListeners<[DeviceKind]>();
  const preview = createVideoFeed();
  const gains = { voice: 1, music: 1 };
  let graph: SoundGraph | undefined;
  let endMusic: (() => void) | undefined;

  /** Made at its first use: a listener needs none. */
  function soundGraph() {
    graph ??= createSoundGraph();
    // Set at every use, because a volume chosen before the graph existed was only stored: 0.5 set
    // first reaches the first piece of music here.
    graph.setGains(gains);
    return graph;
  }

  const microphone = createDeviceSlot(
    () => {
      soundGraph().setMicrophone(microphone.get());
      changes.tell();
    },
    () => losses.tell('microphone'),
  );
  const camera = createCamera(
    () => {
      preview.show(camera.getTrack());
      changes.tell();
    },
    () => losses.tell('camera'),
  );

  function stopMusic() {
    if (!endMusic) return;
    endMusic();
    endMusic = undefined;
    changes.tell();
  }

  function setGain(name: keyof typeof gains, gain: number) {
    gains[name] = gain;
    graph?.setGains(gains);
  }

  return {
    async openMicrophone() {
      if (!microphone.get())
        await microphone.open(() => openDevice('microphone', { echoCancellation: true }));
    },
    closeMicrophone: microphone.close,
    setMicrophoneGain: (gain) => setGain('voice', gain),
    readLevel: () => graph?.readLevel() ?? 0,

    playMusic(url, { loop, onEnd } = {}) {
      // Ends the previous piece without `stopMusic`, so a replacement tells one change, not two.
      endMusic?.();
      endMusic = soundGraph().playMusic(url, {
        loop,
        onEnd(how) {
          // Comes before the caller's `onEnd`, which may start the next piece; the other way
          // round, that piece would be stopped at once.
          stopMusic();
          onEnd?.(how);
        },
      });
      changes.tell();
    },
    stopMusic,
    setMusicVolume: (volume) => setGain('music', volume),

    openCamera: camera.open,
    closeCamera: camera.close,
    setVideoSize: camera.setSize,
    setBeauty: camera.setBeauty,
    setLook: camera.setLook,
    video: preview.source,

    getTracks: () => ({
      audio: graph && (microphone.get() || endMusic) ? graph.track : null,
      video: camera.getTrack(),
    }),
    onTracksChange: changes.add,
    onDeviceLost: losses.add,
    close() {
      // Goes before the graph is dropped: closing an open microphone runs its callback, which
      // would otherwise make a new graph that nobody closes.
      microphone.close();
      camera.close();
      stopMusic();
      graph?.close();
      graph = undefined;
    },
  };
}
