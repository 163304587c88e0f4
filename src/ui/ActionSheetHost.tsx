import { usePathname } from 'expo-router';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { closeActionSheet, type SheetAction, useActionSheetStore } from './action-sheet';
import { BottomSelectionSheet } from './BottomSelectionSheet';
import { PALETTE } from './colors';
import { Pressable } from './Pressable';
import { Text } from './Text';

// Shows what `showActionSheet` asks for.
export function ActionSheetHost() {
  const { t } = useTranslation('common');
  const { request, isOpen } = useActionSheetStore();
  const pathname = usePathname();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sheet ends with the page that asked for it
  useEffect(() => () => closeActionSheet(), [pathname]);

  if (!request) return null;
  const cancel = () => closeActionSheet();
  return (
    <BottomSelectionSheet visible={isOpen} onClose={cancel} description={request.title}>
      <View style={styles.group} testID="action-sheet">
        {request.actions.map((action) => (
          <Row {...action} key={action.label} onPress={() => closeActionSheet(action)} />
        ))}
      </View>
      <View style={[styles.group, styles.cancel]}>
        <Row
          analytics="common.action_sheet.cancel"
          label={request.cancelLabel ?? t('cancel')}
          onPress={cancel}
        />
      </View>
    </BottomSelectionSheet>
  );
}

const Row = ({ label, analytics, destructive, onPress }: SheetAction) => (
  <Pressable accessibilityRole="button" analytics={analytics} onPress={onPress} style={styles.row}>
    <Text variant="callout" weight="medium" style={[styles.label, destructive && styles.destructive]}>
      {label}
    </Text>
  </Pressable>
);

const styles = StyleSheet.create({
  group: { gap: 1, borderRadius: 18, overflow: 'hidden', backgroundColor: PALETTE.page },
  cancel: { marginTop: 10 },
  row: { minHeight: 54, padding: 12, justifyContent: 'center', backgroundColor: PALETTE.white },
  label: { color: PALETTE.ink, textAlign: 'center' },
  destructive: { color: PALETTE.danger },
});
