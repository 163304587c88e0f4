export { SystemDialogHost, showDialog } from './browser-dialog';
export type { DialogRequest } from './types';
