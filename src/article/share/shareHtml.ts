/*
 * Turns an article into one HTML string that carries its looks as inline styles. `buildShareHtml`
 * takes the elements of the layout, reads the texts through the element settings and joins logo,
 * picture, day, kicker, title, teaser and story in that order. The short texts become a paragraph
 * for each layout element of their name, while the story keeps its own markup and has its class
 * attributes swapped for styles.
 */
import type { ArticleConfig } from '@/config/formats/articleConfig';
import type { LayoutElement } from '@/config/formats/articleLayout';
import { type ElementSetting, elementDataByName } from '@/foundation/elementData';
import type { ArticleObject } from '@/foundation/records/article';
import { writePubday } from '../page/writePubday';

/** Pictures are data addresses, so that the page needs no other file. */
export type SharePictures = {
  logo?: { url: string; backgroundColor: string };
  /**
   * The subtitle is printed only along with its picture.
   */
  image?: { url: string; subtitle: string | undefined };
};

type Options = SharePictures & {
  article: ArticleObject;
  config: Pick<ArticleConfig, 'layouts' | 'layout' | 'elementSettings' | 'dateFormat'>;
  pubDateFormat: string;
};

/** The look of an element in the light scheme: paper is white. */
function styleAttribute({ fontFamily, fontStyle, fontWeight, fontSizeFactor, color }: LayoutElement): string {
  // Family and colour count only when they are objects, of which `android` and `light` are used.
  // `typeof null` is 'object' as well, hence the `?.`.
  const rules: [string, unknown, string?][] = [
    ['font-family', typeof fontFamily === 'object' ? fontFamily?.android : undefined],
    ['font-style', fontStyle],
    ['font-weight', fontWeight],
    ['font-size', fontSizeFactor, 'em'],
    ['color', typeof color === 'object' ? color?.light : undefined],
  ];
  // A missing, empty or zero value drops its rule: a factor of 1.4 gives `font-size:1.4em;`, and
  // an element without a look gives `style=""`.
  const style = rules.map(([name, value, unit = '']) => (value ? `${name}:${value}${unit};` : '')).join('');
  return `style="${style}"`;
}

const logoBlock = ({ url, backgroundColor }: NonNullable<SharePictures['logo']>) =>
  `<div style="width:100%; max-height: 100px; height:100px; background-color:${backgroundColor}; overflow: hidden">` +
  `<img src="${url}" alt="customer logo" width="80%" height="80%" hspace="10%" vspace="10" align="center"/></div>` +
  '<div style="width:100%; max-height:20px; height:20px; background-color:#fff"></div>';

const imageBlock = (url: string) =>
  '<div style="width: 100%; height: 300px;overflow: hidden;display: flex; align-items: center; justify-content: center;">' +
  `<img style="height: 100%; width: auto;" src="${url}"/></div>`;

/** The story with the styles of the layout in place of the classes that name them. */
const styleStory = (story: string, elements: LayoutElement[]) =>
  elements.reduce(
    (html, element) => {
      // The closing quote belongs to the search text, so the default `class="contextmenu"` doesn't
      // match inside `class="contextmenu kicker"`. The order of the elements therefore doesn't
      // matter here.
      const name = element.name === 'default' ? 'contextmenu' : `contextmenu ${element.name}`;
      return html.replaceAll(`class="${name}"`, styleAttribute(element));
    },
    story.replace(/<youtubevideo\b.*?<\/youtubevideo>/g, ''),
  );

/** An article as a page to print or to pass on. */
export function buildShareHtml({ article, config, pubDateFormat, logo, image }: Options): string {
  // With `layouts` present its first entry counts, and `layout` is not looked at. Without elements
  // the short texts are left out and the story keeps its classes.
  const elements = (config.layouts ? config.layouts[0] : config.layout)?.elements ?? [];
  const textOf = (name: string) => {
    const value = elementDataByName(article, config.elementSettings as ElementSetting[] | undefined, name);
    return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
  };
  // A name that the layout lacks yields no paragraph, and one that it lists twice yields two. The
  // text goes in as markup, so `&amp;` in a title remains an entity.
  const paragraphs = (name: string, text: string) =>
    elements.filter((element) => element.name === name).map((element) => `<p ${styleAttribute(element)}>${text}</p>`);
  const day = writePubday(article.pubday, undefined, { pubDateFormat, dateFormat: config.dateFormat });
  return [
    logo ? logoBlock(logo) : '',
    ...(image ? [imageBlock(image.url), ...(image.subtitle ? paragraphs('subtitle', image.subtitle) : [])] : []),
    ...(day ? paragraphs('pubday', day) : []),
    ...['kicker', 'title', 'teaser'].flatMap((name) => {
      const text = textOf(name);
      return text ? paragraphs(name, text) : [];
    }),
    styleStory(textOf('story'), elements),
  ].join('');
}
