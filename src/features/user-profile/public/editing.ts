export { findOwnProfile, type ProfileEditing } from '../editor/profile-editing';
