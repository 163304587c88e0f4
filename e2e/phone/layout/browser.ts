import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { type Browser, chromium } from 'playwright-core';
import type { ReactElement } from 'react';
import { findBrowser } from '../../../tools/browser';
import type { Box, Rect, Style } from './box';
import { phone } from './engine';
import { FALLBACKS, faceFiles, faceOf } from './letters';

// React Native for browsers, as plain Node can load it.
const require = createRequire(import.meta.url);
const { createElement } = require('react') as typeof import('react');
const { renderToStaticMarkup } = require('react-dom/server') as typeof import('react-dom/server');
const { View, Text, TextInput, StyleSheet } = require('react-native-web');

const OF_LETTERS = ['color', 'fontSize', 'lineHeight', 'letterSpacing', 'fontStyle', 'textTransform'];
// As `src/platform/text/index.web.tsx` has it.
const LINE = { minWidth: 0, overflowX: 'clip', overflowY: 'visible' };

const toFace = (style: Style) => ({ fontFamily: [faceOf(style), ...FALLBACKS].join(), fontWeight: '400' });

/** The phone's view as a browser's. They are numbered as `listBoxes` lists them. */
function toElement(box: Box, counter: { next: number }): ReactElement {
  const { transform: _, opacity: __, ...style } = box.style;
  const dataSet = { box: counter.next++ };
  const key = dataSet.box;
  if (!box.runs) {
    // A drawing isn't flexible in a browser.
    if (box.type.startsWith('RNSVG'))
      return createElement(View, { key, dataSet, style: { ...style, flex: undefined } });
    return createElement(
      View,
      { key, dataSet, style },
      ...box.children.map((child) => toElement(child, counter)),
    );
  }
  const { numberOfLines, runs, props } = box;
  const own = { ...(numberOfLines === 1 && LINE), ...style, ...toFace(style) };
  if (box.type === 'TextInput') {
    const field = { multiline: props.multiline, value: runs[0]?.text, readOnly: true };
    return createElement(TextInput, { key, dataSet, style: own, ...field });
  }
  const letters = runs.map((run, place) => {
    if (run.inline) return toElement(run.inline, counter);
    if (runs.length === 1) return run.text;
    const look = Object.fromEntries(OF_LETTERS.map((name) => [name, run.style[name]]));
    return createElement(Text, { key: `run ${place}`, style: { ...look, ...toFace(run.style) } }, run.text);
  });
  return createElement(Text, { key, dataSet, style: own, numberOfLines }, ...letters);
}

let browser: Promise<Browser> | undefined;

async function openBrowser() {
  const executablePath = await findBrowser();
  return chromium.launch({ executablePath, args: ['--no-sandbox', '--font-render-hinting=none'] });
}

export const closeBrowser = async () => (await browser)?.close();

/** Where a browser puts the same views, by their numbers. */
export async function layOutInBrowser(window: Box): Promise<Rect[]> {
  browser ??= openBrowser();
  const { width, height, scale } = phone;
  const page = await (await browser).newPage({ viewport: { width, height }, deviceScaleFactor: scale });
  await page.route('http://faces/*', (route) => {
    const name = decodeURIComponent(route.request().url().replace(/.*\//, ''));
    const headers = { 'access-control-allow-origin': '*' };
    return route.fulfill({ body: readFileSync(faceFiles.get(name) ?? ''), headers });
  });
  const faces = [...faceFiles.keys()].map(
    (name) => `@font-face{font-family:${name};font-weight:1 1000;src:url(http://faces/${name})}`,
  );
  const room = { ...window, style: { position: 'absolute', width, height } };
  const markup = renderToStaticMarkup(toElement(room, { next: 0 }));
  const styles = `${faces.join('')}body{margin:0}::-webkit-scrollbar{display:none}${StyleSheet.getSheet().textContent}`;
  await page.setContent(`<!doctype html><style>${styles}</style>${markup}`);
  await page.evaluate(() => document.fonts.ready.then(() => {}));
  const rects = await page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>('[data-box]')].map((element) => {
      const { x, y, width, height } = element.getBoundingClientRect();
      return { place: Number(element.dataset.box), rect: { x, y, width, height } };
    }),
  );
  await page.close();
  return rects.sort((one, other) => one.place - other.place).map(({ rect }) => rect);
}
