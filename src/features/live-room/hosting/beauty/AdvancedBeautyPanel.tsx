/*
 * Shows a host's beauty effects in a sheet: a slider for the current item, tabs or the name of an
 * open group, and a row of tiles. Settings and phase live in the session's store, and changes go
 * to the session, whose new state renders the panel again. The panel itself keeps only where the
 * host is and what was pressed there. Values may be set many times during a slide; the session is
 * flushed when the slide ends and when the panel goes out of use.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';
import { useAppActive } from '@/core/foreground';
import { ConfirmDialog } from '@/features/live-kit/dialogs/ConfirmDialog';
import { PanelTile } from '@/features/live-kit/panels/PanelTile';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { Slider } from '@/ui/form/Slider';
import { PALETTE } from '@/ui/look/colors';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import { Glyph } from '@/ui/pictures/Glyph';
import { arrowBack } from '@/ui/pictures/glyphs/arrow-back';
import { contrast } from '@/ui/pictures/glyphs/contrast';
import { refresh } from '@/ui/pictures/glyphs/refresh';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { BEAUTY_CATEGORIES, type BeautyCategoryId, type BeautyItem, beautyCatalog } from './catalog';
import type { BeautySession } from './create-beauty-session';
import { pictureOf } from './pictures';
import { categoryHasEffects, isBeautyItemActive } from './settings';

/**
 * The session comes from outside and outlives the panel, which never disposes of it. Hiding the
 * sheet through visible also hides the question about resetting.
 */
interface AdvancedBeautyPanelProps {
  session: BeautySession;
  visible: boolean;
  onClose: () => void;
}

/** What a host can do about their picture. It leaves the picture free, which shows every change at once. */
export function AdvancedBeautyPanel({ session, visible, onClose }: AdvancedBeautyPanelProps) {
  const { t } = useTranslation('liveBeauty');
  const { bottom } = useSafeAreaInsets();
  const { settings, phase } = useStore(session.store);
  // Only the ready phase is asked for isComparing; in any other the button looks unpressed.
  const isComparing = phase.name === 'ready' && phase.isComparing;
  const [category, setCategory] = useState<BeautyCategoryId>('beauty');
  // The item whose children are on show, or null while the row shows a whole category.
  const [group, setGroup] = useState<BeautyItem | null>(null);
  /** What was pressed last, by group or category. */
  const [pressed, setPressed] = useState<Record<string, BeautyItem>>({});
  const [isAskingToReset, askToReset] = useState(false);

  // The panel counts as in use only while it is visible and the app is active. The effect does
  // nothing at its start; its cleanup does the work when the sheet closes, the app goes to the
  // background or the panel unmounts. Without it, a comparison whose press never got its end could
  // stay on, and the last changes would wait unflushed.
  const isInUse = useAppActive() && visible;
  useEffect(() => {
    if (!isInUse) return;
    return () => {
      session.setComparison(false);
      session.flush();
    };
  }, [session, isInUse]);

  // An open group takes the place of its category, both for the tiles and for the key under which
  // the last press is remembered.
  const items = group?.children ?? beautyCatalog[category];
  const scope = group?.id ?? category;
  const active = items.filter((item) => isBeautyItemActive(settings, item));
  // The last press in this scope wins, even if its item isn't active. Before any press it is the
  // active main item, then the first active one. With nothing active it is undefined, and no
  // slider shows.
  const current = pressed[scope] ?? active.find((item) => item.isMain) ?? active[0];
  // A slider needs an effect and a real range. An item that opens a group or turns effects off has
  // no effect, and one whose minimum equals its maximum leaves nothing to slide.
  const sliding = current?.effect && current.maximum > current.minimum ? current : null;
  const value = sliding ? (settings.values[sliding.id] ?? 0) : 0;

  // Ends a comparison first, so that the picture shows what the press changes. The press is stored
  // under the scope it was made in: a group's tile is remembered under its category and is the
  // chosen one again after going back. Opening a group selects nothing in the session; only an
  // item without children does.
  function press(item: BeautyItem) {
    session.setComparison(false);
    setPressed((before) => ({ ...before, [scope]: item }));
    if (item.children.length > 0) setGroup(item);
    else session.select(item);
  }

  // Forgets the presses along with the settings. Otherwise current would still point to an item
  // pressed before the reset, instead of being worked out from the fresh settings. The category
  // stays as it was.
  function reset() {
    session.reset();
    setGroup(null);
    setPressed({});
    askToReset(false);
  }

  return (
    <>
      <BottomSheet
        onDark
        visible={visible}
        onClose={onClose}
        showsPage
        testID="tencent-advanced-beauty-panel"
      >
        <View style={styles.tools}>
          {sliding && (
            <>
              <Slider
                key={sliding.id}
                value={value}
                minimumValue={sliding.minimum}
                maximumValue={sliding.maximum}
                step={1}
                accessibilityLabel={t(sliding.label)}
                onValueChange={(next) => session.setValue(sliding.id, next)}
                onSlidingComplete={(next) => {
                  // Set once more before the flush, so that what is flushed holds the value where
                  // the slide ended, whatever the last move reported.
                  session.setValue(sliding.id, next);
                  session.flush();
                }}
                style={styles.slider}
                testID="live.beauty.slider"
              />
              <Text
                variant="subhead"
                weight="semiBold"
                aria-live="polite"
                style={styles.value}
                testID="live.beauty.value"
              >
                {String(value)}
              </Text>
            </>
          )}
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('compareOriginal')}
            analytics="live.beauty.compare"
            hitSlop={4}
            onPressIn={() => session.setComparison(true)}
            onPressOut={() => session.setComparison(false)}
            style={[styles.compare, isComparing && styles.comparing]}
          >
            <Glyph of={contrast} size={20} color={PALETTE.white} />
          </Pressable>
        </View>
        <View style={styles.heading}>
          {group ? (
            <>
              <Tool
                of={arrowBack}
                label={t('back')}
                analytics="live.beauty.back"
                onPress={() => setGroup(null)}
              />
              <Text variant="subhead" weight="semiBold" accessibilityRole="header" style={styles.groupName}>
                {t(group.label)}
              </Text>
            </>
          ) : (
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              accessibilityRole="tablist"
              style={styles.tabs}
            >
              {BEAUTY_CATEGORIES.map((id) => (
                <Pressable
                  key={id}
                  accessibilityRole="tab"
                  accessibilityState={{ selected: id === category }}
                  analytics={{ name: 'live.beauty.category', params: { category: id } }}
                  onPress={() => setCategory(id)}
                  style={styles.tab}
                  testID={`live.beauty.category.${id}`}
                >
                  <Text
                    variant="subhead"
                    weight={id === category ? 'semiBold' : 'medium'}
                    style={id === category ? styles.chosenTab : styles.quietTab}
                  >
                    {t(`categories.${id}`)}
                  </Text>
                </Pressable>
              ))}
            </ScrollView>
          )}
          <Tool
            of={refresh}
            label={t('resetBeauty')}
            analytics="live.beauty.reset"
            onPress={() => askToReset(true)}
          />
        </View>
        <ScrollView
          key={scope}
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[styles.items, { paddingBottom: bottom + 16 }]}
        >
          {items.map((item) => {
            // An item with neither effect nor children is the one that turns things off.
            const isOff = !item.effect && item.children.length === 0;
            // The off item never counts through the active list: it is active while nothing in the
            // category has an effect.
            const isActive = isOff ? !categoryHasEffects(settings, category) : active.includes(item);
            // Compared by identity, which works because current comes from the same catalog
            // objects. With no current item, only an active off item can be chosen. An active item
            // that isn't chosen gets the dot: with two active, the current one is highlighted and
            // the other dotted.
            const isChosen = current ? item === current : isOff && isActive;
            return (
              <View key={item.id} style={styles.item}>
                <PanelTile
                  label={t(item.label)}
                  icon={<ItemPicture item={item} />}
                  isChosen={isChosen}
                  analytics={{ name: 'live.beauty.select', params: { item: item.id } }}
                  testID={`live.beauty.item.${item.id}`}
                  onPress={() => press(item)}
                />
                {isActive && !isChosen && !isOff && <View style={styles.dot} />}
              </View>
            );
          })}
        </ScrollView>
      </BottomSheet>
      <ConfirmDialog
        visible={visible && isAskingToReset}
        title={t('resetTitle')}
        message={t('resetMessage')}
        confirmText={t('reset')}
        onConfirm={reset}
        onCancel={() => askToReset(false)}
      />
    </>
  );
}

