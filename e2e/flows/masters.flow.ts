/*
 * Browser scenarios about masters: reading about one, reviewing, reporting and blocking, applying
 * to become one, proving an identity, and going on and off duty. Each flow drives the visible page
 * while a sandbox server is steered beside it, with answers made to fail, a clock moved on and
 * stored state read back. The steps of a flow lean on each other, since every press starts from
 * what the step before left on the screen and in the sandbox. The application and the identity
 * flow share the photo, the upload helper and the search through browser storage.
 */
import { CHEN, expect, flow, LIN, type Visitor } from '@orlavo/e2e';
import sharp from 'sharp';
import { files } from '../../sandbox/uploads/files';

/** As a camera leaves it: lying on its side, and telling where it was taken. */
const PHOTO = {
  name: 'paper.jpg',
  mimeType: 'image/jpeg',
  buffer: await sharp(new URL('../../src/assets/avatar.webp', import.meta.url).pathname)
    .resize(60, 40)
    .withExif({ IFD3: { GPSLatitudeRef: 'N', GPSLatitude: '3/1 8/1 0/1' } })
    .withMetadata({ orientation: 6 })
    .jpeg()
    .toBuffer(),
};
/**
 * Both review flows move the sandbox clock by this much after sending, and expect the outcome
 * right away, so a sandbox review must be over within 60 seconds of its own time.
 */
const REVIEW_MS = 60_000;
/**
 * The identity flow expects the last four characters back in a masked form, and both flows search
 * browser storage for the whole value. It has to stay distinctive enough not to turn up there by
 * chance.
 */
const ID_NUMBER = '960418-07-5566';

/**
 * Listening for the file chooser begins together with the press, as the event could otherwise pass
 * before anyone waits for it. The card must be disabled while the chooser is open. The helper
 * returns once the file is handed over, not once it is uploaded, so callers poll the card's text
 * themselves.
 */
async function upload({ page, press, find }: Visitor, card: string) {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), press(card)]);
  expect(await find(card).isDisabled()).toBe(true);
  await chooser.setFiles(PHOTO);
}

const AVAILABILITY = 'master.master_center_availability.toggle_availability';

/**
 * Both storages become one string, so a search finds a value under whatever key it was saved.
 */
const storedOnDevice = ({ page }: Visitor) => page.evaluate('JSON.stringify([localStorage, sessionStorage])');

flow('reads about a master from the home, and goes on to ask', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, see, scrollTo, find, page, checkAccessibility } = stage;
  await open('/');
  await scrollTo('recommendation-card-chen');
  await press('recommendation-card-chen');
  await see('2300+');
  await see('master-detail-about-text-read-more');
  // The phrase lies beyond the shortened text. Its absence here gives the polled check after the
  // press its meaning.
  expect(await find('master-detail-about-text').innerText()).not.toContain('sell charms');
  await press('master-detail-about-text-read-more');
  await expect.poll(() => find('master-detail-about-text').innerText()).toContain('sell charms');
  await press('master.master_detail.follow');
  await press('Not now');
  await see('master.master_detail.unfollow');
  await press('View all');
  await see('Patient with all my questions');
  await checkAccessibility();
  await press('master.master_detail.consult_text');
  await expect.poll(() => page.url()).toMatch(/master-chat\/consult\?.*masterId=chen/);
});

flow('reviews a master once, then reports and blocks her', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, type, see, find, sandbox } = stage;
  // A hold with an answer gives that answer until the release, so the retry button must be on the
  // screen before the release and be pressed after it.
  sandbox.hold('GET /follows/*/status', { status: 503 });
  await open('/master-detail?masterId=mali');
  await see('master.master_detail.retry_follow_status');
  sandbox.release();
  await press('master.master_detail.retry_follow_status');
  await see('master.master_detail.follow');
  // Unlike a hold, this spends itself on one request: the first press fails and the second opens
  // the form.
  sandbox.next('GET /reviews/masters/*/eligibility', { status: 503 });
  await press('Write a review');
  await see('Something went wrong');
  await press('Write a review');
  // Three whole stars and half of the fourth make the 3.5 expected after sending.
  await press('master-review-star-4-half');
  await type('master-review-comment-input', ' Kind, and to the point. ');
  sandbox.next('POST /reviews', { status: 503 });
  await press('master-review-submit-button');
  await see("Your review wasn't sent");
  // Nothing is entered again before this press, so the form must have kept its stars and comment
  // through the failure.
  await press('master-review-submit-button');
  await see('3.5');
  await press('Write a review');
  await see('You have already reviewed this master.');
  await press('master-review-close-button');

  await press('master.master_detail.more');
  await press('master.master_detail.report');
  await press('master-report-reason-spam');
  await press('master-report-submit-button');
  await see('We will look into your report');

  // The code in the body selects the message about a full list. Nobody was blocked by this
  // attempt, so the same menu must still offer the block afterwards.
  sandbox.next('POST /safety/masters/*/block', {
    status: 409,
    body: { code: 'SAFETY_ACCOUNT_BLOCK_LIMIT_REACHED' },
  });
  await press('master.master_detail.more');
  await press('master.master_detail.block');
  await see('Your blocked list is full');
  await press('master.master_detail.more');
  await press('master.master_detail.block');
  await see('You blocked this master');
  expect(await find('master.master_detail.consult_text').isDisabled()).toBe(true);
  await press('master.master_detail.more');
  await press('master.master_detail.unblock');
  await see('master.master_detail.follow');
});

