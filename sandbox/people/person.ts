import type { AuthProvider, SocialPhoneBindingProvider } from '@orlavo/shared-types/auth';
import type { UserMe } from '@orlavo/shared-types/profile';

/** What people write about themselves. */
type About = Pick<
  UserMe,
  'bio' | 'birthDate' | 'birthTime' | 'gender' | 'nationality' | 'zodiacSign' | 'language' | 'expertise'
>;

export interface Person extends About {
  /** 32 lower-case hexadecimal digits: chat and live rooms take no other ids. */
  id: string;
  userIdDisplay: string;
  name: string;
  email: string | null;
  phoneNumber: string | null;
  avatarUrl: string | null;
  provider: AuthProvider;
  termSignedVer: number | null;
  termSignedAt: string | null;
  masterStatus: UserMe['masterStatus'];
  disabledAt: string | null;
  inviteCode: string;
  invitedBy: string | null;
  joinedAt: string;
  /** The accounts at other providers that sign this person in. */
  linked: Partial<Record<SocialPhoneBindingProvider, LinkedAccount>>;
}

interface LinkedAccount {
  subject: string;
  email: string | null;
}
