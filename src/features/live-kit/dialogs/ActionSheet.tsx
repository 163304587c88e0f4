import { useKitTranslation } from '@/i18n/live-kit';
import { ActionRow, ActionRows } from '@/ui/ActionRows';
import { BottomSelectionSheet } from '@/ui/BottomSelectionSheet';

interface ActionSheetProps {
  visible: boolean;
  itemList: readonly string[];
  showCancel?: boolean;
  /** Nothing can be chosen for now. */
  disabled?: boolean;
  /** The sheet stays until its owner hides it. */
  onSelect: (index: number) => void;
  onCancel: () => void;
  /** The sheet has gone. */
  onDismiss?: () => void;
}

/** A few things to do in a live room. */
export function ActionSheet({
  visible,
  itemList,
  showCancel = true,
  disabled,
  onSelect,
  onCancel,
  onDismiss,
}: ActionSheetProps) {
  const { t } = useKitTranslation();
  return (
    <BottomSelectionSheet visible={visible} onClose={onCancel} onDismiss={onDismiss}>
      <ActionRows>
        {itemList.map((label, index) => (
          <ActionRow
            key={label}
            label={label}
            analytics="live_kit.action_sheet.select"
            disabled={disabled}
            onPress={() => onSelect(index)}
          />
        ))}
      </ActionRows>
      {showCancel && (
        <ActionRows isApart>
          <ActionRow label={t('common.cancel')} analytics="live_kit.action_sheet.cancel" onPress={onCancel} />
        </ActionRows>
      )}
    </BottomSelectionSheet>
  );
}
