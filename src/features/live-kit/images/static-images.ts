/*
 * Gathers the bundled pictures of the live rooms in one table, from which other code takes them by
 * key, as `Like` does with 'live-like', and derives the type of the valid keys from it. Keys and
 * imports don't map one to one: 'flip' and 'live-flip' both give `flip`, and 'no-effect' and
 * 'beauty-close' both give `noEffect`, so replacing such an import changes the picture under each
 * of its keys. A new picture needs both an import and an entry in the table.
 */
import backBlack from '@/assets/live/back-black.webp';
import beauty from '@/assets/live/beauty.webp';
import close from '@/assets/live/close.webp';
import createLive from '@/assets/live/create-live.webp';
import dashboard from '@/assets/live/dashboard.webp';
import edit from '@/assets/live/edit.webp';
import flip from '@/assets/live/flip.webp';
import flipB from '@/assets/live/flip-b.webp';
import giftHeart0 from '@/assets/live/gift_heart0.webp';
import giftHeart1 from '@/assets/live/gift_heart1.webp';
import giftHeart2 from '@/assets/live/gift_heart2.webp';
import giftHeart3 from '@/assets/live/gift_heart3.webp';
import giftHeart4 from '@/assets/live/gift_heart4.webp';
import giftHeart5 from '@/assets/live/gift_heart5.webp';
import giftHeart6 from '@/assets/live/gift_heart6.webp';
import giftHeart7 from '@/assets/live/gift_heart7.webp';
import giftHeart8 from '@/assets/live/gift_heart8.webp';
import hangup from '@/assets/live/hangup.webp';
import kickOutRoom from '@/assets/live/kick-out-room.webp';
import leftArrow from '@/assets/live/left-arrow.webp';
import linkGuest from '@/assets/live/link-guest.webp';
import linkHost from '@/assets/live/link-host.webp';
import liveBeauty from '@/assets/live/live-beauty.webp';
import liveDashboard from '@/assets/live/live-dashboard.webp';
import liveDisconnect from '@/assets/live/live-disconnect.webp';
import liveEffects from '@/assets/live/live-effects.webp';
import liveEnd from '@/assets/live/live-end.webp';
import liveGift from '@/assets/live/live-gift.webp';
import liveHome from '@/assets/live/live-home.webp';
import liveLike from '@/assets/live/live-like.webp';
import liveMask from '@/assets/live/live-mask.webp';
import liveMore from '@/assets/live/live-more.webp';
import liveRequest from '@/assets/live/live-request.webp';
import liveRuddy from '@/assets/live/live-ruddy.webp';
import logout from '@/assets/live/logout.webp';
import luckyEgg from '@/assets/live/lucky-egg.webp';
import mirror from '@/assets/live/mirror.webp';
import mode from '@/assets/live/mode.webp';
import muteMic from '@/assets/live/mute-mic.webp';
import networkGood from '@/assets/live/network-good.webp';
import noEffect from '@/assets/live/no-effect.webp';
import reverbBass from '@/assets/live/reverb-bass.webp';
import reverbBright from '@/assets/live/reverb-bright.webp';
import reverbKtv from '@/assets/live/reverb-ktv.webp';
import reverbMetal from '@/assets/live/reverb-metal.webp';
import rightArrow from '@/assets/live/right-arrow.webp';
import rtcLogo from '@/assets/live/rtc-logo.webp';
import smooth from '@/assets/live/smooth.webp';
import soundEffect from '@/assets/live/sound-effect.webp';
import starWish from '@/assets/live/star-wish.webp';
import startCamera from '@/assets/live/start-camera.webp';
import unmuteMic from '@/assets/live/unmute-mic.webp';
import voiceGhost from '@/assets/live/voice-ghost.webp';
import voiceLoli from '@/assets/live/voice-loli.webp';
import voiceUncle from '@/assets/live/voice-uncle.webp';
import voiceWild from '@/assets/live/voice-wild.webp';
import whiteness from '@/assets/live/whiteness.webp';

/** The pictures of the live rooms. The line icons are white, to be read over video: a sheet takes glyphs. */
export const StaticImages = {
  'rtc-logo': rtcLogo,
  close,
  'left-arrow': leftArrow,
  'back-black': backBlack,
  'right-arrow': rightArrow,
  edit,
  mode,
  logout,
  dashboard,
  'create-live': createLive,
  'kick-out-room': kickOutRoom,
  'live-home': liveHome,
  'live-mask': liveMask,
  'live-end': liveEnd,
  'live-gift': liveGift,
  'live-like': liveLike,
  'live-more': liveMore,
  'live-beauty': liveBeauty,
  'live-effects': liveEffects,
  'live-flip': flip,
  'live-request': liveRequest,
  'live-disconnect': liveDisconnect,
  'live-dashboard': liveDashboard,
  'live-comic': muteMic,
  'network-good': networkGood,
  'mute-mic': muteMic,
  'unmute-mic': unmuteMic,
  'end-camera': mode,
  'start-camera': startCamera,
  flip,
  'flip-b': flipB,
  hangup,
  mirror,
  'link-host': linkHost,
  'link-guest': linkGuest,
  beauty,
  'beauty-close': noEffect,
  whiteness,
  smooth,
  'live-ruddy': liveRuddy,
  'no-effect': noEffect,
  'sound-effect': soundEffect,
  'voice-wild': voiceWild,
  'voice-loli': voiceLoli,
  'voice-uncle': voiceUncle,
  'voice-ghost': voiceGhost,
  'lucky-egg': luckyEgg,
  'reverb-ktv': reverbKtv,
  'reverb-metal': reverbMetal,
  'reverb-bass': reverbBass,
  'reverb-bright': reverbBright,
  'star-wish': starWish,
  gift_heart0: giftHeart0,
  gift_heart1: giftHeart1,
  gift_heart2: giftHeart2,
  gift_heart3: giftHeart3,
  gift_heart4: giftHeart4,
  gift_heart5: giftHeart5,
  gift_heart6: giftHeart6,
  gift_heart7: giftHeart7,
  gift_heart8: giftHeart8,
} as const;

/**
 * The union of the table's keys, which follows the table without being edited: a new entry widens
 * it, and removing one makes typed code that still uses the key fail to compile. It holds the
 * keys, not the names of the imports, so 'flip-b' belongs to it and 'flipB' doesn't. The gift
 * hearts keep their underscores, as in 'gift_heart0'.
 */
export type StaticImageName = keyof typeof StaticImages;
