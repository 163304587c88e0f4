export { findOwnProfile, type ProfileEditing } from '../services/profile-editing';
