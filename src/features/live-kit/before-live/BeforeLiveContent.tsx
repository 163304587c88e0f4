/*
 * Lays out the page that a host fills in before going live: cover, title, visibility, the owner's
 * extra fields, and the camera and sound controls. Title and cover keep their state in hooks,
 * while a single preview object holds the devices. An effect opens it, the start waits for it, and
 * its release function goes out to the owner. Callbacks are read from the latest props, so a slow
 * start or a late cleanup still reaches the current handler.
 */
import { type ReactElement, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type LiveTextKey, useTranslation } from '@/i18n';
import { Picture } from '@/platform/picture';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { ROOM_COLORS, roomTextStyles } from '@/ui/look/room-look';
import { Pressable } from '@/ui/press/Pressable';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import { Text } from '@/ui/text/Text';
import { useDeviceState } from '../devices/use-device-state';
import { AudioEffectPanel } from '../effects/AudioEffectPanel';
import { BeautyPanel } from '../effects/BeautyPanel';
import { type StaticImageName, StaticImages } from '../images/static-images';
import { useLoginState } from '../session/use-login-state';
import { say } from '../toasts';
import { useIsShown } from '../use-is-shown';
import { CoverField } from './CoverField';
import { createPreview } from './create-preview';
import { LiveTitleField } from './LiveTitleField';
import { useLiveCover } from './use-live-cover';
import { useLiveTitle } from './use-live-title';
import { VisibilityRow } from './VisibilityRow';

/**
 * Gives a promise, so the owner can wait for it before going on.
 */
type ReleasePreview = () => Promise<void>;

interface BeforeLiveContentProps {
  coverURL?: string;
  /** What `onChooseMode` was told. */
  liveMode?: string;
  liveTitle?: string;
  liveID?: string;
  onEditCover?: (url: string) => void;
  onEditTitle?: (title: string) => void;
  /** Public or private, as a text of the live rooms' language. Told again when that changes. */
  onChooseMode?: (text: string) => void;
  /**
   * Awaited within the single flight, so a returned promise counts as part of the start.
   */
  onStartLive?: () => unknown;
  /** The live is public: no choice of it, and none of our own covers. */
  lockPublicMode?: boolean;
  disabled?: boolean;
  /** Opens the camera and the microphone. */
  previewEnabled?: boolean;
  renderAdditionalFields?: ReactElement;
  renderTitleDetails?: (busy: boolean) => ReactElement;
  /** Chooses a cover in place of the preset ones. */
  onSelectCover?: () => Promise<string | null | undefined>;
  renderModeSelector?: (busy: boolean, releasePreview: ReleasePreview) => ReactElement;
  /** Gets what closes the preview's devices, and null when this element goes away. */
  onPreviewReleaseReady?: (releasePreview: ReleasePreview | null) => void;
  /** Names an untitled live after its host. */
  useDefaultTitle?: boolean;
  /**
   * Left out, it follows `lockPublicMode`: the row shows unless the live is locked to public.
   */
  showVisibilityMode?: boolean;
  showMediaControls?: boolean;
}

/** What a host settles before a live, over the camera's picture. */
export function BeforeLiveContent(props: BeforeLiveContentProps) {
  // `lockPublicMode` has to come before `showVisibilityMode`, whose default reads it. Defaults
  // replace only undefined, so an explicit true shows the row even on a locked live.
  const {
    liveID,
    lockPublicMode = false,
    disabled = false,
    previewEnabled = true,
    useDefaultTitle = true,
    showVisibilityMode = !lockPublicMode,
    showMediaControls = true,
  } = props;
  const { t } = useTranslation('liveKit');
  const insets = useSafeAreaInsets();
  // Written on each render and read in effects and async code. Those can then leave the callbacks
  // out of their dependencies and still call the newest ones.
  const latest = useRef(props);
  latest.current = props;

  const isShown = useIsShown();
  const preview = usePreview(liveID, previewEnabled);
  // `preview` stays the same object while this element is mounted, so a new handler alone does not
  // run this again. The cleanup reads `latest` when it runs, and so tells null to the handler of
  // the last render.
  useEffect(() => {
    latest.current.onPreviewReleaseReady?.(preview.release);
    return () => latest.current.onPreviewReleaseReady?.(null);
  }, [preview]);

  // The spread comes first, so that the default settled above replaces an undefined one in the
  // props.
  const { title, edit } = useLiveTitle({ ...props, useDefaultTitle });
  // Presets are ruled out by a locked live, and also by an owner who brings `onSelectCover`.
  const cover = useLiveCover({ ...props, hasPresets: !lockPublicMode && !props.onSelectCover, isShown });
  // Goes to the owner's slots and the start button. The title field gets only `disabled`, so the
  // host can go on typing while a cover is being selected.
  const isBusy = disabled || cover.isSelecting;

  const start = useAsyncSingleFlight(async () => {
    await preview.opened();
    // Asked after the wait, not before: the host may have left the page while the devices were
    // opening, and the live must not start then.
    if (isShown()) await latest.current.onStartLive?.();
  });

  // The scroll view holds whatever can grow, while the media controls and the start button stay
  // below it. With the default title switched off, a title made only of spaces keeps the start
  // button disabled.
  return (
    <View
      style={[
        styles.page,
        { paddingTop: insets.top + 8, paddingBottom: insets.bottom + 16 },
        { paddingLeft: insets.left + 16, paddingRight: insets.right + 16 },
      ]}
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={styles.fields}
      >
        {props.renderModeSelector?.(isBusy, preview.release)}
        <View style={styles.card}>
          <CoverField cover={cover} disabled={disabled} />
          <View style={styles.details}>
            <LiveTitleField title={title} disabled={disabled} onEdit={edit} />
            {props.renderTitleDetails?.(isBusy)}
            {showVisibilityMode && (
              <VisibilityRow
                liveMode={props.liveMode ?? ''}
                disabled={disabled}
                onChooseMode={(text) => latest.current.onChooseMode?.(text)}
              />
            )}
          </View>
        </View>
        {props.renderAdditionalFields}
      </ScrollView>
      {showMediaControls && <MediaControls liveID={liveID} isOpen={previewEnabled} disabled={disabled} />}
      <GradientActionButton
        analytics="live_kit.before_live.start"
        label={t('beforeLive.startLive')}
        disabled={isBusy || (!useDefaultTitle && title.trim() === '')}
        loading={start.isRunning}
        onPress={() => void start.run()}
      />
    </View>
  );
}

