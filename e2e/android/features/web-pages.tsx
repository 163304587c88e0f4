import { opens } from '@orlavo/android';

opens('/web-browser?url=https%3A%2F%2Fwww.orlavo.example', ({ see }) => see('www.orlavo.example'));
opens('/legal-webview?title=Offer&url=https%3A%2F%2Foffers.example', ({ see }) => see('offers.example'));