flow('keeps the id of a link inside its own request', { as: LIN.phoneNumber }, async ({ open, see }) => {
  // An encoded slash and question mark, or two bare dots, could lead a request to another path if
  // the id were put into its address as it stands. Either way the page has to end at the notice of
  // a missing master.
  for (const masterId of ['..%2Fusers%2Fme%3Fx%3D', '..']) {
    await open(`/master-detail?masterId=${masterId}`);
    await see('This master is no longer available.');
  }
});

flow(
  'applies to be a master while the specialties change, is approved, and serves a first customer',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { open, press, type, see, find, doubleTap, reload, page, sandbox, checkAccessibility } = stage;
    const SUBMIT = 'master.become_amaster.submit_application';
    sandbox.deliverPushes();
    await open('/profile');
    await press('profile.me.become_master');
    // These two fields are filled twice, because the reload further down must leave them empty.
    const typeSecrets = async () => {
      await type('become-master-real-name-input', 'Lin Yue');
      await type('become-master-id-number-input', ID_NUMBER);
    };
    await type('become-master-nickname-input', 'Moon Lin');
    await typeSecrets();
    for (const id of ['numerology', 'tarot', 'dreams']) await press(`become-master-specialty-${id}`);
    await press('become-master-scope-china');
    await press('become-master-scope-overseas');
    await press('become-master-experience-slider');
    await press('master.become_amaster.toggle_terms_agreement');
    // Sent too early on purpose: without photos the page answers by itself, and the count of
    // requests below leaves no room for this press.
    await press(SUBMIT);
    await see('Please upload both front and back ID photos');
    for (const card of ['become-master-front-upload', 'become-master-back-upload']) {
      await upload(stage, card);
      await expect.poll(() => find(card).innerText()).toContain('UPLOADED');
    }

    // As where the system ends the app behind the album.
    expect(await storedOnDevice(stage)).not.toContain(ID_NUMBER);
    await reload();
    await see('UPLOADED');
    // The uploads outlive the reload, but the real name must not, just as the ID number was not
    // found in storage.
    expect(await find('become-master-real-name-input').inputValue()).toBe('');
    await typeSecrets();
    await press('master.become_amaster.toggle_terms_agreement');
    await checkAccessibility();

    // The specialty disappears after it was chosen and before the form is sent, so the first real
    // submission carries an outdated choice.
    sandbox.retireSpecialty('dreams');
    await press(SUBMIT);
    await see('Specialty options changed');
    await doubleTap(SUBMIT);
    await see('profile.me.open_followers');
    // One request belongs to the press that met the changed options and one to the double tap. A
    // third would mean that the second tap, or the early press without photos, had also been sent.
    expect(sandbox.requests.filter((request) => request === 'POST /master/becomeMaster')).toHaveLength(2);
    // The nickname was not typed again after the reload, yet the master is later found under it,
    // so a draft was kept. Once the application is accepted, that draft has to be gone.
    expect(await storedOnDevice(stage)).not.toContain('Moon Lin');

    await sandbox.advanceClock(REVIEW_MS);
    // An array inside toMatchObject must match in length too, so Tarot has to be the only
    // specialty left of those pressed.
    expect(sandbox.masterOf(LIN.phoneNumber)).toMatchObject({
      specialties: ['Tarot'],
      professionalExperience: '5',
    });
    await see('Total Balance');
    await press('system-tray-open');
    await page.waitForURL('**/master-center');

    await press(AVAILABILITY);
    await see('Online');
    // Lin is already online when the second window opens. From here the two windows take turns,
    // and each see waits for what the other side has just done.
    const chen = await stage.invite({ as: CHEN.phoneNumber });
    sandbox.setCoins(CHEN.phoneNumber, 20);
    await chen.open('/party?surface=master');
    await chen.scrollTo('Moon Lin');
    await chen.press('Moon Lin');
    await chen.press('master.master_detail.consult_text');
    await chen.type('master-chat-consult-question-input', 'Which card is mine?');
    await chen.press('master-chat-consult-now-button');
    await press('master_chat.pending_order_banner.open');
    await see('Which card is mine?');
    await type('master-chat-input', 'The Star.');
    await press('master-chat.master_chat.send_message');
    await chen.see('The Star.');
    await chen.press('master-chat.master_chat.header_action');
    await chen.press('master-chat-confirm-end');
    await see('This consultation has ended.');
    await press('Back');
    await see('14 today');
  },
);

