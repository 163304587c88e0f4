/*
 * Lays out the first page of the settings sheet as a scrolling column: the video controls if there
 * are any, then the chat, the way to the music page and the volume. It keeps no state of its own.
 * Each switch shows a prop, and a press asks the parent for the change.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { SheetScrollView } from '@/ui/overlays/BottomSheet';
import { cameraReverse } from '@/ui/pictures/glyphs/camera-reverse';
import { mic } from '@/ui/pictures/glyphs/mic';
import { micOff } from '@/ui/pictures/glyphs/mic-off';
import { videocam } from '@/ui/pictures/glyphs/videocam';
import { partyRoomIcons } from '@/ui/pictures/images/party-room-icons';
import { vectorIcon } from '@/ui/pictures/images/vector-icon';
import { Text } from '@/ui/text/Text';
import { MoreSettingsRow, RowBadge } from './MoreSettingsRow';
import { MusicVolume } from './MusicVolume';

export interface SettingsPageProps {
  /**
   * On means hidden: the switch of the hide-chat row is on when this is true.
   */
  chatHidden: boolean;
  /**
   * While true, the hide-chat row is dimmed and takes no press, so no further change can be asked
   * for.
   */
  isChatVisibilityPending?: boolean;
  /**
   * Gets the wanted value, not the present one: with chatHidden false, a press calls it with true.
   */
  onChatHiddenChange: (hidden: boolean) => void;
  onClearChat: () => void;
  /**
   * The sheet gives the same value and handler to the slider on the music page, so both show one
   * volume.
   */
  backgroundMusicVolume: number;
  onBackgroundMusicVolumeChange: (volume: number) => void;
  onOpenMusic: () => void;
  /** In a video room. */
  videoControls?: {
    cameraEnabled: boolean;
    /**
     * Told in the opposite sense to cameraEnabled. The row turns it round, so both switches are on
     * while the device is in use: muted false gives a switch that is on and the plain microphone
     * icon.
     */
    microphoneMuted: boolean;
    /**
     * Unlike onChatHiddenChange, the two toggles get no value, so the parent has to work out the
     * new state from its own.
     */
    onToggleCamera: () => void;
    onToggleMicrophone: () => void;
    /**
     * An action without a state to show, so its row has a chevron and no switch.
     */
    onSwitchCamera: () => void;
  };
}

/**
 * The glyphs are made into components once, outside the render. A component created while
 * rendering is a new type each time, and React would mount the icon anew.
 */
const CAMERA = vectorIcon(videocam);
const SWITCH_CAMERA = vectorIcon(cameraReverse);
const MICROPHONE = vectorIcon(mic);
const MICROPHONE_OFF = vectorIcon(micOff);
const { settingsTrash, settingsHideChat, settingsMusic, settingsEqualizer } = partyRoomIcons;

/**
 * videoControls is also what tells the kinds of room apart here: without it the three video rows
 * are left out and the list starts with clearing the chat.
 */
export function SettingsPage({
  chatHidden,
  isChatVisibilityPending = false,
  onChatHiddenChange,
  onClearChat,
  backgroundMusicVolume,
  onBackgroundMusicVolumeChange,
  onOpenMusic,
  videoControls: video,
}: SettingsPageProps) {
  const { t } = useTranslation('party');
  return (
    <SheetScrollView contentContainerStyle={styles.page}>
      <Text accessibilityRole="header" variant="title3" weight="semiBold" style={styles.title}>
        {t('voiceRoom.settings.moreTitle')}
      </Text>
      {video && (
        <>
          <MoreSettingsRow
            label={t('videoRoom.controls.camera')}
            icon={CAMERA}
            isOn={video.cameraEnabled}
            onPress={video.onToggleCamera}
            testID="party-room-settings-video-camera-toggle"
          />
          <MoreSettingsRow
            label={t('videoRoom.controls.microphone')}
            icon={video.microphoneMuted ? MICROPHONE_OFF : MICROPHONE}
            isOn={!video.microphoneMuted}
            onPress={video.onToggleMicrophone}
            testID="party-room-settings-video-microphone-toggle"
          />
          <MoreSettingsRow
            label={t('videoRoom.controls.switchCamera')}
            icon={SWITCH_CAMERA}
            leadsOn
            onPress={video.onSwitchCamera}
            testID="party-room-settings-video-switch-camera"
          />
        </>
      )}
      <MoreSettingsRow
        label={t('voiceRoom.settings.clearChat.label')}
        description={t('voiceRoom.settings.clearChat.description')}
        icon={settingsTrash}
        onPress={onClearChat}
        testID="party-room-settings-clear-chat-button"
      />
      <MoreSettingsRow
        label={t('voiceRoom.settings.hideChat.label')}
        description={t('voiceRoom.settings.hideChat.description')}
        icon={settingsHideChat}
        isOn={chatHidden}
        disabled={isChatVisibilityPending}
        onPress={() => onChatHiddenChange(!chatHidden)}
        testID="party-room-settings-hide-chat-toggle"
      />
      <MoreSettingsRow
        label={t('voiceRoom.settings.music.label')}
        description={t('voiceRoom.settings.music.description')}
        icon={settingsMusic}
        leadsOn
        onPress={onOpenMusic}
        testID="party-room-settings-music-button"
      />
      <View style={styles.volume}>
        <RowBadge icon={settingsEqualizer} />
        <View style={styles.slider}>
          <Text variant="callout" weight="medium" style={styles.label}>
            {t('voiceRoom.settings.musicVolume')}
          </Text>
          <MusicVolume value={backgroundMusicVolume} onValueChange={onBackgroundMusicVolumeChange} />
        </View>
      </View>
    </SheetScrollView>
  );
}

/**
 * The volume line can't be pressed as a whole, so it is built here and not from MoreSettingsRow.
 * It repeats that row's gap of 12 after the badge, which keeps its label in line with the others.
 */
const styles = StyleSheet.create({
  page: { gap: 4 },
  title: { marginBottom: 8, color: DARK_SHEET.text, textAlign: 'center' },
  volume: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  slider: { flex: 1 },
  label: { color: DARK_SHEET.text },
});
