/*
 * Lists the relationships that a profile can be given, each with the value to store, its icon and
 * the colour behind it.
 */
import type { profileIcons } from '@/ui/images/profile-icons';

interface RelationshipOption {
  // What the profile stores.
  value: string;
  /**
   * Tied to the keys of profileIcons, so an icon that doesn't exist there fails to compile.
   */
  iconKey: keyof typeof profileIcons;
  iconBackgroundColor: string;
  isRomantic?: boolean;
}

/**
 * The values are capitalised, and translateProfileRelationship lowercases them to find their text:
 * 'Lover' becomes 'lover'. A new value needs its lowercase form in that function's set, or it is
 * shown untranslated.
 */
export const RELATIONSHIP_OPTIONS: readonly RelationshipOption[] = [
  { value: 'Lover', iconKey: 'relationshipLover', iconBackgroundColor: '#A855F7', isRomantic: true },
  { value: 'Partner', iconKey: 'relationshipPartner', iconBackgroundColor: '#3B82F6', isRomantic: true },
  { value: 'Parent', iconKey: 'relationshipParent', iconBackgroundColor: '#F97316' },
  { value: 'Child', iconKey: 'relationshipChild', iconBackgroundColor: '#22C55E' },
  { value: 'Family', iconKey: 'relationshipFamily', iconBackgroundColor: '#A855F7' },
  { value: 'Colleague', iconKey: 'relationshipColleague', iconBackgroundColor: '#64748B' },
  { value: 'Other', iconKey: 'relationshipOther', iconBackgroundColor: '#6366F1' },
  { value: 'Friend', iconKey: 'relationshipFriend', iconBackgroundColor: '#EAB308' },
];
