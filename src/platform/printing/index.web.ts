import { documents } from '../documents';
import { isPrintable } from './printedPicture';
import type { PrintToPdf } from './types';

/** Width of an A4 page in points. */
const PAGE_WIDTH = 595;
const PICTURE_HEIGHT = 300;
const LOGO_HEIGHT = 44;

/** Only needed by readers who share an article. */
async function loadWriter() {
  const [{ default: writer }, { default: fonts }, { default: toContent }] = await Promise.all([
    import('pdfmake/build/pdfmake'),
    import('pdfmake/build/vfs_fonts'),
    import('html-to-pdfmake'),
  ]);
  writer.addVirtualFileSystem(fonts);
  return { writer, toContent };
}

/** Draws a picture of another kind as PNG; nothing when the browser can't show it either. */
async function toPrintable(url: string): Promise<string | undefined> {
  if (isPrintable(url)) return url;
  const image = new Image();
  image.src = url;
  try {
    await image.decode();
  } catch {
    return undefined;
  }
  const canvas = document.createElement('canvas');
  // An SVG without a size of its own has none here.
  canvas.width = image.naturalWidth || 600;
  canvas.height = image.naturalHeight || 200;
  canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height);
  return canvas.toDataURL('image/png');
}

type Definition = Parameters<Awaited<ReturnType<typeof loadWriter>>['writer']['createPdf']>[0];

/** Browsers write colours as "rgb(1, 2, 3)". */
const toHex = (color: string) =>
  `#${(color.match(/\d+/g) ?? [])
    .slice(0, 3)
    .map((part) => Number(part).toString(16).padStart(2, '0'))
    .join('')}`;

/** The page with pictures that can be printed. Reading it runs no scripts. */
async function preparePage(html: string): Promise<string> {
  const { body } = new DOMParser().parseFromString(html, 'text/html');
  for (const unread of body.querySelectorAll('script, style, iframe, object, noscript')) unread.remove();
  for (const image of body.querySelectorAll('img')) {
    const url = image.src.startsWith('data:') ? await toPrintable(image.src) : undefined;
    if (url) image.src = url;
    else image.remove();
  }
  return body.innerHTML;
}

export const printToPdf: PrintToPdf = async (html, margin, to) => {
  const [{ writer, toContent }, page] = await Promise.all([loadWriter(), preparePage(html)]);
  const width = PAGE_WIDTH - 2 * margin;
  const content = toContent(page, {
    ignoreStyles: ['font-family'],
    removeExtraBlanks: true,
    collapseMargins: true,
    defaultStyles: {
      p: { margin: [0, 0, 0, 8] },
      h3: { fontSize: 13, marginTop: 6, marginBottom: 4 },
      th: { fillColor: '' },
      a: { color: '' },
    },
    customTag: ({ ret, element }) => {
      if (element.nodeName !== 'IMG') return ret;
      const isLogo = element.getAttribute('alt') === 'customer logo';
      const picture = {
        image: ret.image,
        fit: [isLogo ? 0.8 * width : width, isLogo ? LOGO_HEIGHT : PICTURE_HEIGHT],
        alignment: 'center',
        margin: [0, 10],
      };
      const fillColor = isLogo ? element.parentElement?.style.backgroundColor : undefined;
      if (!fillColor) return { nodeName: ret.nodeName, ...picture };
      // Only cells of a table have a ground.
      const table = { widths: ['*'], body: [[{ ...picture, fillColor: toHex(fillColor) }]] };
      return { nodeName: 'TABLE', table, layout: 'noBorders' };
    },
  }) as Definition['content'];
  const definition: Definition = {
    pageSize: 'A4',
    pageMargins: margin,
    defaultStyle: { fontSize: 11, lineHeight: 1.3 },
    content,
  };
  const blob = await writer.createPdf(definition).getBlob();
  await documents.write(to, new Uint8Array(await blob.arrayBuffer()));
};
