import { gzipSync } from 'node:zlib';
import { openVisitor } from '../../../e2e/visitor';
import { LIN } from '../../../sandbox/people/seed';
import type { Bench, Figures } from '../measurement';

/** What the first signed-in visit loads until the fortune shows, and what a return asks for again. */
export default async function measureHome({ browser, sandbox }: Bench): Promise<Figures> {
  const { page, open, see, reload, settle, close } = await openVisitor(
    browser,
    sandbox,
    { as: LIN.phoneNumber },
    '.cache/bench',
  );
  const sizes: Promise<number>[] = [];
  let fortuneRequests = 0;
  page.on('response', (response) => {
    if (response.url().endsWith('/yunshi')) fortuneRequests += 1;
    if (response.request().resourceType() === 'script')
      sizes.push(
        response.body().then(
          (body) => gzipSync(body).length,
          () => 0,
        ),
      );
  });
  await open('/');
  await see('Today ');
  const kilobytesSoFar = async () =>
    ((await Promise.all([...sizes])).reduce((sum, size) => sum + size, 0) / 1024).toFixed(0);
  const untilFortune = await kilobytesSoFar();

  await settle();
  const untilRest = await kilobytesSoFar();
  fortuneRequests = 0;
  await reload();
  await see('Today ');
  await close();
  return {
    'first visit of the home, KB of script gzipped': untilFortune,
    'with all that follows by itself, KB': untilRest,
    'fortune requests on a return to the home': String(fortuneRequests),
  };
}
