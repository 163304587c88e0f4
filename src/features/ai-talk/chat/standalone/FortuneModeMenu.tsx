/*
 * Shows the current fortune mode as a small button and opens a floating menu to change it. The
 * button and the menu share one open state, and the menu takes its place from the view around the
 * button. The chosen mode itself belongs to the caller: a selection only goes out through the
 * callback, and the label changes when the new mode comes back as a prop.
 */
import { type ChatFortuneMode, chatFortuneModeSchema } from '@orlavo/shared-types/chat';
import { useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { FloatingMenu } from '@/ui/menus/FloatingMenu';
import { Glyph } from '@/ui/pictures/Glyph';
import { chevronDown } from '@/ui/pictures/glyphs/chevron-down';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { FreeBadge } from './FreeBadge';

interface FortuneModeMenuProps {
  fortuneMode: ChatFortuneMode;
  /**
   * Gets a mode that has been parsed: the menu hands back a plain id, and the schema turns it into
   * a mode or throws if it isn't one.
   */
  onSelect: (mode: ChatFortuneMode) => void;
}

/** Who is asked: each kind of fortune has its character. */
export function FortuneModeMenu({ fortuneMode, onSelect }: FortuneModeMenuProps) {
  const { t } = useTranslation('chat');
  // Points at the wrapping view, which is marked as not collapsable. Otherwise Android may flatten
  // it away, and the menu would have nothing to measure.
  const anchor = useRef<ViewInstance>(null);
  const [isOpen, setOpen] = useState(false);
  // Gives false for the other modes, which React renders as nothing.
  const badgeOf = (mode: ChatFortuneMode) => mode === 'vedic' && <FreeBadge />;
  return (
    <>
      <View ref={anchor} collapsable={false} style={styles.place}>
        <Pressable
          accessibilityHint="Fortune mode menu"
          accessibilityRole="button"
          accessibilityState={{ expanded: isOpen }}
          analytics="chat.chat.toggle_fortune_mode_menu"
          hitSlop={8}
          onPress={() => setOpen(!isOpen)}
          style={styles.toggle}
        >
          <Text numberOfLines={1} style={styles.mode}>
            {t(`fortuneModes.${fortuneMode}`)}
          </Text>
          {badgeOf(fortuneMode)}
          <Glyph of={chevronDown} size={14} color={PALETTE.greyDark} />
        </Pressable>
      </View>
      <FloatingMenu
        analytics="chat.chat.select_fortune_mode"
        anchorRef={anchor}
        backdropAccessibilityLabel="Dismiss fortune mode popup"
        onClose={() => setOpen(false)}
        onSelect={(id) => onSelect(chatFortuneModeSchema.parse(id))}
        options={chatFortuneModeSchema.options.map((mode) => ({
          id: mode,
          label: t(`fortuneModes.${mode}`),
          badge: badgeOf(mode),
        }))}
        placementKey={isOpen}
        selectedValue={fortuneMode}
        visible={isOpen}
        width={230}
      />
    </>
  );
}

const styles = StyleSheet.create({
  place: { alignSelf: 'center', marginTop: -8 },
  toggle: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  mode: { color: PALETTE.greyDark, fontFamily: FONT_FAMILY.poppinsRegular, fontSize: 13, lineHeight: 20 },
});
