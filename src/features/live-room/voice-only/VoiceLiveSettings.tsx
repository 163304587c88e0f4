import { useState } from 'react';
import { AudioEffectPanel } from '@/features/live-kit/effects/AudioEffectPanel';
import { useTranslation } from '@/i18n';
import { type RoomTool, RoomTools } from '../screen/RoomTools';

interface VoiceLiveSettingsProps {
  visible: boolean;
  liveID: string;
  isHost: boolean;
  /** The room is: neither minimised nor being left. */
  isInView: boolean;
  /** Only who is heard has a voice to change. */
  isSeated: boolean;
  games?: readonly RoomTool[];
  /** While there is an invitation to give. */
  onShare: (() => void) | undefined;
  onClose: () => void;
}

/** What is seldom needed in a voice room. */
export function VoiceLiveSettings({ isSeated, isInView, visible, ...room }: VoiceLiveSettingsProps) {
  const { t } = useTranslation('liveKit');
  const [isTuning, setTuning] = useState(false);
  const audio = {
    key: 'audio',
    label: t('anchor.audioEffect'),
    icon: 'sound-effect',
    onPress: () => setTuning(true),
  } as const;
  return (
    <>
      <RoomTools
        {...room}
        visible={visible && isInView}
        surface="voice_live.settings"
        tools={isSeated ? [audio] : []}
      />
      <AudioEffectPanel
        visible={isTuning && isSeated && isInView}
        liveID={room.liveID}
        onClose={() => setTuning(false)}
      />
    </>
  );
}
