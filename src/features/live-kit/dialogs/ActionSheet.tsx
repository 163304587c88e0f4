import { useTranslation } from '@/i18n';
import { ActionSheet as HouseActionSheet } from '@/ui/overlays/ActionSheet';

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
  const { t } = useTranslation('liveKit');
  return (
    <HouseActionSheet
      onDark
      visible={visible}
      actions={itemList.map((label, index) => ({
        label,
        analytics: 'live_kit.action_sheet.select',
        disabled,
        onPress: () => onSelect(index),
      }))}
      cancel={
        showCancel ? { label: t('common.cancel'), analytics: 'live_kit.action_sheet.cancel' } : undefined
      }
      onClose={onCancel}
      onDismiss={onDismiss}
    />
  );
}
