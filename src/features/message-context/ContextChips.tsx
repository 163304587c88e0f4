/*
 * Draws the two controls that set what the next message is about: the chart, and the person or
 * pair it is drawn for. Neither holds the choice itself. The parent passes the mode, the profiles
 * and the menu's open state, and hears of presses through callbacks. The mode also decides how
 * many profiles make a complete choice, which settles the second chip's label and whether it can
 * be cleared.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { useRef } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { isolateText } from '@/core/text/isolate-text';
import { isPairChatAnalysisMode } from '@/features/ai-talk/public/analysis-modes';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { ChartModeChip } from '@/ui/menus/ChartModeChip';
import { ChartModeMenu } from '@/ui/menus/ChartModeMenu';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronDown } from '@/ui/pictures/glyphs/chevron-down';
import { closeCircle } from '@/ui/pictures/glyphs/close-circle';
import { personOutline } from '@/ui/pictures/glyphs/person-outline';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { type ContextMode, selectProfileKey } from './message-context';

interface ModeChipProps {
  mode: ContextMode;
  modes: readonly ContextMode[];
  /**
   * The parent owns this, so a press on the chip changes nothing until the parent passes a new
   * value. It also has to close the menu after a selection, as onSelect here does no more than
   * report the mode.
   */
  isMenuOpen: boolean;
  onPress: () => void;
  onCloseMenu: () => void;
  onSelect: (mode: ContextMode) => void;
  /** For a dark room. */
  grey?: boolean;
}

/** The chart that the next message is about, with the menu of the others. */
export function ModeChip({ mode, modes, isMenuOpen, onPress, onCloseMenu, onSelect, grey }: ModeChipProps) {
  const { t } = useTranslation('party');
  // The menu gets this ref as its anchor. The wrapper has collapsable off because Android may
  // otherwise flatten a view that only does layout, leaving the ref nothing to measure.
  const anchor = useRef<ViewInstance>(null);
  // The chip, its accessibility label and the menu's options share this, so a chart has the same
  // name in all three. A new mode needs a text under chartModes.
  const labelOf = (id: ContextMode) => t(`detail.textChat.composer.chartModes.${id}`);
  return (
    <View ref={anchor} collapsable={false} style={styles.modePlace}>
      <ChartModeChip
        accessibilityLabel={`${t('detail.textChat.composer.chartModeButton')}: ${labelOf(mode)}`}
        label={labelOf(mode)}
        mode={mode}
        onPress={onPress}
        variant={grey ? 'grey' : 'masterChat'}
      />
      <ChartModeMenu
        anchorRef={anchor}
        onClose={onCloseMenu}
        onSelect={(id) => onSelect(id as ContextMode)}
        options={modes.map((id) => ({ id, label: labelOf(id) }))}
        selectedMode={mode}
        variant={grey ? 'grey' : 'default'}
        visible={isMenuOpen}
      />
    </View>
  );
}

interface ProfileChipProps {
  /** What the analytics names of its controls begin with. */
  analytics: `${string}.${string}`;
  mode: ContextMode;
  /**
   * May hold fewer than the mode needs, as when one of a pair has been picked.
   */
  profiles: readonly UserProfile[];
  onPress: () => void;
  /** Offered while a single person is chosen. */
  onClear?: () => void;
  grey?: boolean;
}

/** The person, or the two, whom the next message is about. */
export function ProfileChip({ analytics, mode, profiles, onPress, onClear, grey }: ProfileChipProps) {
  const { t } = useTranslation('party');
  const isPair = isPairChatAnalysisMode(mode);
  // The count has to match exactly. In a pair mode one profile isn't enough: the chip then shows
  // the prompt to select two, not the one name. Two profiles left over in a single mode count as
  // not chosen either.
  const isChosen = profiles.length === (isPair ? 2 : 1);
  // Names are isolated one by one, so that a right-to-left name can't reorder its neighbour or the
  // word between them.
  const label = isChosen
    ? profiles.map(({ name }) => isolateText(name)).join(' 与 ')
    : t(selectProfileKey(mode));
  // A pair is never cleared from here, even if onClear is given; it is changed through the picker.
  // When this holds, the clear button takes the place of the chevron and of the right padding. It
  // is a sibling of the main button, not its child, so a press on it doesn't open the picker too.
  const clears = onClear && isChosen && !isPair;
  // On grey, text and glyphs share white. On light this colours the text alone, and the glyphs
  // take their own colours.
  const color = grey ? PALETTE.white : PALETTE.slate;
  return (
    <View style={[styles.profile, grey ? styles.grey : styles.light]}>
      <Pressable
        accessibilityLabel={label}
        accessibilityRole="button"
        analytics={`${analytics}.open_profile_picker`}
        hitSlop={{ top: 6, bottom: 6 }}
        onPress={onPress}
        style={[styles.names, !clears && styles.closed]}
      >
        <Glyph of={personOutline} size={16} color={grey ? color : PALETTE.brand} />
        <Text numberOfLines={1} style={[styles.label, { color }]}>
          {label}
        </Text>
        {!clears && <Glyph of={chevronDown} size={14} color={grey ? color : PALETTE.greyViolet} />}
      </Pressable>
      {clears && (
        <Pressable
          accessibilityLabel={t('detail.textChat.composer.clearSelectedProfile')}
          accessibilityRole="button"
          analytics={`${analytics}.clear_selected_profile`}
          hitSlop={{ top: 6, bottom: 6, right: 8 }}
          onPress={onClear}
          style={styles.clear}
        >
          <Glyph of={closeCircle} size={16} color={grey ? color : PALETTE.greyViolet} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The chain of flexShrink and minWidth 0 from profile through names to label lets a long name be
 * cut to one line; without it the name would push the clear button out. The 4D at the end of the
 * grey colours is an alpha of 77/255, about 30%.
 */
const styles = StyleSheet.create({
  modePlace: { width: 128, maxWidth: '58%' },
  profile: { flexDirection: 'row', flexShrink: 1, minWidth: 0, borderRadius: 999, borderWidth: 1 },
  light: {
    backgroundColor: PALETTE.white,
    borderColor: '#F5F5F5',
    boxShadow: '0 2px 8px rgba(53,62,185,0.12)',
  },
  grey: { backgroundColor: '#FFFFFF4D', borderColor: '#FFFFFF4D' },
  names: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: 4,
    minHeight: 30,
    paddingLeft: 10,
  },
  closed: { paddingRight: 10 },
  label: { flexShrink: 1, minWidth: 0, fontSize: 12, lineHeight: 18 },
  clear: { width: 30, alignItems: 'center', justifyContent: 'center' },
});
