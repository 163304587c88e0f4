export interface DialogButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface DialogRequest {
  title: string;
  message?: string;
  // One to three buttons; each closes the dialog.
  buttons: DialogButton[];
  // Whether the back key or a tap outside closes it without a button.
  dismissable?: boolean;
}
