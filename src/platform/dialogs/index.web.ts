export { SystemDialogHost, showDialog } from './browser-dialog';
export type { DialogButton, DialogRequest } from './types';
