export { BirthDateTimePickerModal } from '../birth-picker/BirthDateTimePickerModal';
export { BirthInput } from '../components/BirthInput';
