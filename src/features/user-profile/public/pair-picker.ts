export { UserProfilePickerPanel } from '../pair-picker/UserProfilePickerPanel';
