export { AvatarCameraBadge } from '../components/AvatarCameraBadge';
export { ProfileFormFieldLabel, ProfileFormGlassField } from '../components/ProfileFormField';
export { ProfileGenderOption } from '../components/ProfileGenderOption';
export { SelectionBadge } from '../components/SelectionBadge';
