/*
 * Shows the chosen option in a field and, while `open` is true, a sheet with the options at the
 * foot of the window. The parent owns both the open state and the value: a press here only reports
 * through `onOpenChange` and `onSelect`, and the change shows once the parent passes new props.
 * The field's press flips `open`, while the dimmed ground, the cancel button, the layer's own
 * close request and a choice each ask for `false`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { useWindowInsets } from '@/platform/strip-below';
import { PALETTE } from '../look/colors';
import { GlassModalSurface } from '../look/GlassModalSurface';
import { ModalLayer } from '../overlays/Portal';
import { Glyph } from '../pictures/Glyph';
import { checkmark } from '../pictures/glyphs/checkmark';
import { chevronDown } from '../pictures/glyphs/chevron-down';
import { Pressable } from '../press/Pressable';
import { Text } from '../text/Text';

interface SelectOption {
  /**
   * Must be unique among the options, since it is the row's key and decides which row is marked as
   * selected.
   */
  value: string;
  label: string;
}

interface AnchoredSelectFieldProps {
  options: readonly SelectOption[];
  /**
   * Null, undefined or a value that matches no option leads to the placeholder's text.
   */
  value?: string | null;
  placeholder: string;
  open: boolean;
  onOpenChange: (open: boolean) => void;
  /**
   * Also called when the option that is already selected is pressed again.
   */
  onSelect: (value: string) => void;
}

export function AnchoredSelectField({
  options,
  value,
  placeholder,
  open,
  onOpenChange,
  onSelect,
}: AnchoredSelectFieldProps) {
  const { t } = useTranslation('profile');
  // Added to the menu's lower padding, so that the list ends above the covered strip: an inset of
  // 34 gives 34 + 24 = 58.
  const { bottom } = useWindowInsets();
  const close = () => onOpenChange(false);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ expanded: open }}
        analytics="common.anchored_select_field.toggle_menu"
        onPress={() => onOpenChange(!open)}
        style={styles.field}
      >
        <Text numberOfLines={1} style={[styles.value, !value && styles.placeholder]}>
          {options.find((option) => option.value === value)?.label ?? placeholder}
        </Text>
        <Glyph of={chevronDown} size={18} color="#8A8F9D" />
      </Pressable>

      <ModalLayer visible={open} onRequestClose={close}>
        <Pressable accessible={false} activeOpacity={1} onPress={close} style={styles.dim} />
        <GlassModalSurface style={[styles.menu, { paddingBottom: bottom + 24 }]}>
          <Pressable
            accessibilityRole="button"
            analytics="common.anchored_select_field.close_menu"
            hitSlop={8}
            onPress={close}
            style={styles.cancel}
          >
            <Text style={styles.cancelLabel}>{t('editMyInfo.actions.cancel')}</Text>
          </Pressable>
          <ScrollView
            bounces={false}
            keyboardShouldPersistTaps="handled"
            style={styles.scroll}
            contentContainerStyle={styles.card}
          >
            {options.map((option) => (
              <Pressable
                key={option.value}
                accessibilityRole="menuitem"
                accessibilityState={{ selected: option.value === value }}
                analytics="common.anchored_select_field.select_option"
                onPress={() => {
                  // The choice is reported before the close request, so a parent that acts on
                  // closing has already been told the new value.
                  onSelect(option.value);
                  close();
                }}
                style={styles.option}
              >
                <Text style={styles.optionLabel}>{option.label}</Text>
                {option.value === value && <Glyph of={checkmark} size={24} color={PALETTE.brand} />}
              </Pressable>
            ))}
          </ScrollView>
        </GlassModalSurface>
      </ModalLayer>
    </>
  );
}

/**
 * The menu is held to the left, right and lower edges, so just its upper corners are round. It
 * grows with its options up to 58% of its parent's height, and beyond that the list scrolls. The
 * dimmed ground is rendered before the menu and therefore lies under it.
 */
const styles = StyleSheet.create({
  field: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: PALETTE.fieldEdge,
    backgroundColor: 'rgba(255,255,255,0.6)',
  },
  value: { flex: 1, color: PALETTE.ink, fontSize: 15, lineHeight: 20 },
  placeholder: { color: PALETTE.disabled },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.2)' },
  menu: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    maxHeight: '58%',
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    paddingTop: 12,
  },
  cancel: { alignSelf: 'flex-end', marginHorizontal: 20, marginBottom: 8, paddingVertical: 4 },
  cancelLabel: { color: PALETTE.brand, fontSize: 15, fontWeight: '500', lineHeight: 20 },
  scroll: { marginHorizontal: 16, borderRadius: 16 },
  card: { backgroundColor: PALETTE.white, borderRadius: 16 },
  option: {
    minHeight: 58,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#E4E2EC',
  },
  optionLabel: { flex: 1, color: PALETTE.ink, fontSize: 16, lineHeight: 22 },
});
