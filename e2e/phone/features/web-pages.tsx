/*
 * Replays what a native web view tells its page, as no real one loads anything here. Each visit is
 * a list of events in the order of its platform, and runs on every page in PATHS. The page must
 * stop waiting at the end, and offer another try if it failed. Further cases empty a page's memory
 * and lay another page over it.
 */
import { onPhone, opens } from '@orlavo/phone';
import { DeviceEventEmitter, Platform } from 'react-native';
import { viewsOfType } from '../harness/views';

opens('/web-browser?url=https%3A%2F%2Fwww.orlavo.example', ({ see }) => see('www.orlavo.example'));
opens('/legal-webview?title=Offer&url=https%3A%2F%2Foffers.example', ({ see }) => see('offers.example'));

const URL = 'https://www.orlavo.example/';
/**
 * Each constant names the handler to call and the event it gets.
 */
const START = { onLoadStart: { url: URL, loading: true } };
const END = { onLoadEnd: { url: URL, loading: false } };
const HTTP_ERROR = { onHttpError: { url: URL, statusCode: 404 } };
const ERROR = { onError: { url: URL, code: -2 } };
// Android tells one for each change of the history, the error page's too.
const HISTORY = { onLoadStart: { url: URL, loading: false } };
const ALL_HERE = { onLoadProgress: { url: URL, progress: 1 } };

/**
 * On Android a start or an end can follow the error, and must not clear it. In the visit with two
 * addresses the second start gets no end, so the full progress or the history has to stop the
 * waiting.
 */
const visits =
  Platform.OS === 'android'
    ? {
        // The first time while a part of it still loads.
        'changes its own address twice': [START, END, START, ALL_HERE, HISTORY],
        'has no network': [END, ERROR, END, HISTORY],
        'is missing at its server': [HTTP_ERROR, START, END],
      }
    : { 'is missing at its server': [START, HTTP_ERROR, END], 'has no network': [START, ERROR, END] };

const PATHS = [
  '/web-browser?url=https%3A%2F%2Fwww.orlavo.example',
  '/legal-webview?url=https%3A%2F%2Fwww.orlavo.example',
  '/report-detail?reportType=wealth_2026&demo=1',
];

// Pairs each visit with each path: 3 times 3 cases on Android, 2 times 3 elsewhere.
for (const [what, events, path] of Object.entries(visits).flatMap((visit) =>
  PATHS.map((path) => [...visit, path] as const),
))
  onPhone(`a page that ${what}: ${path}`, {}, async ({ open, press, until }) => {
    await open(path);
    const view = await until('the page', () => viewsOfType('WebView')[0]);
    for (const event of events)
      for (const [name, nativeEvent] of Object.entries(event)) view.props[name]({ nativeEvent });
    const isWaiting = () => viewsOfType('ActivityIndicator').length > 0;
    await until('the page, or its failure', () => !isWaiting());
    // This page has loaded, so there is nothing to retry.
    if (what.startsWith('changes')) return;
    await press('Retry');
    // The indicator was gone a moment ago, so seeing it again means a new load.
    await until('another try', isWaiting);
  });

// The system takes the memory of pages that nobody looks at.
const emptied = Platform.OS === 'ios' ? 'onContentProcessDidTerminate' : 'onRenderProcessGone';

for (const path of ['/web-browser?url=https%3A%2F%2Fwww.orlavo.example', '/article?articleId=the-star'])
  onPhone(`loads a web page that the system has emptied: ${path}`, {}, async ({ open, until }) => {
    await open(path);
    const view = await until('the page', () => viewsOfType('WebView')[0]);
    view.props[emptied]({ nativeEvent: {} });
    // Another object among the views means that the page has mounted a new web view in place of
    // the emptied one.
    await until('another', () => viewsOfType('WebView').some((other) => other !== view));
  });

if (Platform.OS === 'android')
  onPhone('keeps its way through a website while another page lies over it', {}, async (phone) => {
    await phone.open('/web-browser?url=https%3A%2F%2Fwww.orlavo.example');
    const view = await phone.until('the page', () => viewsOfType('WebView')[0]);
    // With a history of its own, the covered website could take the back press for itself. Then
    // the settings would stay on top and the path would not change.
    view.props.onNavigationStateChange({ url: URL, canGoBack: true });
    await phone.open('/settings');
    DeviceEventEmitter.emit('hardwareBackPress');
    await phone.until('the website', () => phone.path() === '/web-browser');
  });
