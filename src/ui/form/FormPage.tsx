/*
 * Lays out a whole page for a form: a header that stays in place and, below it, a scrolling column
 * for the fields. All props but the children go to the header.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { AppBackground } from '@/ui/look/AppBackground';
import { InsetPageHeader, type PageHeaderRowProps } from '@/ui/page/headers';

export function FormPage({ children, ...header }: PageHeaderRowProps & { children: ReactNode }) {
  // Added to the column's lower padding, so the last field can scroll clear of the bottom inset:
  // 34 + 24 = 58.
  const { bottom } = useSafeAreaInsets();
  return (
    <AppBackground>
      <InsetPageHeader {...header} />
      <KeyboardAwareScrollView
        bottomOffset={16}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.scroll}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      >
        {children}
      </KeyboardAwareScrollView>
    </AppBackground>
  );
}

/**
 * flexGrow lets a short form fill the height, while a long one still scrolls.
 */
const styles = StyleSheet.create({
  scroll: { flex: 1 },
  content: { flexGrow: 1, gap: 12, paddingHorizontal: 16, paddingTop: 8 },
});
