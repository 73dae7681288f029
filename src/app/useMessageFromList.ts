/*
 * Looks for the first message with a number above the last one seen and requests the header of its
 * page. The message is returned only after that request has loaded with status 200; until then, or
 * after a failure, there is none.
 */
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { useMessagesConfig } from '@/config/accessors/messagesConfig';
import type { ListMessage } from '@/config/formats/messages';
import { selectRequestSettings } from '@/config/loading/requestSettings';
import { fetchHeader } from '@/files/cachedFetch/fetchHeader';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/types';

/**
 * A message without a number counts as 0, so it isn't unread when the last number is 0.
 */
const isUnread = ({ no }: ListMessage, lastMsgNr: number) => (no ?? 0) > lastMsgNr;

/** The first of the publisher's messages that the reader hasn't seen, if its page is there. */
export function useMessageFromList(isOnline: boolean): ListMessage | undefined {
  const store = useStore<RootState>();
  const items = useMessagesConfig()?.message?.item;
  const lastMsgNr = useAppSelector((state) => state.messages.lastMsgNr ?? 0);
  const [message, setMessage] = useState<ListMessage>();
  const next = items?.find((item) => isUnread(item, lastMsgNr));

  useEffect(() => {
    if (!isOnline || !next?.url) return;
    let isOver = false;
    fetchHeader(next.url, selectRequestSettings(store.getState())).then(
      (header) => {
        // An answer that arrives after the message or connection has changed is ignored.
        if (!isOver && header.status === 'loaded' && header.httpStatus === 200) setMessage(next);
      },
      () => {},
    );
    return () => {
      isOver = true;
    };
  }, [isOnline, next, store]);

  // Compares the objects themselves, so a message found earlier vanishes at once when another is
  // next.
  return message && message === next ? message : undefined;
}
