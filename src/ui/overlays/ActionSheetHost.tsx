/*
 * Connects the action sheet store to the one sheet that draws its requests. Choices, Cancel and a
 * change of page all go through closeActionSheet, which marks the sheet closed before it runs the
 * chosen action or the request's onCancel.
 */
import { usePathname } from 'expo-router';
import { useEffect } from 'react';
import { useTranslation } from '@/i18n';
import { ActionSheet } from './ActionSheet';
import { closeActionSheet, useActionSheetStore } from './action-sheet';

/** Shows what `showActionSheet` asks for. */
export function ActionSheetHost() {
  const { t } = useTranslation('common');
  const { request, isOpen } = useActionSheetStore();
  const pathname = usePathname();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sheet ends with the page that asked for it
  useEffect(() => () => closeActionSheet(), [pathname]);

  // Holds before the first request. Closing leaves the request in the store, so the sheet stays
  // mounted with visible false.
  if (!request) return null;
  return (
    <ActionSheet
      visible={isOpen}
      title={request.title}
      actions={request.actions.map((action) => ({ ...action, onPress: () => closeActionSheet(action) }))}
      cancel={{ label: request.cancelLabel ?? t('cancel'), analytics: 'common.action_sheet.cancel' }}
      onClose={() => closeActionSheet()}
    />
  );
}
