import { createListeners } from '@/platform/listeners';

const followed = createListeners<string>();

/** For pages inside the app: hands over a link into the app that a reader has pressed there. */
export const followAppLink = followed.tell;

export const onAppLinkFollowed = followed.add;
