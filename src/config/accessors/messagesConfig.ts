import type { MessagesConfig } from '@/config/formats/messages';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';

/** The messages document; nothing keeps a publisher to its format. */
export const selectMessagesConfig = (state: RootState): MessagesConfig | undefined => state.messages.messagesJSONConfig;

export const useMessagesConfig = () => useAppSelector(selectMessagesConfig);