flow(
  'sends the newest photos of a document, and reads why they were refused',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { open, press, type, see, find, reload, sandbox, page, checkAccessibility } = stage;
    // Each id gets the page's prefix, so 'submit' becomes 'identity-verification-submit'. The cast
    // tells the compiler that there are exactly three strings, which map alone does not.
    const [FRONT, BACK, SUBMIT] = ['front-upload', 'back-upload', 'submit'].map(
      (id) => `identity-verification-${id}`,
    ) as [string, string, string];
    const uploaded = (card: string) => expect.poll(() => find(card).innerText()).toContain('Uploaded');
    await open('/identity-verification');
    await press(SUBMIT);
    await see("Enter your name and your document's number.");
    await type('identity-verification-real-name-input', 'Lin Yue');
    await type('identity-verification-id-number-input', ID_NUMBER);
    await upload(stage, FRONT);
    await uploaded(FRONT);
    // Kept so that, after the front has been replaced and sent, the old preview can be shown to be
    // released.
    const firstFront = (await find(FRONT).locator('img').getAttribute('src')) ?? '';
    await checkAccessibility();

    // The front is replaced slowly, and the back overtakes it.
    const held = page.waitForRequest(
      (request) => request.method() === 'PUT' && request.url().includes('/media/uploads/'),
    );
    // The promise's executor runs at once and replaces this empty function, so calling release
    // later really opens the gate.
    let release = () => {};
    const released = new Promise<void>((resolve) => {
      release = resolve;
    });
    // Only the first upload waits, which is the new front. The back, sent second, passes straight
    // through and finishes earlier.
    await page.route('**/media/uploads/*', (route) => released.then(() => route.continue()), { times: 1 });
    await upload(stage, FRONT);
    // The last part of the held upload's path names the new front, and later finds both the
    // address in the request and the stored bytes.
    const newFront = new URL((await held).url()).pathname.split('/').at(-1);
    await upload(stage, BACK);
    await uploaded(BACK);
    // A finished back is not enough: as long as the front is under way, nothing may be sent.
    expect(await find(SUBMIT).isDisabled()).toBe(true);
    release();
    sandbox.next('POST /me/identity-verification/requests', { loseAnswer: true });
    await press(SUBMIT);
    // The number has 14 characters, hyphens included: ten are starred and four remain.
    await see('**********5566');
    // A fetch resolves for any HTTP status, so 'gone' needs the address itself to fail, as a
    // revoked object URL does.
    expect(
      await page.evaluate(
        (uri) =>
          fetch(uri).then(
            () => 'kept',
            () => 'gone',
          ),
        firstFront,
      ),
    ).toBe('gone');
    expect(sandbox.identityOf(LIN.phoneNumber).idFrontPhotoUrl).toContain(newFront);
    const sent = sharp(sandbox.store.get(files).get(String(newFront))?.bytes ?? undefined);
    const { width, height, exif } = await sent.metadata();
    // The photo is 60 by 40 with orientation 6, a quarter turn, so upright it measures 40 by 60.
    // The undefined exif demands that the metadata, and with it the place, was dropped from the
    // stored file.
    expect({ width, height, exif }).toEqual({ width: 40, height: 60 });
    expect(await storedOnDevice(stage)).not.toContain(ID_NUMBER);

    // The verdict has to be set before the clock moves, because moving it is what ends the review.
    sandbox.refuseDocuments('The photo is blurred.');
    await sandbox.advanceClock(REVIEW_MS);
    await reload();
    await see('The photo is blurred.');
    expect(await find('identity-verification-id-number-input').inputValue()).toBe('');
  },
);

flow(
  'goes offline in the master center, unless the server refuses',
  { as: CHEN.phoneNumber },
  async (stage) => {
    const { open, press, see, sandbox, checkAccessibility } = stage;
    // The first two requests fail, and the figures appear only once a later one gets through.
    sandbox.next('GET /master/me/stats', { status: 503, times: 2 });
    await open('/profile');
    await press('master.master_center.retry');
    await see('1.5k+');
    await see('1,695');
    await checkAccessibility();

    sandbox.next('PATCH /master/me/service-settings', {
      status: 400,
      body: { message: 'Not during a call.' },
    });
    await press(AVAILABILITY);
    await see('Not during a call.');
    await press('OK');
    // The refused change must leave the switch where it was, so the next press again means going
    // offline.
    await see('Online');
    await press(AVAILABILITY);
    await see('Offline');
    // Asks the sandbox itself, since the word on the screen could change without the server having
    // agreed.
    await expect.poll(() => sandbox.master('chen').isAvailable).toBe(false);

    await press('Price Settings');
    await see('Income Estimation');
    // The spread keeps the other past figures. No reload follows, so 7000 orders can show as 7k+
    // only if going back fetches the numbers again.
    sandbox.master('chen', { past: { ...sandbox.master('chen').past, textOrders: 7000 } });
    await press('Back');
    await see('7k+');
  },
);
