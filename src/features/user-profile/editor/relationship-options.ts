/*
 * Holds the relationships a profile can have and decides by the birth date which may be chosen.
 * One function gives the list to show, and the other tells whether a relationship already chosen
 * still fits.
 */
import type { profileIcons } from '@/ui/pictures/images/profile-icons';

import { isAdultBirthDate } from '../labels/birth-date-time';

interface RelationshipOption {
  // What the profile stores.
  value: string;
  iconKey: keyof typeof profileIcons;
  iconBackgroundColor: string;
  isForAdults?: boolean;
}

/**
 * Shown in this order. The two marked for adults drop out for a minor, which leaves six of the
 * eight.
 */
const RELATIONSHIP_OPTIONS: readonly RelationshipOption[] = [
  { value: 'Lover', iconKey: 'relationshipLover', iconBackgroundColor: '#A855F7', isForAdults: true },
  { value: 'Partner', iconKey: 'relationshipPartner', iconBackgroundColor: '#3B82F6', isForAdults: true },
  { value: 'Parent', iconKey: 'relationshipParent', iconBackgroundColor: '#F97316' },
  { value: 'Child', iconKey: 'relationshipChild', iconBackgroundColor: '#22C55E' },
  { value: 'Family', iconKey: 'relationshipFamily', iconBackgroundColor: '#A855F7' },
  { value: 'Colleague', iconKey: 'relationshipColleague', iconBackgroundColor: '#64748B' },
  { value: 'Other', iconKey: 'relationshipOther', iconBackgroundColor: '#6366F1' },
  { value: 'Friend', iconKey: 'relationshipFriend', iconBackgroundColor: '#EAB308' },
];

// Nobody under age is anybody's lover or partner. Without a date of birth nothing is known.
export const offeredRelationships = (birthDate: string): readonly RelationshipOption[] =>
  RELATIONSHIP_OPTIONS.filter(({ isForAdults }) => !isForAdults || !birthDate || isAdultBirthDate(birthDate));

/**
 * Only a known relationship can be refused. With a minor's birth date ' lover' gives false, while
 * an empty text or a word outside the list gives true, so such a stored value isn't wiped when the
 * date changes.
 */
export function isOfferedRelationship(relationship: string, birthDate: string): boolean {
  const isIt = ({ value }: RelationshipOption) => value.toLowerCase() === relationship.trim().toLowerCase();
  return !RELATIONSHIP_OPTIONS.some(isIt) || offeredRelationships(birthDate).some(isIt);
}
