export { GiftPicker, type GiftPickerProps, type GiftPickerTab } from '../gifts/GiftPicker';
