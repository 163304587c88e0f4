import { type Href, Stack } from 'expo-router';
import type { ComponentProps, ReactNode } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { AppBackground } from '../look/AppBackground';
import { goBackOr } from '../page/go-back';
import { SearchInputBar } from './SearchInputBar';

interface SearchPageProps extends Omit<ComponentProps<typeof SearchInputBar>, 'onCancel'> {
  title: string;
  // Where Cancel leads when this page was the first.
  parent: Href;
  // Between the sections.
  gap: number;
  children: ReactNode;
}

/**
 * A page that is there for searching: the input above, and under it what was found, or what was searched before.
 */
export const SearchPage = ({ title, parent, gap, children, ...bar }: SearchPageProps) => (
  <AppBackground>
    <Stack.Screen options={{ title }} />
    <SafeAreaView edges={['top', 'left', 'right']} style={styles.page}>
      <SearchInputBar
        {...bar}
        onCancel={() => {
          Keyboard.dismiss();
          goBackOr(parent);
        }}
      />
      <ScrollView
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { gap }]}
      >
        {children}
      </ScrollView>
    </SafeAreaView>
  </AppBackground>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, padding: 16, paddingBottom: 48 },
});