/**
 * Typed after one glyph, so any glyph of that same shape fits.
 */
interface ToolProps {
  of: typeof refresh;
  label: string;
  analytics: 'live.beauty.back' | 'live.beauty.reset';
  onPress: () => void;
}

/**
 * The rest carries analytics and onPress. It is spread first, so the role, label and style set
 * here can't be replaced by it.
 */
const Tool = ({ of, label, ...press }: ToolProps) => (
  <Pressable {...press} accessibilityRole="button" accessibilityLabel={label} style={styles.tool}>
    <Glyph of={of} size={20} color={DARK_SHEET.text} />
  </Pressable>
);

/**
 * A picture is told by the key it has: a glyph, an emoji, or else colors for a gradient.
 */
function ItemPicture({ item }: { item: BeautyItem }) {
  const picture = pictureOf(item);
  if ('glyph' in picture) return <Glyph of={picture.glyph} size={26} color={DARK_SHEET.accent} />;
  if ('emoji' in picture) return <Text style={styles.emoji}>{picture.emoji}</Text>;
  return <Gradient colors={picture.colors} {...DOWNWARDS} style={styles.swatch} />;
}

/**
 * The heading is at least 44 high with tabs as with a group's name, so opening a group doesn't
 * pull the tiles up. The dot is placed absolutely and takes no room from its tile. The swatch is a
 * circle because its radius, 26, is half its size.
 */
const styles = StyleSheet.create({
  tools: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 12,
    paddingHorizontal: 20,
  },
  slider: { flex: 1 },
  value: { minWidth: 34, color: DARK_SHEET.text, textAlign: 'center' },
  compare: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: DARK_SHEET.raised,
  },
  comparing: { backgroundColor: PALETTE.brand },
  heading: { minHeight: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8 },
  tabs: { flex: 1 },
  tab: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 12 },
  chosenTab: { color: DARK_SHEET.accent },
  quietTab: { color: DARK_SHEET.soft },
  groupName: { flex: 1, color: DARK_SHEET.text, textAlign: 'center' },
  tool: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  items: { paddingHorizontal: 12, paddingTop: 4 },
  item: { width: 76, flexDirection: 'row', justifyContent: 'center' },
  dot: {
    position: 'absolute',
    top: 3,
    right: 12,
    width: 12,
    height: 12,
    borderRadius: 6,
    borderWidth: 2,
    borderColor: PALETTE.white,
    backgroundColor: PALETTE.brand,
  },
  emoji: { fontSize: 28, lineHeight: 38 },
  swatch: { width: 52, height: 52, borderRadius: 26 },
});
