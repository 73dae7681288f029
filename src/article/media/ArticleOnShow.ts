import { createContext } from 'react';

/** Whether the article is the one that is read, and none that is drawn ahead or was left. */
export const ArticleOnShow = createContext(false);
