export { ActionSheet } from '../dialogs/ActionSheet';
export { ConfirmDialog } from '../dialogs/ConfirmDialog';
