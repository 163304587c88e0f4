import type { ChannelMember, SpokenLine } from '@orlavo/shared-types/relay';
import { openAudioContext } from './autoplay';

const VOICES = { low: { pitch: 0.8, hertz: 130 }, high: { pitch: 1.15, hertz: 230 } };
const SYLLABLE_SECONDS = 0.22;
const MELODY = [1, 1.12, 1.05, 0.94, 1.19, 1, 0.89];
const HUM_GAIN = 0.15;

export type CastLook = NonNullable<ChannelMember['cast']>;
export type CastVoice = ReturnType<typeof createCastVoice>;

/** "zh" of "zh-CN", or of "zh_CN" as some browsers write it. */
const withoutRegion = (tag: string) => tag.split(/[-_]/, 1)[0];

/** Only the device's own voices: the others send the text away. */
const voiceFor = (language: string) =>
  globalThis.speechSynthesis
    ?.getVoices()
    .find(({ lang, localService }) => localService && withoutRegion(lang) === withoutRegion(language));

// All share one, from the moment they enter: opening it takes a while, which nobody notices there.
let stage: (ReturnType<typeof openAudioContext> & { voices: number }) | undefined;

/** Speaks a seeded person's lines, or hums them where the browser has no voice for their language. */
export function createCastVoice({ voice: register }: CastLook) {
  const { pitch, hertz } = VOICES[register];
  // A browser begins to load its voices when it is first asked.
  voiceFor('en');
  stage ??= { ...openAudioContext(), voices: 0 };
  stage.voices += 1;
  const { context } = stage;
  let output: MediaStreamAudioDestinationNode | undefined;
  let endsAt = 0;
  let hush = () => {};

  function hum(seconds: number) {
    output ??= context.createMediaStreamDestination();
    const tone = new OscillatorNode(context, { type: 'triangle' });
    const loudness = new GainNode(context, { gain: 0 });
    for (let syllable = 0; syllable * SYLLABLE_SECONDS < seconds; syllable++) {
      const at = context.currentTime + syllable * SYLLABLE_SECONDS;
      tone.frequency.setTargetAtTime(hertz * (MELODY[syllable % MELODY.length] ?? 1), at, 0.03);
      loudness.gain.setTargetAtTime(HUM_GAIN, at, 0.02);
      loudness.gain.setTargetAtTime(0, at + 0.7 * SYLLABLE_SECONDS, 0.03);
    }
    tone.connect(loudness).connect(output);
    tone.start();
    tone.stop(context.currentTime + seconds + SYLLABLE_SECONDS);
    return () => loudness.disconnect();
  }

  function pronounce(text: string, voice: SpeechSynthesisVoice, volume: number) {
    let isOver = false;
    const utterance = Object.assign(new SpeechSynthesisUtterance(text), {
      voice,
      lang: voice.lang,
      pitch,
      volume,
    });
    utterance.onend = () => {
      isOver = true;
    };
    speechSynthesis.speak(utterance);
    return () => {
      if (!isOver) speechSynthesis.cancel();
      isOver = true;
    };
  }

  return {
    getTrack: () => output?.stream.getAudioTracks()[0] ?? null,
    isSpeaking: () => performance.now() < endsAt,
    hush: () => hush(),
    speak({ text, language, lengthMs }: SpokenLine, volume: number) {
      hush();
      endsAt = performance.now() + lengthMs;
      if (volume === 0) return;
      const voice = voiceFor(language);
      hush = voice ? pronounce(text, voice, volume) : hum(lengthMs / 1000);
    },
    close() {
      hush();
      if (!stage || --stage.voices > 0) return;
      stage.close();
      stage = undefined;
    },
  };
}
