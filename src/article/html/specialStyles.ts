import type { SpecialStyle } from '@/config/formats/articleLayout';

/** The style whose paragraphs carry this class. Names are compared in lower case, and written so in the layout. */
export const findSpecialStyle = (specialStyles: SpecialStyle[] | undefined, className: string | undefined) =>
  specialStyles?.find(({ name }) => name === className?.toLowerCase());

/** Whether a text holds paragraphs or tags, such as those of videos, that are drawn as blocks of their own. */
export const hasSpecialStyle = (html: string, specialStyles: SpecialStyle[] | undefined): boolean =>
  specialStyles !== undefined &&
  (Array.from(html.matchAll(/p class="([^"]*)"/g)).some(([, name]) => findSpecialStyle(specialStyles, name)) ||
    specialStyles.some(({ name }) => html.includes(`<${name}`)));
