/*
 * Renders the beauty panel as a sheet: a slider and a compare button on top, then tabs, then a row
 * of options for the chosen tab. What is shown comes from an editor store that lives as long as
 * the component, while the committed state comes in as a prop and is handed to that editor by an
 * effect. Touches go to the editor, which calls the parent's callbacks and falls back to the
 * committed state if a change is refused. Hiding or unmounting the panel ends a running
 * comparison.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { Sheet } from '@/platform/sheet';
import { Slider } from '@/ui/form/Slider';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS, ROOM_SHEET, roomTextStyles } from '@/ui/look/room-look';
import { Glyph } from '@/ui/pictures/Glyph';
import { contrast } from '@/ui/pictures/glyphs/contrast';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { BeautyOption } from './BeautyOption';
import {
  BEAUTY_TABS,
  getVideoRoomBeautyControlValue,
  isBeautyGroupEnabled,
  VIDEO_ROOM_BEAUTY_CONTROL_BY_KEY,
  VIDEO_ROOM_BEAUTY_CONTROLS_BY_TAB,
  type VideoRoomBeautyControl,
} from './beauty-controls';
import type { VideoRoomBeautyState } from './beauty-state';
import { type BeautyCallbacks, createBeautyEditor } from './create-beauty-editor';

/**
 * The callbacks of the editor are props of the panel too, so the parent decides whether a change
 * is taken.
 */
interface VideoRoomBeautySheetProps extends BeautyCallbacks {
  /**
   * Turning false also resets the editor to the committed state, see the effect below.
   */
  visible: boolean;
  /** What is committed. */
  state: VideoRoomBeautyState;
  onClose: () => void;
}

/** Shares read from 0 to 100, as all others do. */
const formatControlValue = ({ maximumValue }: VideoRoomBeautyControl, value: number) =>
  String(Math.round(maximumValue === 1 ? value * 100 : value));

