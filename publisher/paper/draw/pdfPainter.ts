/*
 * Draws a list of marks into a one-page PDF and returns its bytes. The pdfkit document is a
 * stream: its chunks are gathered as they come, and the promise is fulfilled once `end` has closed
 * the document. Groups are painted by recursion, and link marks become clickable areas.
 */
import { libraryRequire } from './loadLibrary';
import type { Mark } from './marks';

type Options = { width: number; height: number; title: string; author: string; marks: Mark[] };

export async function paintPdf({ width, height, title, author, marks }: Options): Promise<Uint8Array> {
  const PDFDocument: typeof import('pdfkit') = libraryRequire('pdfkit');
  const pdf = new PDFDocument({
    size: [width, height],
    margin: 0,
    lang: 'de',
    displayTitle: true,
    // A fixed date keeps the bytes of a page the same at every call.
    info: { Title: title, Author: author, CreationDate: new Date(0) },
  });
  const chunks: Uint8Array[] = [];
  // The listeners must be in place before `end` is called, or chunks and the closing event could
  // be missed.
  const done = new Promise<Uint8Array>((resolve, reject) => {
    pdf.on('data', (chunk: Uint8Array) => chunks.push(chunk));
    pdf.on('end', () => resolve(new Uint8Array(Buffer.concat(chunks))));
    pdf.on('error', reject);
  });

  const paint = (mark: Mark): void => {
    if (mark.kind === 'text') {
      // The 1 resets the opacity that an earlier path may have left behind. Font and size must be
      // set before the width is measured.
      pdf.font(mark.font).fontSize(mark.size).fillColor(mark.color, 1);
      const natural = pdf.widthOfString(mark.text);
      const gaps = mark.text.split(' ').length - 1;
      const wordSpacing = mark.fill && gaps ? (mark.fill - natural) / gaps : 0;
      // The text is placed by its left end, so a centred one 80 wide starts 40 left of `x`.
      const shift = mark.align === 'center' ? natural / 2 : mark.align === 'right' ? natural : 0;
      // The operator for word spacing keeps the spaces in the text; pdfkit's own option would drop them.
      pdf.addContent(`${wordSpacing.toFixed(3)} Tw`);
      pdf.text(mark.text, mark.x - shift, mark.y, { lineBreak: false, baseline: 'alphabetic' });
    } else if (mark.kind === 'path') {
      pdf.path(mark.d);
      const opacity = mark.opacity ?? 1;
      if (mark.fill) {
        const { fill } = mark;
        pdf.fillOpacity(opacity);
        pdf.fill(
          typeof fill === 'string'
            ? fill
            : pdf.linearGradient(0, fill.y1, 0, fill.y2).stop(0, fill.from).stop(1, fill.to),
        );
      } else {
        pdf.lineWidth(mark.lineWidth ?? 1).strokeOpacity(opacity);
        pdf.stroke(mark.stroke);
      }
    } else if (mark.kind === 'group') {
      const { box, scale } = mark;
      pdf.save();
      pdf.rect(box.x, box.y, box.width, box.height).clip();
      pdf.translate(box.x, box.y).scale(scale);
      // The pictures are built only here, between save and restore, so the children take on the
      // box's clip, shift and scale.
      for (const child of mark.draw()) paint(child);
      pdf.restore();
    } else {
      pdf.link(mark.box.x, mark.box.y, mark.box.width, mark.box.height, mark.url);
    }
  };
  for (const mark of marks) paint(mark);
  pdf.end();
  return done;
}
