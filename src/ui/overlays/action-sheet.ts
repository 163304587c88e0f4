import { create } from 'zustand';
import type { AnalyticsId } from '../press/Pressable';

interface SheetAction {
  label: string;
  analytics: AnalyticsId;
  destructive?: boolean;
  onPress: () => void;
}

interface ActionSheetRequest {
  title?: string;
  actions: readonly SheetAction[];
  cancelLabel?: string;
  // Closed without a choice.
  onCancel?: () => void;
}

/** The request stays while its sheet sinks. */
export const useActionSheetStore = create<{ request: ActionSheetRequest | null; isOpen: boolean }>(() => ({
  request: null,
  isOpen: false,
}));

/**
 * Offers a few things to do, and Cancel, in the root layout's sheet. It takes the place of one that is open.
 */
export function showActionSheet(request: ActionSheetRequest): void {
  closeActionSheet();
  useActionSheetStore.setState({ request, isOpen: true });
}

/** Each request ends once: with the chosen action, or else as cancelled. */
export function closeActionSheet(chosen?: SheetAction): void {
  const { request, isOpen } = useActionSheetStore.getState();
  if (!isOpen) return;
  useActionSheetStore.setState({ isOpen: false });
  if (chosen) chosen.onPress();
  else request?.onCancel?.();
}