/** Opens the devices for this room and user, and leaves them open. */
function usePreview(liveID: string | undefined, isEnabled: boolean) {
  const userID = useLoginState().loginUserInfo?.userID;
  // Until the device state names a camera, the preview asks for the front one.
  const { isFrontCamera = true } = useDeviceState();
  // The initialiser runs only for the first render, so one preview serves this element through
  // changes of room and user. That stable identity is also what keeps the owner from being told of
  // a new release function on each render.
  const [preview] = useState(() => createPreview(() => say('beforeLive.deviceUnavailable')));
  // As an effect event, this reads the camera's side at the moment of the call without making it a
  // dependency. Flipping the camera therefore does not run the effect below and open the devices
  // again.
  const open = useEffectEvent(() => preview.open(isFrontCamera));

  // biome-ignore lint/correctness/useExhaustiveDependencies: another room or user has a preview of their own
  useEffect(() => {
    // Whatever `open` returns becomes the effect's cleanup, which React runs before the next
    // opening and on unmount. While disabled, nothing is opened.
    if (isEnabled) return open();
  }, [isEnabled, liveID, userID]);

  return preview;
}

interface MediaControlsProps {
  liveID: string | undefined;
  isOpen: boolean;
  disabled: boolean;
}

function MediaControls({ liveID, isOpen, disabled }: MediaControlsProps) {
  // Here an unknown camera counts as not the front one, so the first flip then asks for the front.
  const { isFrontCamera = false, switchCamera } = useDeviceState();
  // One value for both panels, so they can never be open together.
  const [panel, setPanel] = useState<'beauty' | 'audio' | null>(null);
  const close = () => setPanel(null);
  // The buttons need the devices, so they are disabled while the preview is not enabled, even if
  // the page itself is not.
  const button = (label: LiveTextKey, image: StaticImageName, analytics: string, press: () => void) => (
    <MediaButton {...{ label, image, analytics }} disabled={disabled || !isOpen} onPress={press} />
  );
  // Without a preview the panels are not mounted at all. The buttons stay, dimmed, so the layout
  // keeps its height.
  return (
    <>
      <View style={styles.media}>
        {button('liveStreamAction.beauty', 'beauty', 'open_beauty', () => setPanel('beauty'))}
        {button('liveStreamAction.audioEffect', 'sound-effect', 'open_audio', () => setPanel('audio'))}
        {button(
          'liveStreamAction.flipCamera',
          'flip-b',
          'flip_camera',
          () => void switchCamera({ isFront: !isFrontCamera, onError: () => say('toast.operationFailed') }),
        )}
      </View>
      {isOpen && (
        <>
          <BeautyPanel visible={panel === 'beauty'} liveID={liveID} onClose={close} />
          <AudioEffectPanel visible={panel === 'audio'} liveID={liveID} onClose={close} />
        </>
      )}
    </>
  );
}

interface MediaButtonProps {
  label: LiveTextKey;
  image: StaticImageName;
  /**
   * The last part of the event's name: `flip_camera` is sent as
   * `live_kit.before_live.flip_camera`.
   */
  analytics: string;
  disabled: boolean;
  onPress: () => void;
}

function MediaButton({ label, image, analytics, disabled, onPress }: MediaButtonProps) {
  const { t } = useTranslation('liveKit');
  return (
    <Pressable
      accessibilityRole="button"
      analytics={`live_kit.before_live.${analytics}`}
      disabled={disabled}
      onPress={onPress}
      style={[styles.mediaButton, disabled && styles.disabled]}
    >
      <Picture source={StaticImages[image]} fit="contain" style={styles.icon} />
      <Text variant="caption1" weight="medium" style={[styles.mediaLabel, roomTextStyles.plain]}>
        {t(label)}
      </Text>
    </Pressable>
  );
}

/**
 * `scroll` takes the height that is left over, which holds the controls and the start button at
 * the bottom however many fields there are.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: 20 },
  scroll: { flex: 1 },
  fields: { gap: 12 },
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderRadius: 20,
    backgroundColor: ROOM_COLORS.videoGlass,
  },
  details: { flex: 1, minWidth: 0, gap: 10 },
  media: {
    flexDirection: 'row',
    alignSelf: 'center',
    borderRadius: 20,
    backgroundColor: ROOM_COLORS.videoGlass,
  },
  mediaButton: { width: 88, alignItems: 'center', gap: 4, paddingVertical: 8 },
  disabled: { opacity: 0.5 },
  icon: { width: 40, height: 40 },
  mediaLabel: { textAlign: 'center' },
});
