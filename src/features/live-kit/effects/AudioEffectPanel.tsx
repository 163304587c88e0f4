/*
 * Draws the sheet where a host switches ear monitoring on, sets its volume and picks a voice and a
 * reverb. Each choice goes two ways at once: into a local record of what was asked, so the screen
 * answers right away, and to the device through the audio effect state. The next report from the
 * device empties that record, and a refusal puts back the value that stood before. What the
 * controls show is therefore the device's state with the pending wishes laid over it.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type LiveTextKey, useTranslation } from '@/i18n';
import { Toggle } from '@/ui/form/Toggle';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BottomSheet, SheetScrollView } from '@/ui/overlays/BottomSheet';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { StaticImages } from '../images/static-images';
import { PanelTile, PanelTiles } from '../panels/PanelTile';
import { sayFailed } from '../toasts';
import {
  type AudioChangerType,
  type AudioEffectState,
  type AudioReverbType,
  useAudioEffectState,
} from './audio-effect-state';
import { LevelControl } from './LevelControl';

/**
 * One tile: the value sent to the device, the key of its translated label, and its picture.
 */
type Choice<Value> = [value: Value, label: LiveTextKey, image: ImageSourcePropType];

/**
 * A selection from the changers that the state knows, in the order of the tiles. The device may
 * report one that has no tile, such as COLD, and then no tile is marked as chosen.
 */
const VOICES: Choice<AudioChangerType>[] = [
  ['NONE', 'audioEffect.voiceOriginal', StaticImages['no-effect']],
  ['CHILD', 'audioEffect.voiceChild', StaticImages['voice-wild']],
  ['LITTLE_GIRL', 'audioEffect.voiceLoli', StaticImages['voice-loli']],
  ['MAN', 'audioEffect.voiceUncle', StaticImages['voice-uncle']],
  ['ETHEREAL', 'audioEffect.voiceEthereal', StaticImages['voice-ghost']],
];

/**
 * The order here is just that of the tiles. The native codes come from the list in the state,
 * where METALLIC stands after LOUD, so these rows can be moved freely.
 */
const REVERBS: Choice<AudioReverbType>[] = [
  ['NONE', 'audioEffect.reverbNone', StaticImages['no-effect']],
  ['KTV', 'audioEffect.reverbKTV', StaticImages['reverb-ktv']],
  ['METALLIC', 'audioEffect.reverbMetal', StaticImages['reverb-metal']],
  ['DEEP', 'audioEffect.reverbLowDeep', StaticImages['reverb-bass']],
  ['LOUD', 'audioEffect.reverbLoud', StaticImages['reverb-bright']],
];

interface AudioEffectPanelProps {
  visible: boolean;
  liveID: string | undefined;
  onClose: () => void;
}

/** How the host's voice sounds, and whether they hear it themselves. */
export function AudioEffectPanel({ visible, liveID, onClose }: AudioEffectPanelProps) {
  const { t } = useTranslation('liveKit');
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  // The controls read from shown, which includes wishes not yet confirmed, while effects carries
  // the operations that reach the device.
  const { shown, ask, effects } = useAskedEffects(liveID, visible);
  const { isEarMonitorOpened, earMonitorVolume, audioChangerType, audioReverbType } = shown;

  // The four handlers work alike. ask runs while the argument is being built, so the wish is on
  // the screen before the native call starts, and what it returns becomes the error handler. Each
  // passes ask a single field.
  const hearMyself = (enable: boolean) =>
    void effects.setVoiceEarMonitorEnable({ enable, onError: ask({ isEarMonitorOpened: enable }) });
  // Gets a finished level and not every point of a drag, since LevelControl reports the slider on
  // release. From 40, its buttons ask for 30 or 50.
  const setVolume = (volume: number) =>
    void effects.setVoiceEarMonitorVolume({ volume, onError: ask({ earMonitorVolume: volume }) });
  const changeVoice = (changerType: AudioChangerType) =>
    void effects.setAudioChangerType({ changerType, onError: ask({ audioChangerType: changerType }) });
  const changeReverb = (reverbType: AudioReverbType) =>
    void effects.setAudioReverbType({ reverbType, onError: ask({ audioReverbType: reverbType }) });

  // The scrolling part takes at most 70% of the window, 560 of 800 for instance, so the header
  // stays in reach on small screens. The bottom inset is added to the padding to keep the last
  // tiles clear of the system's bar.
  return (
    <BottomSheet onDark visible={visible} onClose={onClose}>
      <View style={styles.header}>
        <Text variant="heading" accessibilityRole="header" style={styles.title}>
          {t('audioEffect.title')}
        </Text>
        <Pressable
          accessibilityRole="button"
          analytics="live_kit.audio_effect.close"
          hitSlop={12}
          onPress={onClose}
          style={styles.done}
        >
          <Text variant="subhead" weight="medium" style={styles.doneLabel}>
            {t('common.complete')}
          </Text>
        </Pressable>
      </View>
      <SheetScrollView
        style={{ maxHeight: height * 0.7 }}
        contentContainerStyle={[styles.panel, { paddingBottom: bottom + 20 }]}
      >
        <View style={styles.row}>
          <View style={styles.rowLabel}>
            <Text variant="subhead" weight="medium" style={styles.sectionTitle}>
              {t('audioEffect.earReturn')}
            </Text>
            <Text variant="footnote" style={styles.note}>
              {t('audioEffect.earHint')}
            </Text>
          </View>
          <Toggle
            value={isEarMonitorOpened}
            onValueChange={hearMyself}
            accessibilityLabel={t('audioEffect.earReturn')}
            analytics="live_kit.audio_effect.ear_monitor"
          />
        </View>
        <Section title={t('settings.audio')}>
          <Text variant="footnote" style={styles.note}>
            {t('audioEffect.earReturnVolume')}
          </Text>
          <LevelControl
            label={t('audioEffect.earReturnVolume')}
            value={earMonitorVolume}
            highest={100}
            step={10}
            analytics="live_kit.audio_effect"
            onChange={setVolume}
          />
        </Section>
        <Section title={t('audioEffect.voiceChange')}>
          <Choices kind="voice" choices={VOICES} chosen={audioChangerType} onChoose={changeVoice} />
        </Section>
        <Section title={t('audioEffect.reverb')}>
          <Choices kind="reverb" choices={REVERBS} chosen={audioReverbType} onChoose={changeReverb} />
        </Section>
      </SheetScrollView>
    </BottomSheet>
  );
}

