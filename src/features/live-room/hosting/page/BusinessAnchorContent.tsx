/*
 * Chooses the host's page by phase: a pending surface while looking or failed, a permission page,
 * the set-up page, or the room. It creates the hosting once, starts it, and passes each change of
 * the stay on to it; the pages answer by calling hosting's methods, which change the phase and so
 * the page. The draft is held at this level and outlives the set-up page.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useStore } from 'zustand';
import { useLoginState } from '@/features/live-kit/session/use-login-state';
import { PUBLIC_ACCESS } from '@/features/rooms/public/access';
import { useTranslation } from '@/i18n';
import { hasCallSdk } from '@/platform/media/permissions';
import { BusinessLiveSurface } from '../../presentation/BusinessLiveSurface';
import { BusinessPending } from '../../stay/BusinessPending';
import type { BusinessLiveContext } from '../../stay/business-live-context';
import { missingPermissionKey } from '../../stay/missing-permission';
import type { Hosting } from '../create-hosting';
import { openHosting } from '../open-hosting';
import { LiveCreatePage, type LiveDraft } from '../set-up/LiveCreatePage';
import { LiveCreationModeTabs } from '../set-up/LiveCreationModeTabs';
import { pickLiveCover } from '../set-up/pick-cover';
import { HostedRoom } from './HostedRoom';

/** The kinds of room that have a host's page. */
const MODES = ['video', 'voice'] as const;

/** The host's side of a live room: finding one that is still on air, setting one up, and the room itself. */
export function BusinessAnchorContent({ context }: { context: BusinessLiveContext }) {
  const { ready, leaving } = context;
  // Built once per mount from the first context. Later values of ready and leaving therefore reach
  // createHosting() only through noticeStay() below.
  const [{ hosting, sync }] = useState(() => openHosting(context));
  const { phase } = useStore(hosting.store);
  const { mediaMode, isChanging, error } = useStore(hosting.mode);
  // Comes before the next effect, so the sync is being listened to when noticeStay() starts the
  // search.
  useEffect(() => hosting.start(), [hosting]);
  useEffect(() => hosting.noticeStay({ ready, leaving }), [hosting, ready, leaving]);

  // Called above the early returns, as hooks must be; what the host wrote is still there after a
  // failed start.
  const [draft, setDraft] = useDraft();
  if (!ready || phase.name === 'looking') return <BusinessPending context={context} anchor />;
  if (phase.name === 'failed')
    return <BusinessPending context={context} anchor error={phase.error} onRetry={hosting.retry} />;
  if (phase.name === 'notPermitted')
    return (
      <PermissionMissing
        context={context}
        hosting={hosting}
        hasModes={!phase.isModeFixed && MODES.length > 1}
      />
    );
  // Covers the phases from 'asking' on, so HostedRoom is there before the room has an identity.
  if (phase.name !== 'choosing')
    return <HostedRoom context={context} hosting={hosting} phase={phase} sync={sync} />;
  return (
    <LiveCreatePage
      accountId={context.accountId}
      draft={draft}
      modes={MODES}
      mediaMode={mediaMode}
      modeError={error}
      disabled={leaving || isChanging}
      onChangeDraft={setDraft}
      onChangeMode={(mode, release) => void hosting.changeMode(mode, release)}
      onSelectCover={() => pickLiveCover(context.isCurrent)}
      onStart={hosting.begin}
      onBack={() => context.exit()}
    />
  );
}

/** Named after its host until they write another title. */
function useDraft() {
  const { loginUserInfo: { nickname, userName, avatarURL } = {} } = useLoginState();
  // Holds only what was edited. A nickname that loads late still becomes the title, while a title
  // cleared to '' stays empty, and begin() refuses it.
  const [edited, setEdited] = useState<Partial<LiveDraft>>({});
  const draft: LiveDraft = {
    title: nickname || userName || '',
    // The server takes no other address.
    coverUrl: avatarURL?.startsWith('https://') ? avatarURL : null,
    category: 'chill',
    access: PUBLIC_ACCESS,
    ...edited,
  };
  // Builds on the latest state, so two patches in one go both last.
  const change = (patch: Partial<LiveDraft>) => setEdited((before) => ({ ...before, ...patch }));
  return [draft, change] as const;
}

interface PermissionMissingProps {
  context: BusinessLiveContext;
  hosting: Hosting;
  /** Another kind of room may need only what is permitted. */
  hasModes: boolean;
}

function PermissionMissing({ context, hosting, hasModes }: PermissionMissingProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  // look() sets the mode before it asks for permissions, so the message fits the mode that was
  // refused.
  const { mediaMode, isChanging, error } = useStore(hosting.mode);
  return (
    <BusinessLiveSurface
      loading={false}
      message={t(missingPermissionKey(mediaMode))}
      onRetry={isChanging || !hasCallSdk() ? undefined : hosting.retry}
      onExit={() => void context.exit(true)}
    >
      {hasModes && (
        <View style={[styles.modes, { top: top + 8 }]}>
          <LiveCreationModeTabs
            modes={MODES}
            value={mediaMode}
            disabled={isChanging || context.leaving}
            error={error && t(error)}
            onChange={(mode) => void hosting.changeMode(mode)}
          />
        </View>
      )}
    </BusinessLiveSurface>
  );
}

const styles = StyleSheet.create({
  modes: { position: 'absolute', left: 88, right: 88 },
});
