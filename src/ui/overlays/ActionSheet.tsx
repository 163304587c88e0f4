import { ActionRow, type ActionRowProps, ActionRows } from './ActionRows';
import { BottomSelectionSheet } from './BottomSelectionSheet';

interface ActionSheetProps {
  visible: boolean;
  title?: string;
  // Over a dark room.
  onDark?: boolean;
  actions: readonly ActionRowProps[];
  // Stands apart from the rest. Without it, the backdrop and the back key still close the sheet.
  cancel?: Pick<ActionRowProps, 'label' | 'analytics'>;
  onClose: () => void;
  // The sheet has gone.
  onDismiss?: () => void;
}

/** A few things to do. The sheet stays until its owner hides it. */
export const ActionSheet = ({ title, actions, cancel, ...sheet }: ActionSheetProps) => (
  <BottomSelectionSheet {...sheet} description={title}>
    <ActionRows>
      {actions.map((action) => (
        <ActionRow {...action} key={action.label} />
      ))}
    </ActionRows>
    {cancel && (
      <ActionRows isApart>
        <ActionRow {...cancel} onPress={sheet.onClose} />
      </ActionRows>
    )}
  </BottomSelectionSheet>
);
