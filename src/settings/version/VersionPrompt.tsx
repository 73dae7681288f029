import { type ReactNode, useState } from 'react';
import { useAppState } from '@/ui/device/AppStateProvider';
import { UpdateVersion } from './UpdateVersion';
import { useRemoteVersion } from './useRemoteVersion';

type Props = { isFirstTab: boolean; isReady: boolean; children: ReactNode };

/** Asks the reader to update before the first tab shows its content; again after each return to the app. */
export function VersionPrompt({ isFirstTab, isReady, children }: Props) {
  const version = useRemoteVersion(isFirstTab);
  const isActive = useAppState() === 'active';
  const [isOpen, setIsOpen] = useState(version !== undefined);
  const occasion = isActive ? version : undefined;
  const [last, setLast] = useState(occasion);
  if (last !== occasion) {
    setLast(occasion);
    if (occasion) setIsOpen(true);
  }
  if (!isOpen || !isReady || !version) return children;
  return <UpdateVersion remoteVers={version} dismiss={() => setIsOpen(false)} />;
}
