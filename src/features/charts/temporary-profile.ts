import type { UserProfile } from '@orlavo/shared-types/profile';
import { isRecord } from '@/core/is-record';
import type { RouteProfile } from '@/features/user-profile/public/route-pair';

// A link may leave out anything but the id.
export type ProfileSnapshot = Pick<RouteProfile, 'id'> & Partial<RouteProfile>;

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';

// Somebody whom a consultation shows, and who isn't among the user's own profiles.
export function toTemporaryUserProfile(snapshot: ProfileSnapshot | undefined): UserProfile | undefined {
  const { id, name, localizedName, gender, birthTime, birthPlace } = snapshot ?? {};
  if (!id || !isText(name) || !gender || !isText(birthTime) || !isRecord(birthPlace)) return undefined;
  const now = new Date().toISOString();
  return {
    id,
    name,
    ...(isText(localizedName) && { localizedName }),
    gender,
    birthTime,
    birthPlace,
    userId: 'master-chat-context',
    relationship: null,
    currentResidence: birthPlace,
    specialAttention: false,
    birthdayReminder: false,
    defaultUserProfile: false,
    avatarUrl: null,
    createdAt: now,
    updatedAt: now,
  };
}
