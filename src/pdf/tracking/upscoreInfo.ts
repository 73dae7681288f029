import { convertYYYYMMTT_TTMMYYYY } from '@/foundation/days';
import type { PageEntry } from '@/foundation/records/page';

/** What the Upscore service wants to know of a page. */
export const upscoreInfo = (page: PageEntry | undefined, editionTitle: string | undefined, pubday: string) => ({
  url: page?.url,
  object_id: page?.id,
  object_type: 'epaper-page',
  section: page?.section,
  taxonomy: [editionTitle, convertYYYYMMTT_TTMMYYYY(pubday), 'epaper-app'].join(','),
  custom_app: 10,
  custom_video: 0,
  custom_audio: 0,
  content_type: 1,
  content_blocked: 0,
  conversion: 0,
  user_status: 2,
});
