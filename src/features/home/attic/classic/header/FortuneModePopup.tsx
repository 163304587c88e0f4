/*
 * Draws the list of fortune modes as a menu on a blurred panel. Popup supplies the position and
 * the backdrop, and this component adds the rows. It holds no state: the owner decides through
 * visible whether it shows, and learns of a choice through onSelect and then onClose.
 */
import { Image, type ImageSourcePropType, ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { Blur } from '@/platform/blur';
import { PALETTE } from '@/ui/look/colors';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { Popup } from './Popup';

interface FortuneModePopupProps<Id> {
  /**
   * The id serves as React key and as the value compared with selectedValue, so it has to be
   * unique. An option without an iconSource shows its label alone.
   */
  options: { id: Id; label: string; iconSource?: ImageSourcePropType; iconSize?: number }[];
  selectedValue?: Id;
  visible?: boolean;
  onSelect: (id: Id) => void;
  /**
   * Called after a choice as well as for a dismissal, so it says nothing about whether a mode was
   * picked.
   */
  onClose: () => void;
  itemHeight?: number;
  minHeight?: number;
  verticalPadding?: number;
  width?: number;
}

/**
 * Id is generic so that onSelect receives the caller's own union of ids rather than a plain
 * string. With the default sizes, two options need 2 * 40 + 2 * 8 = 96 points, exactly the
 * minimum; one option still gets 96, and three get 136.
 */
export function FortuneModePopup<Id extends string>({
  options,
  selectedValue,
  visible,
  onSelect,
  onClose,
  itemHeight = 40,
  minHeight = 96,
  verticalPadding = 8,
  width = 188,
}: FortuneModePopupProps<Id>) {
  const { t } = useTranslation('home');
  return (
    <Popup
      visible={visible}
      onClose={onClose}
      width={width}
      backdropAccessibilityLabel={t('header.dismissModeMenu')}
      panelStyle={styles.panel}
    >
      <Blur
        intensity={20}
        tint="light"
        style={[
          styles.glass,
          { minHeight: Math.max(minHeight, options.length * itemHeight + 2 * verticalPadding) },
        ]}
      >
        <ScrollView
          role="menu"
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingVertical: verticalPadding }}
        >
          {options.map(({ id, label, iconSource, iconSize = 20 }) => (
            <Pressable
              key={id}
              analytics="home.fortune_mode_popup.select_mode"
              accessibilityRole="menuitem"
              accessibilityLabel={label}
              accessibilityState={{ selected: id === selectedValue }}
              activeOpacity={0.82}
              onPress={() => {
                // The choice is reported before the menu closes. Pressing the row already selected
                // reports it too.
                onSelect(id);
                onClose();
              }}
              style={[styles.row, { height: itemHeight }, id === selectedValue && styles.selectedRow]}
            >
              {iconSource ? (
                <Image source={iconSource} style={{ width: iconSize, height: iconSize }} />
              ) : null}
              <Text
                variant="footnote"
                weight="medium"
                numberOfLines={1}
                style={[styles.label, id === selectedValue && styles.selectedLabel]}
              >
                {label}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
      </Blur>
    </Popup>
  );
}

/**
 * The glass clips the blur and the rows to the panel's rounded corners, while the panel around it
 * carries the shadow. Of the default width of 188, margins and padding take 32, and a 20-point
 * icon with its gap 28, which leaves 128 for the label before it is cut to one line.
 */
const styles = StyleSheet.create({
  panel: {
    borderRadius: 18,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
    boxShadow: '0 8px 24px rgba(75, 28, 156, 0.2)',
  },
  glass: { borderRadius: 18, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 8,
    paddingHorizontal: 8,
    borderRadius: 12,
  },
  selectedRow: { backgroundColor: PALETTE.brandTint },
  label: { flex: 1, color: PALETTE.ink },
  selectedLabel: { color: PALETTE.brandDeep },
});
