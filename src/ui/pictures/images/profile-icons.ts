/*
 * Turns glyph shapes into the icon components of the profile pages and adds a few that are shared
 * with other tables. Most entries name no colour and fall back to the slate ink of vectorIcon; the
 * entries for Instagram, TikTok, verification and the filled stars bring their own. In both cases
 * a color prop at the place of use wins. The size is the smaller of width and height, so 20 by 16
 * gives a 16 glyph, width 20 alone gives 20, and neither gives 24.
 */
import { PALETTE } from '../../look/colors';
import { addCircleOutline } from '../glyphs/add-circle-outline';
import { alarmOutline } from '../glyphs/alarm-outline';
import { balloonOutline } from '../glyphs/balloon-outline';
import { banOutline } from '../glyphs/ban-outline';
import { briefcaseOutline } from '../glyphs/briefcase-outline';
import { chatbubbleEllipsesOutline } from '../glyphs/chatbubble-ellipses-outline';
import { chevronDown } from '../glyphs/chevron-down';
import { chevronForward } from '../glyphs/chevron-forward';
import { close } from '../glyphs/close';
import { copyOutline } from '../glyphs/copy-outline';
import { createOutline } from '../glyphs/create-outline';
import { diamondOutline } from '../glyphs/diamond-outline';
import { documentTextOutline } from '../glyphs/document-text-outline';
import { ellipsisHorizontalCircleOutline } from '../glyphs/ellipsis-horizontal-circle-outline';
import { headsetOutline } from '../glyphs/headset-outline';
import { heartOutline } from '../glyphs/heart-outline';
import { homeOutline } from '../glyphs/home-outline';
import { idCardOutline } from '../glyphs/id-card-outline';
import { languageOutline } from '../glyphs/language-outline';
import { logoInstagram } from '../glyphs/logo-instagram';
import { logoTiktok } from '../glyphs/logo-tiktok';
import { medalOutline } from '../glyphs/medal-outline';
import { peopleCircleOutline } from '../glyphs/people-circle-outline';
import { peopleOutline } from '../glyphs/people-outline';
import { personAddOutline } from '../glyphs/person-add-outline';
import { personCircleOutline } from '../glyphs/person-circle-outline';
import { receiptOutline } from '../glyphs/receipt-outline';
import { ribbonOutline } from '../glyphs/ribbon-outline';
import { scanOutline } from '../glyphs/scan-outline';
import { shareSocialOutline } from '../glyphs/share-social-outline';
import { shieldCheckmark } from '../glyphs/shield-checkmark';
import { star } from '../glyphs/star';
import { starOutline } from '../glyphs/star-outline';
import { swapHorizontalOutline } from '../glyphs/swap-horizontal-outline';
import { ticketOutline } from '../glyphs/ticket-outline';
import { timeOutline } from '../glyphs/time-outline';
import { videocamOutline } from '../glyphs/videocam-outline';
import { commonIcons } from './common-icons';
import { vectorIcon } from './vector-icon';

/**
 * Each vectorIcon call makes a new component, even for the same glyph: favorite and favorite2 look
 * alike but are different types to React, and swapping one for the other in the same place
 * remounts the icon. The same holds for myOrders and invitationHistory, which share the receipt
 * glyph. The calls therefore belong here, at module load, and not inside a render, where a fresh
 * type would come with each pass. The last four entries are the very components of commonIcons, so
 * a change made there shows here too. Keys are what the pages refer to, so a glyph can be
 * exchanged without touching them.
 */
export const profileIcons = {
  chevronRight: vectorIcon(chevronForward),
  copy: vectorIcon(copyOutline),
  customerService: vectorIcon(headsetOutline),
  editOutline: vectorIcon(createOutline),
  favorites: vectorIcon(starOutline),
  history: vectorIcon(timeOutline),
  inviteCode: vectorIcon(ticketOutline),
  invitationHistory: vectorIcon(receiptOutline),
  invitationArrow: vectorIcon(chevronDown),
  inviteInstagram: vectorIcon(logoInstagram, '#E1306C'),
  inviteShare: vectorIcon(shareSocialOutline),
  inviteTiktok: vectorIcon(logoTiktok, '#111111'),
  language: vectorIcon(languageOutline),
  liveRoomManagement: vectorIcon(videocamOutline),
  liveRoomBlacklist: vectorIcon(banOutline),
  liveRoomModerationHistory: vectorIcon(documentTextOutline),
  liveRoomSessionClock: vectorIcon(alarmOutline),
  masterIcon: vectorIcon(ribbonOutline),
  masterReviewCloseIcon: vectorIcon(close),
  message: vectorIcon(chatbubbleEllipsesOutline),
  metal: vectorIcon(medalOutline),
  myOrders: vectorIcon(receiptOutline),
  personalProfile: vectorIcon(personCircleOutline),
  scan: vectorIcon(scanOutline),
  relationshipChild: vectorIcon(balloonOutline),
  relationshipColleague: vectorIcon(briefcaseOutline),
  relationshipFamily: vectorIcon(homeOutline),
  relationshipFriend: vectorIcon(peopleOutline),
  relationshipLover: vectorIcon(heartOutline),
  relationshipOther: vectorIcon(ellipsisHorizontalCircleOutline),
  relationshipParent: vectorIcon(peopleCircleOutline),
  relationshipPartner: vectorIcon(diamondOutline),
  switchIdentity: vectorIcon(swapHorizontalOutline),
  verify: vectorIcon(shieldCheckmark, PALETTE.brand),
  favorite: vectorIcon(star, '#FFB020'),
  favorite2: vectorIcon(star, '#FFB020'),
  notFavorite: vectorIcon(starOutline),
  addUser: vectorIcon(personAddOutline),
  editUser: vectorIcon(idCardOutline),
  AccouAdd: vectorIcon(addCircleOutline),
  settings: commonIcons.settings,
  male: commonIcons.male,
  female: commonIcons.female,
  edit: commonIcons.edit,
} as const;
