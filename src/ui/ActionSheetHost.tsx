/*
 * Draws the request held by the action sheet store and reports the outcome through
 * `closeActionSheet`, with the chosen action or with nothing on cancel. The effect has only a
 * cleanup, which closes the sheet when the path changes or the host unmounts.
 */
import { usePathname } from 'expo-router';
import { useEffect } from 'react';
import { useTranslation } from '@/i18n';
import { ActionRow, ActionRows } from './ActionRows';
import { closeActionSheet, useActionSheetStore } from './action-sheet';
import { BottomSelectionSheet } from './BottomSelectionSheet';

// Shows what `showActionSheet` asks for.
export function ActionSheetHost() {
  const { t } = useTranslation('common');
  const { request, isOpen } = useActionSheetStore();
  const pathname = usePathname();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sheet ends with the page that asked for it
  useEffect(() => () => closeActionSheet(), [pathname]);

  if (!request) return null;
  // Called without arguments on purpose: passed on directly, `closeActionSheet` would receive the
  // press event as the chosen action.
  const cancel = () => closeActionSheet();
  return (
    <BottomSelectionSheet visible={isOpen} onClose={cancel} description={request.title}>
      <ActionRows>
        {request.actions.map((action) => (
          <ActionRow {...action} key={action.label} onPress={() => closeActionSheet(action)} />
        ))}
      </ActionRows>
      <ActionRows isApart>
        <ActionRow
          analytics="common.action_sheet.cancel"
          label={request.cancelLabel ?? t('cancel')}
          onPress={cancel}
        />
      </ActionRows>
    </BottomSelectionSheet>
  );
}
