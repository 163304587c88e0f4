/*
 * Composes the three pages a reader can meet for a report: the preview, the page shown while it is
 * being written, and the report itself. OUTLINES decides the chapters, the voice supplies the
 * words, and reportPage wraps the result. The preview and the waiting page also carry a script,
 * one to follow the chosen sign and one to ask for the finished report.
 */
import { userMeZodiacSignSchema } from '@orlavo/shared-types/profile';
import { html } from 'hono/html';
import { fill } from '../../talk/characters/describe';
import type { ReportType } from '../catalog';
import type { ReportDocument } from '../documents';
import { createWriter } from './chapters';
import { reportPage } from './frame';
import { OUTLINES, portraitOf, titleOf } from './outline';
import type { Voice } from './voice';

// The page holds the words for every sign, and runs in phones' old web views too. Android tells the document of a message, the others the window.
const FOLLOW_ZODIAC = `
function hear({ data }) {
  let message;
  try { message = JSON.parse(data); } catch { return; }
  if (!message || message.type !== 'report-preview-v2:zodiac-changed') return;
  for (const part of document.querySelectorAll('[data-zodiac]')) part.hidden = part.dataset.zodiac !== (message.zodiac || '');
}
addEventListener('message', hear);
document.addEventListener('message', hear);`;

/**
 * Asks for its own address until the answer is 200, then reloads. That address must give another
 * status while the report is unfinished, or the page would reload over and over. The next timer
 * starts after an answer or a failure, so requests don't overlap.
 */
const AWAIT_REPORT = `
async function ask() {
  const answer = await fetch(location.href, { method: 'HEAD' }).catch(() => null);
  if (answer && answer.status === 200) location.reload();
  else setTimeout(ask, 1000);
}
setTimeout(ask, 1000);`;

export function previewPage(type: ReportType, zodiac: string | undefined, voice: Voice) {
  const { words, language, locale } = voice;
  const { lead, chapters } = OUTLINES[type];
  const zodiacs = userMeZodiacSignSchema.options;
  // Names and ids are paired by position, so both lists must run in the same order from Aries. Leo
  // is index 4, and 4 % 4 gives the first portrait, fire.
  const firstLooks = language.chart.signs.map(
    ([sign, signMeaning], index) => html`
      <section data-zodiac="${zodiacs[index]}" ${zodiacs[index] === zodiac ? '' : 'hidden'}>
        <h2>${fill(words.firstLook, { sign })}</h2>
        <p class="lead">${portraitOf(lead, index, voice)}</p>
        <p>${fill(language.chart.facts.zodiac, { sign, signMeaning })}</p>
      </section>`,
  );
  const contents = [
    ...chapters.map((chapter) => titleOf(chapter, voice)),
    words.months,
    language.talk.longSteps,
  ];
  // The section with the empty sign shows when zodiac is undefined or unknown, so the page opens
  // with one first look visible.
  const body = html`${firstLooks}
    <section data-zodiac="" ${zodiacs.some((one) => one === zodiac) ? 'hidden' : ''}>
      <p class="lead">${language.chart.unknownBirth}</p>
    </section>
    <section><h2>${words.inside}</h2><ol>${contents.map((title) => html`<li>${title}</li>`)}</ol></section>
    <footer><small>${words.disclaimer}</small></footer>`;
  return reportPage({ type, locale, isPreview: true, body, script: FOLLOW_ZODIAC });
}

/** Gives way to the report by itself. */
export const waitingPage = (type: ReportType, { words, locale }: Voice) =>
  reportPage({
    type,
    locale,
    body: html`<p class="writing" role="status">${words.writing}</p>`,
    script: AWAIT_REPORT,
  });

export type Reading = Pick<ReportDocument, 'reportType' | 'profiles' | 'orderedAt'>;

export function wholeReportPage(
  { reportType, profiles, orderedAt }: Reading,
  voice: Voice,
  shownName?: string,
) {
  const { words, language, locale } = voice;
  const [profile, other] = profiles;
  // An empty list of profiles stops here, before anything is written.
  if (!profile) throw new Error('A report is about somebody');
  const writer = createWriter(profile, new Date(orderedAt), voice);
  const { lead, isOfLead, chapters: ids } = OUTLINES[reportType];
  // With isOfLead the lead goes to each chapter: love_2026 has its sky and now read for love
  // alone.
  const chapters = ids.map((id) => ({
    title: titleOf(id, voice),
    body: writer.write(id, isOfLead ? lead : undefined),
  }));
  // Comes after the outline's chapters, so it takes the last number.
  if (other) chapters.push(writer.compareWith(other));
  // The fixed 0 gives two digits up to nine sections; the longest outline has seven, and the
  // comparison makes 08.
  return reportPage({
    type: reportType,
    locale,
    subtitle: fill(words.writtenFor, { name: shownName ?? profile.name }),
    keywords: writer.keywords,
    body: html`${chapters.map(
      ({ title, body }, index) =>
        html`<section><h2><small>0${index + 1}</small>${title}</h2>${body}</section>`,
    )}
      <footer><p class="lead">${language.talk.longEnd}</p><small>${words.disclaimer}</small></footer>`,
  });
}
