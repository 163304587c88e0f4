import type { MasterProfessionalExperience, MasterServiceScope } from '@orlavo/shared-types/master';

export interface Master {
  /** Not the id of the person. */
  id: string;
  userId: string;
  displayName: string;
  status: 'pending' | 'approved' | 'rejected';
  latestReviewId: string | null;
  approvedAt: string | null;
  /** How they take a consultation: a `person` signs in and answers, the sandbox plays the others. */
  manner: 'person' | 'answers' | 'never-answers';
  isAvailable: boolean;
  /** In a call. */
  isBusy: boolean;
  isTextChatEnabled: boolean;
  isVoiceCallEnabled: boolean;
  isNewcomerBenefitEligible: boolean;
  chatPrice: number;
  callPrice: number;
  badgeLevel: number;
  serviceScope: MasterServiceScope;
  specialties: string[];
  professionalExperience: MasterProfessionalExperience;
  introduction: string | null;
  /** Markdown. */
  serviceIntroduction: string | null;
  /** From before the sandbox's own records begin. */
  past: { textOrders: number; voiceOrders: number; ratings: number; ratingAvg: number };
}

/** Where everybody begins. */
export const BEGINNER = {
  latestReviewId: null,
  manner: 'person',
  isAvailable: true,
  isBusy: false,
  isTextChatEnabled: true,
  isVoiceCallEnabled: true,
  isNewcomerBenefitEligible: false,
  chatPrice: 20,
  callPrice: 2,
  badgeLevel: 1,
  past: { textOrders: 0, voiceOrders: 0, ratings: 0, ratingAvg: 0 },
} satisfies Partial<Master>;
