export { findOwnProfile, type ProfileEditing } from '../editor/editor-purpose';
