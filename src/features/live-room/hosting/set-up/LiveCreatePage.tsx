/*
 * Shows the form for a new live room over a camera preview or a voice background, depending on the
 * media mode. The draft belongs to the caller: each edit goes up as a partial change and comes
 * back through the props. The page itself keeps only the function that releases the preview and
 * how far leaving has got. Both leaving and changing the mode make use of that function, so that
 * the camera can be given back first.
 */
import type { LiveRoomMediaMode } from '@orlavo/shared-types/live-streaming';
import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { BeforeLiveContent } from '@/features/live-kit/before-live/BeforeLiveContent';
import { StreamStage } from '@/features/live-kit/stream-view/StreamStage';
import { isRoomAccessValid, type RoomAccess } from '@/features/rooms/public/access';
import { type TextKey, useTranslation } from '@/i18n';
import { OverlayBackButtonAnchor } from '@/ui/buttons/OverlayBackButtonAnchor';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { VoiceBackground } from '../../voice-only/VoiceBackground';
import type { LiveStartInput } from '../live-page-business';
import { LiveCreationCategorySelector } from './LiveCreationCategorySelector';
import { LiveCreationModeTabs } from './LiveCreationModeTabs';
import { LiveRoomAccessFields } from './LiveRoomAccessFields';

export interface LiveDraft extends Pick<LiveStartInput, 'title' | 'coverUrl' | 'category'> {
  access: RoomAccess;
}

interface LiveCreatePageProps {
  accountId: string;
  /**
   * Each field that is edited here must be written back by `onChangeDraft`, or the form goes on
   * showing the old value.
   */
  draft: LiveDraft;
  /** Those that there is a room for. */
  modes: readonly LiveRoomMediaMode[];
  mediaMode: LiveRoomMediaMode;
  modeError: TextKey | null;
  disabled: boolean;
  onChangeDraft: (change: Partial<LiveDraft>) => void;
  /** Gets what gives the camera back, where there is a preview. */
  onChangeMode: (mode: LiveRoomMediaMode, release?: () => Promise<void>) => void;
  onSelectCover: () => Promise<string | null>;
  onStart: (input: LiveStartInput, access: RoomAccess) => void;
  onBack: () => Promise<void>;
}

/** Where a host sets up a live room, over the camera's picture. */
export function LiveCreatePage(props: LiveCreatePageProps) {
  const { accountId, draft, modes, mediaMode, onChangeDraft, onBack } = props;
  const { t } = useTranslation();
  const { title, coverUrl, category, access } = draft;
  // Null until the preview reports that it can be released.
  const [release, setRelease] = useState<(() => Promise<void>) | null>(null);
  const [departure, setDeparture] = useState<'under way' | 'failed' | null>(null);
  // Also true after a failed departure, so the form stays locked then, but the back button can
  // still try again because `leave` refuses only one that is under way.
  const isDisabled = props.disabled || departure !== null;
  const hasPreview = mediaMode === 'video';
  // For the account 'u1' this is 'live_u1'. The stage and the form must get the same id.
  const liveID = `live_${accountId}`;

  async function leave() {
    if (props.disabled || departure === 'under way') return;
    setDeparture('under way');
    try {
      // The preview is released before the caller navigates. If the release fails, `onBack` is not
      // called and the page stays with an error.
      if (hasPreview) await release?.();
      await onBack();
      // Unlocks the form in case the page is still mounted after `onBack`.
      setDeparture(null);
    } catch {
      setDeparture('failed');
    }
  }

  // A failed departure hides the mode's own error, as there is room for one message.
  const error = departure === 'failed' ? 'tencentLive:business.exitFailed' : props.modeError;
  // The key on the form remounts it when the mode changes, so nothing inside it carries over from
  // video to voice. `setRelease(() => ready)` wraps the function because React would otherwise
  // call it as a state updater. Starting needs a valid access choice as well as an unlocked page.
  return (
    <View style={styles.page} testID="live-create-page">
      <StatusBar barStyle="light-content" />
      {hasPreview ? (
        <StreamStage liveID={liveID} currentLoginUserId={accountId} style={StyleSheet.absoluteFill} />
      ) : (
        <VoiceBackground />
      )}
      <BeforeLiveContent
        key={mediaMode}
        liveID={liveID}
        coverURL={coverUrl ?? ''}
        liveTitle={title}
        lockPublicMode
        useDefaultTitle={false}
        disabled={isDisabled || !isRoomAccessValid(access)}
        previewEnabled={hasPreview && !props.disabled}
        showMediaControls={hasPreview}
        onEditCover={(url) => onChangeDraft({ coverUrl: url })}
        onEditTitle={(edited) => onChangeDraft({ title: edited })}
        onSelectCover={props.onSelectCover}
        onPreviewReleaseReady={(ready) => setRelease(() => ready)}
        onStartLive={() =>
          props.onStart({ title, coverUrl, category, mediaMode, visibility: access.accessType }, access)
        }
        renderModeSelector={(isBusy) => (
          <View style={styles.modes}>
            <LiveCreationModeTabs
              modes={modes}
              value={mediaMode}
              disabled={isDisabled || isBusy}
              error={error && t(error)}
              onChange={(mode) => props.onChangeMode(mode, hasPreview ? (release ?? undefined) : undefined)}
            />
          </View>
        )}
        renderTitleDetails={(isBusy) => (
          <LiveCreationCategorySelector
            value={category}
            disabled={isBusy}
            onChange={(chosen) => onChangeDraft({ category: chosen })}
          />
        )}
        renderAdditionalFields={
          <LiveRoomAccessFields
            value={access}
            disabled={isDisabled}
            onChange={(chosen) => onChangeDraft({ access: chosen })}
          />
        }
      />
      <OverlayBackButtonAnchor
        accessibilityLabel={t('tencentLive:back')}
        buttonStyle={styles.back}
        iconColor={PALETTE.white}
        onBackPress={() => void leave()}
        testID="live-create-back"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, backgroundColor: '#000512' },
  back: { borderColor: 'transparent', backgroundColor: ROOM_COLORS.videoGlass },
  modes: { minHeight: 40, justifyContent: 'center', paddingHorizontal: 56 },
});