/** Shows what was asked for until the device has answered. */
function useAskedEffects(liveID: string | undefined, visible: boolean) {
  const effects = useAudioEffectState(liveID);
  const { isEarMonitorOpened, earMonitorVolume, audioChangerType, audioReverbType } = effects;
  // Holds just the fields asked for since the last report. An empty object means that the screen
  // shows what the device says.
  const [asked, setAsked] = useState<Partial<AudioEffectState>>({});

  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever the device reports, it is the truth
  useEffect(() => {
    // A report on one field drops the wishes for the others too. Opening or closing the sheet also
    // drops them, so an unanswered wish doesn't outlive the visit.
    setAsked({});
  }, [visible, isEarMonitorOpened, earMonitorVolume, audioChangerType, audioReverbType]);

  /** Gives back what takes a refused change off the screen. */
  function ask(change: Partial<AudioEffectState>) {
    // Merged into the latest record and not the one of this render, so that two wishes made in
    // quick succession are both kept.
    setAsked((before) => ({ ...before, ...change }));
    // Only the first entry is followed, so a change must hold exactly one field. An empty one
    // would throw here.
    const [[field, value]] = Object.entries(change) as [[keyof AudioEffectState, unknown]];
    return () => {
      // Undoes the wish only if it is still the one on the screen. Say the volume goes from 30 to
      // 40 and then to 50: when 40 is refused, the record holds 50 and is left alone, though the
      // toast is still shown. If 50 is refused, the field returns to the value of the render in
      // which 50 was asked for.
      setAsked((before) => (before[field] === value ? { ...before, [field]: effects[field] } : before));
      sayFailed();
    };
  }

  // The order matters: asked comes last, so that a wish covers the reported value.
  return { shown: { ...effects, ...asked }, ask, effects };
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text variant="subhead" weight="semiBold" accessibilityRole="header" style={styles.sectionTitle}>
      {title}
    </Text>
    {children}
  </View>
);

interface ChoicesProps<Value> {
  kind: 'voice' | 'reverb';
  choices: Choice<Value>[];
  chosen: Value;
  onChoose: (value: Value) => void;
}

/**
 * Turns a list of choices into tiles and marks the one equal to chosen. The analytics name is made
 * from the value, as in "live_kit.audio_effect.voice_little_girl", so renaming a value renames its
 * event too.
 */
function Choices<Value extends string>({ kind, choices, chosen, onChoose }: ChoicesProps<Value>) {
  const { t } = useTranslation('liveKit');
  return (
    <PanelTiles>
      {choices.map(([value, label, image]) => (
        <PanelTile
          key={value}
          label={t(label)}
          image={image}
          isChosen={value === chosen}
          analytics={`live_kit.audio_effect.${kind}_${value.toLowerCase()}`}
          onPress={() => onChoose(value)}
        />
      ))}
    </PanelTiles>
  );
}

/**
 * The closing button is positioned absolutely, so its width doesn't push the title out of the
 * centre.
 */
const styles = StyleSheet.create({
  header: { minHeight: 32, justifyContent: 'center', paddingHorizontal: 20, paddingBottom: 8 },
  title: { color: DARK_SHEET.text, textAlign: 'center' },
  done: { position: 'absolute', right: 20 },
  doneLabel: { color: DARK_SHEET.accent },
  panel: { gap: 20, paddingHorizontal: 20, paddingTop: 4 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  rowLabel: { flexShrink: 1, gap: 2 },
  section: { gap: 10 },
  sectionTitle: { color: DARK_SHEET.text },
  note: { color: DARK_SHEET.soft },
});
