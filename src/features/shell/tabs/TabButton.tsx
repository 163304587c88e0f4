import type { BottomTabNavigationOptions } from 'expo-router/js-tabs';
import { Image, StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { DOWNWARDS, Gradient } from '@/platform/gradient';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { rocket } from '@/ui/pictures/glyphs/rocket';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { type AppTabItem, tabIcons } from './tab-items';

interface TabButtonProps {
  item: AppTabItem;
  isActive: boolean;
  // The active tab's list is scrolled down: the button leads back to its top.
  isRocket: boolean;
  options?: BottomTabNavigationOptions;
  onPress: () => void;
  onLongPress: () => void;
}

const ACTIVE_COLOR = PALETTE.brandBright;

export function TabButton({ item, isActive, isRocket, options, onPress, onLongPress }: TabButtonProps) {
  const { t } = useTranslation('navigation');
  const label = t(isRocket ? 'tabs.backToTop' : item.labelKey);

  return (
    <Pressable
      role="button"
      accessibilityState={{ selected: isActive }}
      aria-label={(!isRocket && options?.tabBarAccessibilityLabel) || label}
      testID={options?.tabBarButtonTestID}
      analytics={isRocket ? 'app.tabs.scroll_to_top' : 'app.tabs.select_tab'}
      onPress={onPress}
      onLongPress={onLongPress}
      style={styles.button}
    >
      {isActive && (
        <Gradient
          colors={['rgba(255,255,255,0.64)', 'rgba(255,255,255,0.80)']}
          {...DOWNWARDS}
          style={styles.capsule}
        />
      )}
      {isRocket ? (
        <Glyph of={rocket} color={ACTIVE_COLOR} testID={`tab-scroll-top-${item.name}`} />
      ) : (
        <Image source={isActive ? item.activeIcon : item.icon} style={styles.icon} />
      )}
      <Text
        numberOfLines={1}
        ellipsizeMode="clip"
        adjustsFontSizeToFit
        minimumFontScale={0.84}
        style={[styles.label, isActive && styles.activeLabel]}
      >
        {label}
      </Text>
    </Pressable>
  );
}

// Opens a page of its own, so it never looks active.
export function AiTalkButton({ item, options, onPress, onLongPress }: TabButtonProps) {
  const { t } = useTranslation('navigation');
  return (
    <Pressable
      role="button"
      aria-label={options?.tabBarAccessibilityLabel ?? t(item.labelKey)}
      testID={options?.tabBarButtonTestID}
      analytics="app.tabs.select_tab"
      onPress={onPress}
      onLongPress={onLongPress}
      style={styles.aiButton}
    >
      <Image source={tabIcons.aiNavigation} style={styles.aiPicture} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 54,
    width: 78,
    flexShrink: 1,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 27,
    overflow: 'hidden',
  },
  capsule: StyleSheet.absoluteFill,
  icon: { width: 24, height: 24 },
  label: {
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 12,
    lineHeight: 14,
    color: PALETTE.inkSoft,
    textAlign: 'center',
  },
  activeLabel: { fontFamily: FONT_FAMILY.poppinsMedium, lineHeight: 18, color: ACTIVE_COLOR },
  aiButton: { width: 60, height: 60, borderRadius: 30, overflow: 'hidden' },
  aiPicture: { width: 60, height: 60 },
});
