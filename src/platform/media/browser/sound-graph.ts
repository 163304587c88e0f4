/*
 * Mixes the microphone and music into one track that stays the same while its inputs come and go.
 * Music is also played here, whereas the voice goes only to the sent track and to the analyser
 * that measures it. The caller sets both gains and must call the end that `playMusic` gives back
 * before it starts another piece, or both will sound.
 */
import { resolveMediaUrl } from '@/core/addresses/media-url';
import type { MusicOptions } from '../types';
import { keepPlaying, openAudioContext } from './autoplay';

// Two thirds of a second, so that nothing falls between two reports.
const LEVEL_SAMPLES = 32_768;
const QUIETEST_VOICE = 0.03;

export type SoundGraph = ReturnType<typeof createSoundGraph>;

/** microphone → gain → sent track ← gain ← music */
export function createSoundGraph() {
  const { context, close } = openAudioContext();
  const sent = context.createMediaStreamDestination();
  const voice = context.createGain();
  const music = context.createGain();
  const analyser = new AnalyserNode(context, { fftSize: LEVEL_SAMPLES });
  const samples = new Float32Array(LEVEL_SAMPLES);
  voice.connect(sent);
  // Measured behind the gain and apart from the music, so the level follows what is sent of the
  // voice.
  voice.connect(analyser);
  music.connect(sent);
  music.connect(context.destination);
  let microphone: MediaStreamAudioSourceNode | null = null;

  return {
    track: sent.stream.getAudioTracks()[0] as MediaStreamTrack,
    close,

    setGains(gains: { voice: number; music: number }) {
      voice.gain.value = gains.voice;
      music.gain.value = gains.music;
    },

    setMicrophone(track: MediaStreamTrack | null) {
      // Without this the old source would stay mixed in with the new one.
      microphone?.disconnect();
      microphone = track && context.createMediaStreamSource(new MediaStream([track]));
      microphone?.connect(voice);
    },

    readLevel() {
      if (!microphone || voice.gain.value === 0) return 0;
      analyser.getFloatTimeDomainData(samples);
      // Takes the highest swing in either direction: a peak of 0.5 gives 128, one of 0.02 counts
      // as silence and gives 0, and anything above 1 stops at 255.
      const peak = samples.reduce((highest, sample) => Math.max(highest, Math.abs(sample)), 0);
      return peak < QUIETEST_VOICE ? 0 : Math.min(255, Math.round(peak * 255));
    },

    /** Gives back its own end. */
    playMusic(url: string, { loop = false, onEnd }: MusicOptions) {
      // `crossOrigin` is assigned before `src`, so that it holds for the load; media from another
      // origin without it would come out of the graph silent.
      const element = Object.assign(new Audio(), {
        crossOrigin: 'anonymous',
        loop,
        src: resolveMediaUrl(url),
      });
      const source = context.createMediaElementSource(element);
      source.connect(music);
      // A looping element never fires `ended`, so looped music can only report a failure.
      element.onended = () => onEnd?.('completed');
      element.onerror = () => onEnd?.('failed');
      const stopTrying = keepPlaying(element);
      return () => {
        stopTrying();
        element.onended = null;
        element.onerror = null;
        element.pause();
        source.disconnect();
      };
    },
  };
}
