export { GiftPicker, type GiftPickerTab } from '../gifts/GiftPicker';
