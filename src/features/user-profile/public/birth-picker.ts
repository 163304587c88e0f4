export { BirthDateTimePickerModal } from '../birth-picker/BirthDateTimePickerModal';
export { BirthDateTimeField } from '../components/BirthDateTimeField';
export { BirthInput } from '../components/BirthInput';
