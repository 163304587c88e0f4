/*
 * Gives a test a running sandbox server, and an app that is pointed at it and signed in.
 */
import { expect, onTestFinished } from 'vitest';
import { captureAuthGeneration } from '@/services/auth/generation';
import { signInAs, wipeDevice } from '@/store/testing/device';
import type { LIN } from '../../../sandbox/people/seed';
import { startSandbox } from '../../../sandbox/server';
import { configureApiClient, setRuntimeApiBaseUrlOverride } from '../api';

type Somebody = Pick<typeof LIN, 'id' | 'phoneNumber'>;

/** An empty device on which this person is signed in, with a sandbox of the test's own behind it. */
export async function openSandbox(person: Somebody) {
  const sandbox = await startSandbox();
  // Registered before the rest of the setup, so the server is closed even if that throws. A fault
  // that the sandbox has noted fails the test.
  onTestFinished(async () => {
    await sandbox.close();
    expect(sandbox.faults).toEqual([]);
  });
  wipeDevice();
  setRuntimeApiBaseUrlOverride(`${sandbox.url}/api`);
  function become({ id, phoneNumber }: Somebody) {
    const { accessToken } = sandbox.signIn(phoneNumber);
    // Each call replaces the token getter, so later requests go out as the new person. The device
    // isn't wiped between two people.
    configureApiClient({ getAuthToken: () => accessToken, captureAuthSession: captureAuthGeneration });
    signInAs(id);
    return accessToken;
  }
  become(person);
  return { sandbox, become };
}
