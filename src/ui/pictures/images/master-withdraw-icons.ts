/*
 * Names the withdrawal screens' icons by their role and draws each from a glyph through vectorIcon
 * at load. Changing which glyph stands for a role is done here, without touching the screens that
 * use it.
 */
import { add } from '../glyphs/add';
import { businessOutline } from '../glyphs/business-outline';
import { cardOutline } from '../glyphs/card-outline';
import { createOutline } from '../glyphs/create-outline';
import { downloadOutline } from '../glyphs/download-outline';
import { earthOutline } from '../glyphs/earth-outline';
import { informationCircleOutline } from '../glyphs/information-circle-outline';
import { personOutline } from '../glyphs/person-outline';
import { phonePortraitOutline } from '../glyphs/phone-portrait-outline';
import { receiptOutline } from '../glyphs/receipt-outline';
import { shieldCheckmarkOutline } from '../glyphs/shield-checkmark-outline';
import { sparklesOutline } from '../glyphs/sparkles-outline';
import { swapHorizontalOutline } from '../glyphs/swap-horizontal-outline';
import { timeOutline } from '../glyphs/time-outline';
import { vectorIcon } from './vector-icon';

/**
 * Roles and glyphs often differ in name: fee is a receipt, receive a download arrow and exchange a
 * pair of arrows. edit is createOutline here, while commonIcons.edit is a pencil.
 */
export const masterWithdrawIcons = {
  accountHolder: vectorIcon(personOutline),
  alertSparkle: vectorIcon(sparklesOutline),
  bank: vectorIcon(businessOutline),
  card: vectorIcon(cardOutline),
  country: vectorIcon(earthOutline),
  edit: vectorIcon(createOutline),
  exchange: vectorIcon(swapHorizontalOutline),
  fee: vectorIcon(receiptOutline),
  info: vectorIcon(informationCircleOutline),
  mobile: vectorIcon(phonePortraitOutline),
  plus: vectorIcon(add),
  receive: vectorIcon(downloadOutline),
  secure: vectorIcon(shieldCheckmarkOutline),
  time: vectorIcon(timeOutline),
} as const;
