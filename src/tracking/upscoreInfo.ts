import { convertYYYYMMTT_TTMMYYYY } from '@/foundation/days';

type Seen = {
  url: string | undefined;
  id: string | number | undefined;
  type: 'article' | 'epaper-page';
  section: string | undefined;
  editionTitle: string | undefined;
  pubday: string;
};

/** What the Upscore service wants to know of an article or a page. */
export const upscoreInfo = ({ url, id, type, section, editionTitle, pubday }: Seen) => ({
  url,
  object_id: id,
  object_type: type,
  section,
  taxonomy: [editionTitle, convertYYYYMMTT_TTMMYYYY(pubday), 'epaper-app'].join(','),
  custom_app: 10,
  custom_video: 0,
  custom_audio: 0,
  content_type: 1,
  content_blocked: 0,
  conversion: 0,
  user_status: 2,
});
