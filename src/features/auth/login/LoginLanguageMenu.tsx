/*
 * Shows the current language as a chip and, while open, a list from which another can be chosen.
 * The open state belongs to the parent, which hears of each change through onOpenChange, while the
 * language itself lives in the locale store. A choice closes the menu and then goes to the store,
 * and chip, list and checkmark follow the store's locale on the next render.
 */
import { everyLocale } from '@orlavo/shared-types/locales';
import { StyleSheet, View } from 'react-native';
import type { AppLocale } from '@/i18n';
import { useTranslation } from '@/i18n';
import { useLocaleStore } from '@/store/locale.store';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Glyph } from '@/ui/pictures/Glyph';
import { checkmark } from '@/ui/pictures/glyphs/checkmark';
import { chevronDown } from '@/ui/pictures/glyphs/chevron-down';
import { chevronUp } from '@/ui/pictures/glyphs/chevron-up';
import { globeOutline } from '@/ui/pictures/glyphs/globe-outline';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * The menu lists the languages in this order. Each one also needs its own text under
 * loginScreen.languageOptions, from which its row takes the label.
 */
const LOGIN_LANGUAGES = everyLocale(['zh-CN', 'en', 'ms', 'id', 'th', 'vi', 'km']);

interface LoginLanguageMenuProps {
  /**
   * Held by the parent, so that it can close the menu when it moves to another page.
   */
  isOpen: boolean;
  onOpenChange: (isOpen: boolean) => void;
}

export function LoginLanguageMenu({ isOpen, onOpenChange }: LoginLanguageMenuProps) {
  const { t } = useTranslation('auth');
  const { locale, setLocale } = useLocaleStore();

  // Closes the menu first, so that the list does not wait for the language change. With 'en' in
  // use, a tap on 'en' only closes the menu, while a tap on 'ms' also calls setLocale('ms'), whose
  // result is not awaited.
  const choose = (choice: AppLocale) => {
    onOpenChange(false);
    if (choice !== locale) void setLocale(choice);
  };

  return (
    <View style={styles.anchor}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`${t('loginScreen.language')}, ${t(`loginScreen.languageOptions.${locale}`)}`}
        accessibilityState={{ expanded: isOpen }}
        analytics="auth.login.open_language_picker"
        hitSlop={8}
        onPress={() => onOpenChange(!isOpen)}
        style={styles.chip}
      >
        <Glyph of={globeOutline} size={16} color={PALETTE.brandDeep} />
        <Text style={styles.chipLabel}>{t(`loginScreen.languageOptions.${locale}`)}</Text>
        <Glyph of={isOpen ? chevronUp : chevronDown} size={14} color={PALETTE.brandDeep} />
      </Pressable>
      {isOpen && (
        <View accessibilityRole="menu" style={styles.menu}>
          {LOGIN_LANGUAGES.map((option) => {
            // One comparison drives the tint, the label's look, the checkmark and the selected
            // state for screen readers, so they cannot disagree.
            const isCurrent = option === locale;
            return (
              <Pressable
                key={option}
                accessibilityRole="menuitem"
                accessibilityState={{ selected: isCurrent }}
                analytics={{ name: 'auth.login.select_language', params: { locale: option } }}
                onPress={() => choose(option)}
                style={[styles.option, isCurrent && styles.currentOption]}
                testID={`auth.login.select_language.${option}`}
              >
                <Text style={[styles.optionLabel, isCurrent && styles.currentLabel]}>
                  {t(`loginScreen.languageOptions.${option}`)}
                </Text>
                {isCurrent && <Glyph of={checkmark} size={16} color={PALETTE.brand} />}
              </Pressable>
            );
          })}
        </View>
      )}
    </View>
  );
}

/**
 * The menu is taken out of the layout, so opening it pushes nothing down. Its top of 42 leaves a
 * gap of 8 under the chip's height of 34.
 */
const styles = StyleSheet.create({
  anchor: { alignItems: 'flex-end', zIndex: 1 },
  chip: {
    height: 34,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 17,
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.9)',
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  chipLabel: {
    color: PALETTE.brandDeep,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 13,
    lineHeight: 20,
  },
  menu: {
    position: 'absolute',
    top: 42,
    right: 0,
    minWidth: 208,
    padding: 6,
    borderRadius: 18,
    backgroundColor: PALETTE.white,
    boxShadow: '0 12px 36px rgba(75, 28, 156, 0.2)',
  },
  option: {
    minHeight: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
  currentOption: { backgroundColor: '#F5EDFF' },
  optionLabel: {
    color: PALETTE.inkSoft,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 14,
    lineHeight: 22,
  },
  currentLabel: { color: PALETTE.brand, fontFamily: FONT_FAMILY.poppinsMedium },
});
