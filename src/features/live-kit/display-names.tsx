import { createContext, type ReactNode, useContext, useEffect, useMemo } from 'react';

/** By the id that somebody has in the live rooms. */
type ByUserID = Readonly<Record<string, string | undefined>>;

interface LiveDisplayNames {
  names: ByUserID;
  /** The ids that people know each other by. */
  userIds: ByUserID;
  pictures: ByUserID;
  /** Somebody is shown whose id isn't known yet. */
  onRequestUserId?: (userID: string) => void;
}

const NONE: ByUserID = {};
const DisplayNamesContext = createContext<LiveDisplayNames>({ names: NONE, userIds: NONE, pictures: NONE });

interface LiveDisplayNamesProviderProps extends Partial<LiveDisplayNames> {
  names: ByUserID;
  children: ReactNode;
}

/** Lets everything in a live room call people by the names that the app has for them. */
export function LiveDisplayNamesProvider({
  names,
  userIds = NONE,
  pictures = NONE,
  onRequestUserId,
  children,
}: LiveDisplayNamesProviderProps) {
  const value = useMemo(
    () => ({ names, userIds, pictures, onRequestUserId }),
    [names, userIds, pictures, onRequestUserId],
  );
  return <DisplayNamesContext value={value}>{children}</DisplayNamesContext>;
}

export const useLiveDisplayNames = (): ByUserID => useContext(DisplayNamesContext).names;

export const useLivePictures = (): ByUserID => useContext(DisplayNamesContext).pictures;

/** Asks for those of the people in the list. */
export function useLiveDisplayUserIds(userIDs: readonly string[] = []): ByUserID {
  const { userIds, onRequestUserId } = useContext(DisplayNamesContext);
  const list = userIDs.join('\n');
  useEffect(() => {
    if (list) for (const userID of list.split('\n')) onRequestUserId?.(userID);
  }, [list, onRequestUserId]);
  return userIds;
}

interface LiveUserLabelProps {
  userID?: string;
  name?: string;
  idOnly?: boolean;
}

/** What somebody is called. The id that the live rooms use is nothing to read, and never shown. */
export function useLiveUserLabel({ userID = '', name, idOnly = false }: LiveUserLabelProps): string {
  const names = useLiveDisplayNames();
  const known = useLiveDisplayUserIds(useMemo(() => (userID ? [userID] : []), [userID]))[userID] ?? '';
  const displayId = /^\d+$/.test(known) ? known : '—';
  if (idOnly) return displayId;
  return names[userID] || (name !== userID && name) || displayId;
}

/** The same, within a text. */
export const LiveUserLabel = (props: LiveUserLabelProps) => useLiveUserLabel(props);
