import { article } from './slices/article';
import { articleReadList } from './slices/articleReadList';
import { bookmarks } from './slices/bookmarks';
import { config } from './slices/config';
import { contentData } from './slices/contentData';
import { editionlist } from './slices/editionlist';
import { favEditionListReducer } from './slices/favEditionListReducer';
import { fcmsReducer } from './slices/fcmsReducer';
import { hugoReducer } from './slices/hugoReducer';
import { language } from './slices/language';
import { loadEditionRequest } from './slices/loadEditionRequest';
import { loginReducer } from './slices/loginReducer';
import { messages } from './slices/messages';
import { pageReducer } from './slices/pageReducer';
import { paperConfig } from './slices/paperConfig';
import { paperData } from './slices/paperData';
import { podcasts } from './slices/podcasts';
import { progress } from './slices/progress';
import { progressSimple } from './slices/progressSimple';
import { publicationPreview } from './slices/publicationPreview';
import { readingData } from './slices/readingData';
import { screenData } from './slices/screenData';
import { session } from './slices/session';
import { settingsReducer } from './slices/settingsReducer';
import { tracking } from './slices/tracking';

/** Every slice of the store; an action goes through them in this order. */
export const reducers = {
  config,
  loginReducer,
  tracking,
  session,
  settingsReducer,
  language,
  messages,
  article,
  paperConfig,
  paperData,
  readingData,
  editionlist,
  podcasts,
  publicationPreview,
  loadEditionRequest,
  contentData,
  progress,
  bookmarks,
  hugoReducer,
  fcmsReducer,
  favEditionListReducer,
  progressSimple,
  screenData,
  articleReadList,
  pageReducer,
};
