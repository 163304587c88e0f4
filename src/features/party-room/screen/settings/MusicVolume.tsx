/*
 * Gives the shared slider the label and report interval of the music volume, for both settings
 * pages.
 */
import { useTranslation } from '@/i18n';
import { Slider } from '@/ui/form/Slider';

const REPORT_EVERY_MS = 300;

interface MusicVolumeProps {
  value: number;
  onValueChange: (volume: number) => void;
}

/**
 * The props are spread first, so the fixed values after them win.
 */
export function MusicVolume(props: MusicVolumeProps) {
  const { t } = useTranslation('party');
  return (
    <Slider
      {...props}
      accessibilityLabel={t('voiceRoom.settings.musicVolume')}
      reportEveryMs={REPORT_EVERY_MS}
      testID="party-room-settings-music-volume"
    />
  );
}
