interface Described {
  bio?: string | null;
  gender?: string | null;
}

// A profile's own words, or a line in their place.
export function resolveDisplayBioText(
  profile?: Described | null,
  { male = 'He is a new comer', female = 'She is a new comer' }: { male?: string; female?: string } = {},
): string {
  return profile?.bio?.trim() || (profile?.gender === 'male' ? male : female);
}
