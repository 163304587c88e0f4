import { jest } from '@jest/globals';
import { expect, LIN, onPhone, opens } from '@orlavo/phone';
import { AccessibilityInfo, ScrollView } from 'react-native';
import { HomeBannerCarousel } from '@/features/home/banners/HomeBannerCarousel';
import { methodsOf } from '../harness/views';

opens('/?voiceRoomInviteRoomId=%20&voiceRoomInviteSeatIndex=x');

onPhone(
  "the home's lists, its score help and its invitation",
  { as: LIN.phoneNumber },
  async ({ open, press, see, scrollFrom }) => {
    await open('/');
    await scrollFrom('new_home.lucky.score_help');
    await see('new_home.ai_question.open');
    await see('new_home.report.preview');
    await see('Ajarn Mali');
    await press('new_home.lucky.score_help');
    await press('new_home.layer.close');
    await press('new_home.header.menu');
    await press('Invite friends');
    await see('WhatsApp');
  },
);

const BANNERS = ['Charts', 'Gifts'].map((title) => ({
  bannerId: title,
  title,
  coverImageUrl: 'https://sandbox/banner.webp',
  jumpType: 'none' as const,
  jumpPath: null,
}));

for (const [what, change] of [
  ['while it is read out', 'screenReaderChanged'],
  ['for whoever wants less motion', 'reduceMotionChanged'],
])
  onPhone(`leaves a banner in its place ${what}`, {}, async ({ show, until, settle }) => {
    await show(<HomeBannerCarousel banners={BANNERS} autoScrollIntervalMs={20} />);
    const { scrollTo } = methodsOf(ScrollView);
    const hasTurned = () => scrollTo.mock.calls.length > 0;
    scrollTo.mockClear();
    await until('the next banner', hasTurned);
    const listeners = jest.mocked(AccessibilityInfo.addEventListener).mock.calls;
    const tell = (isSo: boolean) => {
      for (const [event, listener] of listeners) if (event === change) listener(isSo as never);
    };
    tell(true);
    await settle();
    scrollTo.mockClear();
    await settle();
    expect(hasTurned()).toBe(false);
    tell(false);
  });