/** The host's beauty panel. It leaves the picture free, which shows every change at once. */
export function VideoRoomBeautySheet({ visible, state, onClose, ...callbacks }: VideoRoomBeautySheetProps) {
  const { t } = useTranslation('party');
  const { bottom } = useSafeAreaInsets();
  // The editor is created once but has to reach the callbacks of the latest render. It reads them
  // through this ref at the time of each call; handing it `callbacks` directly would tie it to
  // those of the first render.
  const latest = useRef(callbacks);
  latest.current = callbacks;
  // The initializer runs on the first render only, so `state` is just the starting point here.
  // Later states arrive through `follow`.
  const [editor] = useState(() => createBeautyEditor(() => latest.current, state));
  // Subscribes to the whole editor state, so that each step of a slide renders the number and the
  // thumb anew.
  const shown = useStore(editor.store);

  // Has to stand before the effect for `visible`. If both props change in one render, the editor
  // first learns the new committed state, and `rest` then falls back to that one and not to the
  // one before.
  useEffect(() => editor.follow(state), [editor, state]);
  // Drops a slide that was never finished and ends a comparison whose finger was never lifted. It
  // also runs when the panel is mounted hidden, where it changes nothing visible.
  useEffect(() => {
    if (!visible) editor.rest();
  }, [editor, visible]);
  // Unmounting while the compare button is held would otherwise leave the camera without beauty.
  // Where no comparison runs, `compare(false)` returns without calling the parent.
  useEffect(() => () => void editor.compare(false), [editor]);

  // Read from the shown state, not from the `state` prop, so that the slider and the "off" option
  // react before the parent has answered.
  const isOn = isBeautyGroupEnabled(shown.state, shown.tab);
  const control = VIDEO_ROOM_BEAUTY_CONTROL_BY_KEY[shown.key];
  // In the control's own range, which differs between controls: a smoothness of 0.45 is written as
  // "45", a chin of -20 as "-20".
  const value = getVideoRoomBeautyControlValue(shown.state, shown.key);

  // Two keys below force a fresh mount on purpose. The slider's key changes with the control, so
  // that no thumb position or range is carried over to another one; the key of the scroll view
  // changes with the tab, so that each tab begins at its first option. While the tab's group is
  // off there is no slider, and choosing an option brings it back by switching the group on.
  return (
    <Sheet
      visible={visible}
      onClose={onClose}
      renderBackdrop={(close) => (
        <Pressable
          accessibilityLabel={t('videoRoom.beauty.close')}
          accessibilityRole="button"
          analytics="party.video_room.close_beauty"
          activeOpacity={1}
          onPress={close}
          style={StyleSheet.absoluteFill}
        />
      )}
      testID="video-room-beauty-sheet"
    >
      <View style={styles.above}>
        {isOn && (
          <View style={styles.slider}>
            <Text variant="subhead" weight="semiBold" style={[styles.value, roomTextStyles.plain]}>
              {formatControlValue(control, value)}
            </Text>
            <View style={styles.track}>
              <Slider
                {...control}
                key={control.key}
                value={value}
                accessibilityLabel={t(control.labelKey)}
                onSlidingStart={editor.startSlide}
                onValueChange={editor.slide}
                onSlidingComplete={editor.finishSlide}
                minimumTrackTintColor={PALETTE.white}
                maximumTrackTintColor="rgba(255, 255, 255, 0.4)"
                thumbTintColor={PALETTE.white}
                testID="video-room-beauty-slider"
              />
            </View>
          </View>
        )}
        <Pressable
          accessibilityLabel={t('videoRoom.beauty.compare')}
          accessibilityRole="button"
          onPressIn={() => editor.compare(true)}
          onPressOut={() => editor.compare(false)}
          style={styles.compare}
          testID="video-room-beauty-compare"
        >
          <Glyph of={contrast} size={24} color={PALETTE.white} />
        </Pressable>
      </View>

      <Gradient colors={ROOM_SHEET} {...DOWNWARDS} style={[styles.panel, { paddingBottom: bottom + 12 }]}>
        <View style={styles.handle} />
        <View accessibilityRole="tablist" style={styles.tabs}>
          {BEAUTY_TABS.map((tab) => {
            // The tab also decides which control is selected: the editor picks the first one of a
            // tab when that tab is chosen.
            const isSelected = tab === shown.tab;
            return (
              <Pressable
                key={tab}
                accessibilityRole="tab"
                accessibilityState={{ selected: isSelected }}
                analytics={`party.video_room.beauty.tab.${tab}`}
                onPress={() => editor.chooseTab(tab)}
                style={styles.tab}
              >
                <Text
                  weight={isSelected ? 'semiBold' : undefined}
                  style={isSelected ? styles.chosen : styles.quiet}
                >
                  {t(`videoRoom.beauty.tabs.${tab}`)}
                </Text>
                <View style={[styles.underline, isSelected && styles.underlined]} />
              </Pressable>
            );
          })}
        </View>
        <ScrollView
          key={shown.tab}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.options}
        >
          <BeautyOption
            id={`off-${shown.tab}`}
            icon="off"
            label={t('videoRoom.beauty.off')}
            isActive={!isOn}
            onPress={editor.switchOff}
          />
          {VIDEO_ROOM_BEAUTY_CONTROLS_BY_TAB[shown.tab].map(({ key, icon, labelKey }) => (
            <BeautyOption
              key={key}
              id={`control-${key}`}
              icon={icon}
              label={t(labelKey)}
              isActive={isOn && key === shown.key}
              onPress={() => editor.chooseControl(key)}
            />
          ))}
        </ScrollView>
      </Gradient>
    </Sheet>
  );
}

/**
 * With `box-none` the row above the panel takes no touches itself, only its children do. A tap
 * beside the slider or the compare button thus goes on to what lies behind the row.
 */
const styles = StyleSheet.create({
  above: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 12,
    paddingHorizontal: 12,
    paddingBottom: 12,
    pointerEvents: 'box-none',
  },
  // The room's chat goes on behind it.
  slider: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    paddingLeft: 12,
    paddingRight: 16,
    borderRadius: 22,
    backgroundColor: ROOM_COLORS.deepGlass,
  },
  value: { width: 36, textAlign: 'center' },
  track: { flex: 1 },
  compare: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ROOM_COLORS.deepGlass,
  },
  panel: {
    paddingTop: 8,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
  },
  handle: {
    alignSelf: 'center',
    width: 40,
    height: 4,
    borderRadius: 2,
    backgroundColor: 'rgba(255, 255, 255, 0.4)',
  },
  tabs: { flexDirection: 'row', paddingHorizontal: 12 },
  tab: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center', gap: 4 },
  chosen: { color: PALETTE.white },
  quiet: { color: ROOM_COLORS.soft },
  underline: { width: 20, height: 3, borderRadius: 1.5 },
  underlined: { backgroundColor: PALETTE.brandLight },
  options: { paddingHorizontal: 12, paddingTop: 4 },
});
