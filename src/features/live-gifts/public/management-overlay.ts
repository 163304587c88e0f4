export { setVoiceRoomManagementSheetVisible } from '../entry/management-overlay';
