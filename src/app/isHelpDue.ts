import { selectMessagesConfig } from '@/config/accessors/messagesConfig';
import type { RootState } from '@/store/types';

/** Whether the publisher has help pages that the reader hasn't put aside. */
export function isHelpDue(state: RootState): boolean {
  const info = selectMessagesConfig(state)?.startupInfo;
  if (info?.enabled !== true || !info.item?.length || state.session.helpPageShowed) return false;
  return state.messages.helpPageIndex < (info.index ?? 0);
}
