export { AvatarCameraBadge } from '../avatar/AvatarCameraBadge';
export { ProfileFormFieldLabel, ProfileFormGlassField } from '../form-fields/ProfileFormField';
export { ProfileGenderOption } from '../form-fields/ProfileGenderOption';
export { SelectionBadge } from '../form-fields/SelectionBadge';
