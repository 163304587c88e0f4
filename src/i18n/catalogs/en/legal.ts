/**
 * Holds the terms of use and the privacy text as two arrays of sections, each with a title and a
 * body. A body is an array with one string per paragraph, so a section can grow without changing
 * its shape. Array order is reading order, and the numbers are typed into the titles: inserting a
 * section after "2." means renumbering the later titles by hand. Section 5 of the terms says that
 * users are asked to agree again after a change that matters to them, so an edit of that kind also
 * needs a new request for consent.
 */
export const termsSections = [
  {
    title: '1. Eligibility',
    body: [
      'You may use Orlavo if you are old enough to enter into an agreement where you live. If you are younger, please use it only together with a parent or guardian who accepts these terms for you.',
    ],
  },
  {
    title: '2. Your account and access',
    body: [
      'Please sign in with your own details and keep your phone number and sign-in accounts under your control, since what happens in your account counts as done by you. If you notice something that was not you, tell us right away so that we can help.',
    ],
  },
  {
    title: '3. Acceptable use',
    body: [
      'Treat other people with respect. Do not harass, deceive or threaten anyone, do not share unlawful content, and do not try to disturb the service or get around its limits. We may restrict or close accounts that do.',
    ],
  },
  {
    title: '4. Content and features',
    body: [
      'Readings, charts, reports and AI answers are for information and entertainment. They do not replace medical, legal, financial or other professional advice, and decisions you take after reading them remain your own.',
    ],
  },
  {
    title: '5. Changes to the service',
    body: [
      'We keep improving Orlavo, so features may be added, changed or removed. When we change these terms in a way that matters to you, we ask for your agreement again before you continue.',
    ],
  },
  {
    title: '6. Contact',
    body: [
      'Questions about these terms? Send us a message through the feedback in the app and we will get back to you.',
    ],
  },
];

/**
 * Same shape and hand-typed numbering as termsSections, so one view can render both. These
 * sentences describe how the app handles data: a change to what is collected, who receives it or
 * what is removed after an account is deleted has to be matched here, and the reverse holds too.
 */
export const privacySections = [
  {
    title: '1. Information we collect',
    body: [
      'We collect what you give us, such as your phone number or sign-in account, the birth details in your profiles and the messages you write, together with basic facts about your device and how the app is used.',
    ],
  },
  {
    title: '2. How we use it',
    body: [
      'We use this information to calculate your charts and fortunes, answer your questions, connect you with masters and other people, process payments, keep accounts safe and make Orlavo better.',
    ],
  },
  {
    title: '3. Sharing',
    body: [
      'We do not sell your personal information. We share it only with the providers that help us run the service, with the people you choose to talk to, and with authorities where the law requires it.',
    ],
  },
  {
    title: '4. How long we keep it',
    body: [
      'We keep your information for as long as you have an account. After you delete it, we remove your information unless the law asks us to keep a part of it for longer.',
    ],
  },
  {
    title: '5. Your choices',
    body: [
      'You can change your profiles in the app at any time. To have other information updated or deleted, contact support and we will take care of it.',
    ],
  },
  {
    title: '6. Contact',
    body: [
      'Questions about your privacy? Send us a message through the feedback in the app and we will get back to you.',
    ],
  },
];
