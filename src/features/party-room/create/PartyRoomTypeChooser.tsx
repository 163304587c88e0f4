/*
 * Draws the first step of creating a party room: two cards to choose between, a button to go on,
 * one to cancel and a tick box for not being asked again. It keeps no state of its own. The chosen
 * mode and the tick come in as props, presses are reported through callbacks, and the parent
 * decides what to show or store. Pressing a card only marks it; going on takes the separate
 * button.
 */
import type { VoiceRoomMediaMode } from '@orlavo/shared-types/voice-room';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { OrlavoButton } from '@/ui/buttons/OrlavoButton';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { checkmark } from '@/ui/pictures/glyphs/checkmark';
import { partyTabIcons } from '@/ui/pictures/images/party-tab-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * One entry per card, in the order shown. The mode is the value handed to the parent, while name
 * picks the icon, the test ID and the translation keys, so 'live' reads liveTitle and
 * liveDescription. A new entry needs an icon and both texts under its name.
 */
const TYPES = [
  { mode: 'video', name: 'live', iconSize: 36, tint: '#FFE7F2' },
  { mode: 'voice', name: 'chat', iconSize: 32, tint: '#EFE2FF' },
] as const;

/**
 * The parent controls what is marked: a press on a card or on the box changes neither until new
 * props come back.
 */
interface PartyRoomTypeChooserProps {
  mediaMode: VoiceRoomMediaMode;
  onMediaModeChange: (mode: VoiceRoomMediaMode) => void;
  dontShowAgain: boolean;
  /**
   * Gets the new value, not the old one: a press on an empty box calls it with true.
   */
  onDontShowAgainChange: (isTicked: boolean) => void;
  onContinue: () => void;
  onCancel: () => void;
}

export function PartyRoomTypeChooser({
  mediaMode,
  onMediaModeChange,
  dontShowAgain,
  onDontShowAgainChange,
  onContinue,
  onCancel,
}: PartyRoomTypeChooserProps) {
  const { t } = useTranslation('party');
  // The cards form a radio group and the box below is a separate checkbox, so assistive technology
  // can tell the two apart. The 'new' badge hangs on the video mode rather than on the list
  // position, and so stays with that card if the order changes.
  return (
    <View style={styles.chooser} testID="party-room-type-chooser">
      <Text accessibilityRole="header" variant="title3" weight="semiBold" style={styles.title}>
        {t('createSheet.roomTypeChooser.title')}
      </Text>
      <View accessibilityRole="radiogroup" style={styles.options} testID="party-room-type-options">
        {TYPES.map(({ mode, name, iconSize, tint }) => {
          // Kept under a capitalised name because JSX takes a lowercase tag for a built-in
          // element.
          const Icon = partyTabIcons.createRoomTypeIcons[name];
          // Decides the border, the tick and what screen readers are told, so that the three
          // agree. At most one card matches, since the modes in the list differ.
          const isChosen = mode === mediaMode;
          return (
            <Pressable
              key={mode}
              analytics="party.room_type_chooser.select_type"
              accessibilityRole="radio"
              accessibilityState={{ checked: isChosen, selected: isChosen }}
              onPress={() => onMediaModeChange(mode)}
              style={[styles.option, isChosen && styles.chosen]}
              testID={`party-room-type-option-${name}`}
            >
              <View style={[styles.icon, { backgroundColor: tint }]}>
                <Icon width={iconSize} />
              </View>
              <Text variant="callout" weight="semiBold" style={styles.centred}>
                {t(`createSheet.roomTypeChooser.${name}Title`)}
              </Text>
              <Text variant="caption1" weight="regular" style={[styles.centred, styles.description]}>
                {t(`createSheet.roomTypeChooser.${name}Description`)}
              </Text>
              {mode === 'video' && (
                <View style={styles.new}>
                  <Text
                    variant="caption2"
                    weight="semiBold"
                    style={styles.newText}
                    testID="party-room-type-new-badge-text"
                  >
                    {t('createSheet.roomTypeChooser.new')}
                  </Text>
                </View>
              )}
              {isChosen && (
                <View style={styles.check}>
                  <Glyph of={checkmark} size={14} color={PALETTE.white} />
                </View>
              )}
            </Pressable>
          );
        })}
      </View>
      <OrlavoButton
        analytics="party.room_type_chooser.continue"
        variant="theme"
        size="full"
        onPress={onContinue}
        tapGroup="party-create"
        testID="party-room-type-continue"
      >
        {t('createSheet.roomTypeChooser.continue')}
      </OrlavoButton>
      <Pressable
        analytics="party.room_type_chooser.cancel"
        accessibilityRole="button"
        onPress={onCancel}
        style={styles.cancel}
        testID="party-room-type-cancel"
      >
        <Text variant="subhead" weight="medium" style={styles.quiet}>
          {t('createSheet.roomTypeChooser.cancel')}
        </Text>
      </Pressable>
      <View style={styles.divider} testID="party-room-type-divider" />
      <Pressable
        analytics="party.room_type_chooser.toggle_dont_show"
        accessibilityRole="checkbox"
        accessibilityState={{ checked: dontShowAgain }}
        onPress={() => onDontShowAgainChange(!dontShowAgain)}
        style={styles.again}
        testID="party-room-type-dont-show"
      >
        <View style={[styles.box, dontShowAgain && styles.ticked]}>
          {dontShowAgain && <Glyph of={checkmark} size={14} color={PALETTE.white} />}
        </View>
        <Text variant="footnote" weight="regular" style={styles.quiet}>
          {t('createSheet.roomTypeChooser.dontShowAgain')}
        </Text>
      </Pressable>
    </View>
  );
}

/**
 * A card has a border of 2 whether chosen or not and only its colour changes, so choosing one does
 * not shift the layout. The badge and the tick are placed absolutely in opposite top corners,
 * which lets the video card show both at once. The icon's circle uses half its side as radius, 34
 * for 68; change the two together.
 */
const styles = StyleSheet.create({
  chooser: { gap: 12, paddingHorizontal: 20 },
  title: { marginBottom: 8, color: PALETTE.ink, textAlign: 'center' },
  options: { flexDirection: 'row', gap: 12, marginBottom: 8 },
  option: {
    flex: 1,
    alignItems: 'center',
    gap: 6,
    paddingTop: 28,
    paddingBottom: 20,
    paddingHorizontal: 10,
    borderWidth: 2,
    borderColor: 'rgba(255, 255, 255, 0.9)',
    borderRadius: 22,
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
  },
  chosen: { borderColor: PALETTE.brand },
  icon: {
    width: 68,
    height: 68,
    marginBottom: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 34,
  },
  centred: { textAlign: 'center' },
  description: { color: PALETTE.inkMuted },
  new: {
    position: 'absolute',
    top: 8,
    left: 8,
    paddingHorizontal: 8,
    borderRadius: 9,
    backgroundColor: PALETTE.rose,
  },
  newText: { color: PALETTE.white },
  check: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 11,
    backgroundColor: PALETTE.brand,
  },
  cancel: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  quiet: { color: PALETTE.inkMuted },
  divider: { height: 1, backgroundColor: 'rgba(75, 28, 156, 0.12)' },
  again: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: PALETTE.edge,
    borderRadius: 6,
  },
  ticked: { borderColor: PALETTE.brand, backgroundColor: PALETTE.brand },
});
