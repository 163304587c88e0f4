/*
 * Builds the approved masters that the sandbox starts with, once, when the module loads. Each
 * entry pairs a fixed person with an offer, and the helper lays that offer over the shared
 * defaults, so an entry states only what sets it apart. The ids are plain strings that the seeded
 * orders in served.ts repeat: renaming 'chen', 'mali' or 'aisyah' here alone would compile and
 * leave those orders without their master.
 */
import { AISYAH, MALI, MINH, RAVI, SOPHEAK, SU, WULAN } from '../people/masters';
import type { Person } from '../people/person';
import { CHEN } from '../people/seed';
import { BEGINNER, type Master } from './master';

/**
 * Partial lets an offer set any field of a master, and the Pick makes four of them compulsory
 * again, because a property required on one side of an intersection is required in the whole. An
 * entry with nothing to say must therefore still write serviceIntroduction: null, as 'sopheak'
 * does; leaving the key out fails to compile.
 */
type Offer = Partial<Master> &
  Pick<Master, 'specialties' | 'professionalExperience' | 'introduction' | 'serviceIntroduction'>;

/**
 * Later spreads win, so the order is defaults, then what approved masters share, then the offer.
 * 'ravi' gives no chatPrice and keeps the one in BEGINNER, while 'chen' gives manner 'person' and
 * loses the shared 'answers'. The merge is shallow: a past in an offer replaces the default object
 * whole, so it needs all its fields. The approval date is the moment the person joined, unless the
 * offer names another.
 */
const approved = (id: string, person: Person, offer: Offer): Master => ({
  ...BEGINNER,
  id,
  userId: person.id,
  displayName: person.name,
  status: 'approved',
  approvedAt: person.joinedAt,
  manner: 'answers',
  serviceScope: 'global',
  ...offer,
});

/**
 * The past totals are a base, to which orderCountsOf adds the orders on the shelf. For 'chen' the
 * seed there holds 22 text and 22 voice orders, so a fresh sandbox counts 1486 + 22 = 1508 and 832
 * + 22 = 854, together 2362. Raising a total here raises the order count in a summary, but not the
 * income, which is summed from served orders alone.
 */
export const MASTERS: Master[] = [
  approved('chen', CHEN, {
    manner: 'person',
    isNewcomerBenefitEligible: true,
    badgeLevel: 5,
    chatPrice: 50,
    callPrice: 3,
    specialties: ['Bazi', 'Feng Shui', 'Five Elements', 'Career'],
    professionalExperience: '10+',
    past: { textOrders: 1486, voiceOrders: 832, ratings: 940, ratingAvg: 4.9 },
    introduction:
      'I learnt the four pillars at my grandfather’s table in Guangzhou, copying charts by hand before I was allowed to say a word about one. Thirty years later I still begin the same way: I look for a long time, and then I tell you plainly which seasons are with you and which ask for patience. I don’t sell charms.',
    serviceIntroduction:
      '## What I can help with\n- **Career:** when to move, when to stay\n- **Your ten-year luck**, and the year ahead\n- A desk, a door or a shop front\n\n> Bring your hour of birth if you know it. If not, ask your mother.',
  }),
  approved('mali', MALI, {
    isBusy: true,
    badgeLevel: 4,
    chatPrice: 40,
    callPrice: 3,
    specialties: ['Tarot', 'Relationships', 'Healing'],
    professionalExperience: '9',
    past: { textOrders: 590, voiceOrders: 374, ratings: 410, ratingAvg: 4.8 },
    introduction:
      'I laid my first cards between customers at my aunt’s flower stall in Chiang Mai. People come to me about love, mostly, and leave knowing what they themselves want, which is the more useful thing.',
    serviceIntroduction:
      '1. You ask **one** question\n2. I lay five cards and tell you what I see\n3. We find one small thing to do this week',
  }),
  approved('aisyah', AISYAH, {
    isNewcomerBenefitEligible: true,
    badgeLevel: 3,
    chatPrice: 30,
    specialties: ['Horoscope', 'Career', 'Confidant'],
    professionalExperience: '6',
    past: { textOrders: 371, voiceOrders: 141, ratings: 230, ratingAvg: 4.7 },
    introduction:
      'A school counsellor in Ipoh by day, a reader of birth charts by night. I use the sky as a calendar, never as a verdict.',
    serviceIntroduction:
      '- Your birth chart, in *everyday words*\n- Studies, first jobs and second thoughts\n- In Malay or English',
  }),
  approved('minh', MINH, {
    isAvailable: false,
    badgeLevel: 4,
    chatPrice: 45,
    callPrice: 3,
    specialties: ['Bazi', 'Ching', 'Feng Shui'],
    professionalExperience: '10+',
    past: { textOrders: 702, voiceOrders: 505, ratings: 520, ratingAvg: 4.8 },
    introduction:
      'Three generations of my family have chosen the days for the weddings and shop openings of our street in Huế. I rise early and close early.',
    serviceIntroduction:
      '## Choosing a day\nTell me **what** is to begin and **who** begins it. You get three dates, and the reason for each.',
  }),
  approved('wulan', WULAN, {
    isNewcomerBenefitEligible: true,
    badgeLevel: 3,
    chatPrice: 25,
    specialties: ['Dreams', 'Healing', 'Support'],
    professionalExperience: '8',
    past: { textOrders: 288, voiceOrders: 160, ratings: 205, ratingAvg: 4.9 },
    introduction:
      'I was a midwife in Yogyakarta for twenty years, and at four in the morning people tell you their dreams. I have been listening ever since.',
    serviceIntroduction:
      'Write your dream down **as soon as you wake**, colours and all. Nothing is too odd to tell.',
  }),
  approved('ravi', RAVI, {
    isVoiceCallEnabled: false,
    badgeLevel: 2,
    specialties: ['Numerology', 'Career'],
    professionalExperience: '4',
    past: { textOrders: 86, voiceOrders: 0, ratings: 41, ratingAvg: 4.6 },
    introduction:
      'An accountant from Penang who kept on counting after hours. I answer in writing, so that you can check my sums.',
    serviceIntroduction: '- Names for a child or a business\n- Your personal year, month by month',
  }),
  approved('su', SU, {
    isNewcomerBenefitEligible: true,
    badgeLevel: 4,
    chatPrice: 35,
    specialties: ['Ziwei', 'Qimen', 'Relationships'],
    professionalExperience: '7',
    past: { textOrders: 455, voiceOrders: 219, ratings: 300, ratingAvg: 4.8 },
    introduction:
      'I studied the history of astronomy in Hangzhou and stayed for the star charts. I read the twelve palaces for couples, and for people who wonder whether to become one.',
    serviceIntroduction:
      '## For two\nSend both birth times. I show you where you **rest** each other and where you **rub**.',
  }),
  approved('sopheak', SOPHEAK, {
    manner: 'never-answers',
    chatPrice: 15,
    callPrice: 1,
    specialties: ['Physiognomy', 'Cleansing'],
    professionalExperience: '2',
    past: { textOrders: 12, voiceOrders: 3, ratings: 6, ratingAvg: 4.1 },
    introduction:
      'I read faces and palms in Kampot, and grow pepper in the hills behind it, where my phone seldom finds a signal.',
    serviceIntroduction: null,
  }),
];
