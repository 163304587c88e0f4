import { setTimeout as sleep } from 'node:timers/promises';
import type { Page } from 'playwright-core';
import { hasNetworkCard } from './network';
import { PATIENCE_MS } from './patience';

const LOOK_EVERY_MS = 100;
const AUDIBLE = 0.02;
/** Longer than the pause between two beeps of the browser's made-up microphone. */
const SILENCE_MS = 2000;
const NEW_FRAMES = 3;

/** Somebody with an id, or one's own camera. */
type Who = { id: string } | 'self';

/** Made-up devices, and sockets that the sandbox can point at 127.0.0.1. Open real media with these flags only. */
export function mediaFlags(): string[] {
  return [
    // Few pictures a second: without a graphics card each costs much, in every window that shows it.
    '--use-fake-device-for-media-stream=device-count=3,fps=5',
    // A browser without windows can't ask, and refuses. With this it grants everything: see `keepToPermissions`.
    '--use-fake-ui-for-media-stream',
    ...(hasNetworkCard()
      ? [
          '--webrtc-ip-handling-policy=default_public_and_private_interfaces',
          // The same for a browser without windows.
          '--force-webrtc-ip-handling-policy=default_public_and_private_interfaces',
          '--disable-features=WebRtcHideLocalIpsWithMdns',
        ]
      : ['--allow-loopback-in-peer-connection']),
  ];
}

/** In the page: without a voice the cast hums, which a flow can hear. */
export function takeVoicesAway() {
  if (globalThis.speechSynthesis) speechSynthesis.getVoices = () => [];
}

/** In the page: microphone and camera open only to whom the browser's permissions let. */
export function keepToPermissions() {
  const devices = navigator.mediaDevices;
  if (!devices) return;
  const open = devices.getUserMedia.bind(devices);
  devices.getUserMedia = async (wishes = {}) => {
    for (const [wish, name] of Object.entries({ audio: 'microphone', video: 'camera' })) {
      if (!wishes[wish as 'audio' | 'video']) continue;
      const { state } = await navigator.permissions.query({ name: name as PermissionName });
      if (state !== 'granted') throw new DOMException('Permission denied', 'NotAllowedError');
    }
    return open(wishes);
  };
}

/** In the page: the peak of what this person's element has played in the last two thirds of a second. */
function readLoudness(id: string): number {
  const element = document.querySelector<HTMLAudioElement>(`audio[data-person="${id}"]`);
  const stream = element?.srcObject as (MediaStream & { ear?: AnalyserNode }) | null;
  if (!element || !stream || element.paused || element.muted) return 0;
  const page = window as { flowAudio?: AudioContext };
  page.flowAudio ??= new AudioContext();
  if (!stream.ear) {
    stream.ear = new AnalyserNode(page.flowAudio, { fftSize: 32_768 });
    page.flowAudio.createMediaStreamSource(stream).connect(stream.ear);
  }
  const samples = new Float32Array(stream.ear.fftSize);
  stream.ear.getFloatTimeDomainData(samples);
  return element.volume * samples.reduce((peak, sample) => Math.max(peak, Math.abs(sample)), 0);
}

/** In the page: from now on its camera sees this picture alone, on a white wall. */
async function showPicture(address: string) {
  const picture = new Image();
  picture.src = address;
  await picture.decode();
  const page = window as { flowWall?: CanvasRenderingContext2D; flowPicture?: HTMLImageElement };
  page.flowPicture = picture;
  if (page.flowWall) return;
  const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 480 });
  const wall = canvas.getContext('2d') as CanvasRenderingContext2D;
  page.flowWall = wall;
  // A canvas only sends what is painted.
  setInterval(() => {
    wall.fillStyle = 'white';
    wall.fillRect(0, 0, canvas.width, canvas.height);
    const { flowPicture } = page;
    if (flowPicture) wall.drawImage(flowPicture, 180, 100, 280, 280);
  }, 100);
  const open = navigator.mediaDevices.getUserMedia.bind(navigator.mediaDevices);
  navigator.mediaDevices.getUserMedia = async (wishes) =>
    wishes?.video ? canvas.captureStream(10) : open(wishes);
}

/** In the page: how many frames this person's visible videos have had, or null without one. */
function countFrames(id: string): number | null {
  const videos = [...document.querySelectorAll<HTMLVideoElement>(`video[data-person="${id}"]`)].filter(
    (video) =>
      video.checkVisibility({ visibilityProperty: true, opacityProperty: true }) && video.clientHeight > 0,
  );
  if (videos.length === 0) return null;
  return videos.reduce((sum, video) => sum + video.getVideoPlaybackQuality().totalVideoFrames, 0);
}

async function waitUntil(holds: () => Promise<boolean>, otherwise: string) {
  const giveUpAt = performance.now() + PATIENCE_MS;
  while (!(await holds())) {
    if (performance.now() > giveUpAt) throw new Error(otherwise);
    await sleep(LOOK_EVERY_MS);
  }
}

/** They ask what reaches the ear and the eye: a connection, or packets, prove nothing. */
export function mediaVerbs(page: Page) {
  const idOf = (who: Who) => (who === 'self' ? who : who.id);
  const isHeard = async (who: Who) => (await page.evaluate(readLoudness, idOf(who))) > AUDIBLE;
  const framesOf = (who: Who) => page.evaluate(countFrames, idOf(who));
  return {
    /** Holds a picture up to the camera: a square one, by its address. Before the app opens the camera, until a reload. */
    showToCamera: (address: string) => page.evaluate(showPicture, address),
    hear: (who: Who) => waitUntil(() => isHeard(who), `${idOf(who)} is not heard`),
    /** Waits for a silence that lasts. */
    hearNo(who: Who) {
      let silentSince = performance.now();
      return waitUntil(
        async () => {
          if (await isHeard(who)) silentSince = performance.now();
          return performance.now() - silentSince > SILENCE_MS;
        },
        `${idOf(who)} is still heard`,
      );
    },
    /** Waits until a video of theirs is on the screen, and moves. */
    watch(who: Who) {
      let fewest = Number.POSITIVE_INFINITY;
      return waitUntil(
        async () => {
          const frames = await framesOf(who);
          fewest = Math.min(fewest, frames ?? fewest);
          return frames !== null && frames >= fewest + NEW_FRAMES;
        },
        `${idOf(who)} is not seen`,
      );
    },
    watchNo: (who: Who) =>
      waitUntil(async () => (await framesOf(who)) === null, `${idOf(who)} is still seen`),
  };
}
