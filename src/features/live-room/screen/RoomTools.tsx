/*
 * Draws the bottom sheet of tools in a live room: the games if the page gives some, then the
 * room's own tools, the gift playback controls, and the translation and share tiles. Each tile is
 * described by a `RoomTool` and drawn by `renderTool`, and a press goes through `use`, which tells
 * switches from other actions by `isOn`. Whether the sheet is open belongs to the parent, so
 * closing means calling `onClose` and waiting for `visible` to change.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAfterSheet } from '@/features/live-kit/dialogs/use-after-sheet';
import { type StaticImageName, StaticImages } from '@/features/live-kit/images/static-images';
import { PanelTile } from '@/features/live-kit/panels/PanelTile';
import { PanelTitle } from '@/features/live-kit/panels/PanelTitle';
import { useTranslation } from '@/i18n';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BottomSheet, SheetScrollView } from '@/ui/overlays/BottomSheet';
import { Glyph, type GlyphShapes } from '@/ui/pictures/Glyph';
import { languageOutline } from '@/ui/pictures/glyphs/language-outline';
import { shareSocialOutline } from '@/ui/pictures/glyphs/share-social-outline';
import { useCaptionSettings } from '../captions/caption-settings';
import { GiftPlaybackControls } from '../gifts/effects/GiftPlaybackControls';

type TileProps = ComponentProps<typeof PanelTile>;

export interface RoomTool extends Pick<TileProps, 'label' | 'accessibilityLabel' | 'isOn' | 'disabled'> {
  /**
   * Serves as the React key and as the end of the analytics name, so two tools in one list must
   * not share it: 'share' on the surface 'voice_live.settings' is counted as
   * 'voice_live.settings.share'.
   */
  key: string;
  /** A line icon, or one of the round pictures. */
  icon: GlyphShapes | StaticImageName;
  onPress: () => void;
}

interface RoomToolsProps {
  visible: boolean;
  liveID: string;
  isHost: boolean;
  /** In front of each tool's key it names the tile. */
  surface: 'video_live.settings' | 'video_live.audience.settings' | 'voice_live.settings';
  /** What viewers can play. */
  games?: readonly RoomTool[];
  /** What this room has beside the tools of every room. */
  tools?: readonly RoomTool[];
  /** While there is an invitation to give. */
  onShare: (() => void) | undefined;
  onClose: () => void;
}

/** What is seldom needed in a live room. A switch acts at once, anything else when the sheet has gone. */
export function RoomTools(props: RoomToolsProps) {
  const { visible, liveID, isHost, surface, games = [], tools = [], onShare, onClose } = props;
  const { t } = useTranslation('liveKit');
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const { wait, onDismiss } = useAfterSheet(visible, liveID);
  const captions = useCaptionSettings();
  // Built anew on each render, so both tiles follow the caption settings and `onShare`. The
  // translation tile gets `false` while there are no settings, not `undefined`: it stays a switch,
  // though a disabled one.
  const toolsOfEveryRoom: RoomTool[] = [
    {
      key: 'translation',
      label: t('tools.translation'),
      icon: languageOutline,
      isOn: captions?.enabled ?? false,
      disabled: !captions,
      onPress: () => captions?.onEnabledChange(!captions.enabled),
    },
    {
      key: 'share',
      label: t('tools.share'),
      icon: shareSocialOutline,
      disabled: !onShare,
      onPress: () => onShare?.(),
    },
  ];

  function use({ isOn, onPress }: RoomTool) {
    // `false` is a switch that is off, so the test has to be against `undefined`. A plain truth
    // test would close the sheet when a switch is turned on.
    if (isOn !== undefined) return onPress();
    // Handed over before the sheet is asked to close, so that the action is already waiting when
    // `onDismiss` comes.
    wait(onPress);
    onClose();
  }

  const renderTool = (tool: RoomTool) => {
    // What is left in `tile` still holds the tool's own `onPress`. The one given after the spread
    // replaces it, so that a press runs through `use`.
    const { key, icon, ...tile } = tool;
    // Only the names of round pictures are strings; whatever else comes is drawn as a line icon.
    const face =
      typeof icon === 'string'
        ? { image: StaticImages[icon] }
        : { icon: <Glyph of={icon} size={24} color={DARK_SHEET.accent} /> };
    return (
      <View key={key} style={styles.place}>
        <PanelTile {...tile} {...face} analytics={`${surface}.${key}`} onPress={() => use(tool)} />
      </View>
    );
  };

  return (
    <BottomSheet onDark visible={visible} onClose={onClose} onDismiss={onDismiss}>
      <SheetScrollView
        style={{ maxHeight: height * 0.7 }}
        contentContainerStyle={{ paddingBottom: bottom + 20 }}
      >
        {games.length > 0 && (
          <>
            <PanelTitle>{t('tools.game')}</PanelTitle>
            <View style={[styles.tiles, styles.games]}>{games.map(renderTool)}</View>
          </>
        )}
        <PanelTitle>{t(isHost ? 'tools.more' : 'tools.functions')}</PanelTitle>
        <View style={styles.tiles}>
          {tools.map(renderTool)}
          <View style={[styles.place, styles.two]}>
            <GiftPlaybackControls surface={surface} />
          </View>
          {toolsOfEveryRoom.map(renderTool)}
        </View>
      </SheetScrollView>
    </BottomSheet>
  );
}

/**
 * A row holds four places of 25%. The gift controls take 50%, the room of two tiles.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 16, paddingHorizontal: 20 },
  games: { marginBottom: 16 },
  place: { width: '25%', flexDirection: 'row', justifyContent: 'space-around' },
  two: { width: '50%', gap: 4 },
});
