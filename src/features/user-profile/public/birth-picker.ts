export { BirthDateTimePickerModal } from '../birth-picker/BirthDateTimePickerModal';
export { BirthInput } from '../form-fields/BirthInput';
