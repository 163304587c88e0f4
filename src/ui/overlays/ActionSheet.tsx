import { ActionRow, type ActionRowProps, ActionRows } from './ActionRows';
import { BottomSelectionSheet } from './BottomSelectionSheet';

interface ActionSheetProps {
  visible: boolean;
  title?: string;
  actions: readonly ActionRowProps[];
  // Stands apart from the rest. Without it, the backdrop and the back key still close the sheet.
  cancel?: Pick<ActionRowProps, 'label' | 'analytics'>;
  onClose: () => void;
  // The sheet has gone.
  onDismiss?: () => void;
}

// A few things to do. The sheet stays until its owner hides it.
export const ActionSheet = ({ visible, title, actions, cancel, onClose, onDismiss }: ActionSheetProps) => (
  <BottomSelectionSheet visible={visible} onClose={onClose} onDismiss={onDismiss} description={title}>
    <ActionRows>
      {actions.map((action) => (
        <ActionRow {...action} key={action.label} />
      ))}
    </ActionRows>
    {cancel && (
      <ActionRows isApart>
        <ActionRow {...cancel} onPress={onClose} />
      </ActionRows>
    )}
  </BottomSelectionSheet>
);
