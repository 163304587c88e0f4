import { useRef } from 'react';
import { ActionSheet } from '@/features/live-kit/dialogs/ActionSheet';

export type Choice = readonly [label: string, act: () => void];

interface ChoiceSheetProps {
  visible: boolean;
  choices: readonly Choice[];
  /** While something else is being done, which would drop the choice. */
  disabled?: boolean;
  onClose: () => void;
}

/** A few things to do in a live room. What is chosen happens once the sheet has gone. */
export function ChoiceSheet({ visible, choices, disabled, onClose }: ChoiceSheetProps) {
  const chosen = useRef<(() => void) | null>(null);
  return (
    <ActionSheet
      visible={visible}
      itemList={choices.map(([label]) => label)}
      disabled={disabled}
      onSelect={(index) => {
        chosen.current ??= choices[index]?.[1] ?? null;
        onClose();
      }}
      onCancel={onClose}
      onDismiss={() => {
        const act = chosen.current;
        chosen.current = null;
        act?.();
      }}
    />
  );
}
