/*
 * Checks the tree of blocks that `readHtml` makes of HTML. The table of cases compares a one-line
 * outline, in which structure and emphasis show but no style values; the tests after it look
 * mainly at links, styles, margins and picture ratios in the blocks themselves.
 */
import type { HtmlBlock } from './htmlBlocks';
import { type HtmlLook, readHtml } from './readHtml';

const look: HtmlLook = { textStyle: { fontSize: 10, lineHeight: 15 } };

/** The blocks as an outline: texts with their emphasis, boxes in brackets. */
function outline(blocks: HtmlBlock[]): string {
  const describe = (block: HtmlBlock): string => {
    switch (block.kind) {
      case 'text':
        // Braces mark a run with a look or link of its own, so text without them shows that it
        // looks like its block.
        return block.runs.map(({ text, style, link }) => (style || link ? `{${text}}` : text)).join('');
      case 'item':
        return `${block.mark} ${outline(block.blocks)}`;
      case 'table':
        return block.rows.map((row) => row.map((cell) => outline(cell.blocks)).join(' | ')).join(' / ');
      case 'box':
        return `[${outline(block.blocks)}]`;
      case 'special':
        return `<${block.special.name}: ${outline(block.blocks)}>`;
      case 'video':
        return `video ${block.html}`;
      // Pictures and rules show only their kind.
      default:
        return block.kind;
    }
  };
  return blocks.map(describe).join(' ¶ ');
}

// Cells, rows and list items left open end where the next one begins, and a closing b also ends
// the i inside it. Paragraphs with nothing but white space give no block, while script, style and
// iframe vanish with their contents.
test.each([
  ['plain text', 'plain text'],
  ['<p>a</p>\n <p> b  <b>c</b> d </p>', 'a ¶ b {c} d'],
  ['a<br/>b<br><br> c<br>', 'a\nb\n\nc'],
  ['<p> </p><p>&nbsp;</p><p>a</p>', 'a'],
  ['a &amp; b &lt;i&gt;', 'a & b <i>'],
  ['<h2>Titel</h2>Text', 'Titel ¶ Text'],
  ['<ul><li>a<li>b</ul><ol start="3"><li>c</ol>', '[• a ¶ • b] ¶ 3. c'],
  ['<table><tr><th>a<th>b<tr><td>c<td>d</table>', 'a | b / c | d'],
  ['<blockquote><p>a</p></blockquote>', '[a]'],
  ['<b>bold <i>both</b> end', '{bold }{both} end'],
  ['<div><p>open <b>text', 'open {text}'],
  ['a<script>alert(1)</script>b<style>p{}</style><iframe src="x">c</iframe>', 'ab'],
  ['<img src="javascript:x"><img src="https://a.example/b.jpg">', 'image'],
])('reads %s', (html, expected) => {
  expect(outline(readHtml(html, look))).toBe(expected);
});

test('links within the edition need no address', () => {
  // An anchor with only a name stays plain text; the action attribute alone is enough for a link.
  const [text] = readHtml('<a name="x">a</a><a data-fcms-epaper_channel-action="gotoPage">b</a>', look);
  expect(text?.kind === 'text' && text.runs.map(({ link }) => link !== undefined)).toEqual([false, true]);
});

test('styles of tags and classes hold for the text inside', () => {
  // The paragraph becomes a box with the background of its class, while the font size goes on to
  // the text inside. Its margin of 14 has nothing below it and comes out as 0.
  const [block] = readHtml('<p class="lead">a <b>b</b> <i style="font-weight:bold;color:red">c</i></p>', {
    ...look,
    tags: { p: { marginBottom: 14 }, b: { color: 'blue' } },
    classes: { lead: { fontSize: 20, backgroundColor: 'grey' } },
  });
  expect(block).toMatchObject({ kind: 'box', marginBottom: 0, style: { backgroundColor: 'grey' } });
  const [text] = block?.kind === 'box' ? block.blocks : [];
  // `toMatchObject` compares only the properties named here; a block or run may hold others.
  expect(text).toMatchObject({
    style: { fontSize: 20 },
    runs: [
      { text: 'a ' },
      { text: 'b', style: { fontWeight: 'bold', color: 'blue' } },
      { text: ' ' },
      { text: 'c', style: { fontWeight: 'bold', fontStyle: 'italic' } },
    ],
  });
});

test('of two margins that meet, the larger one counts', () => {
  // Between a and b the larger margin is 6: a keeps its 4 below and b adds 2 above. Between b and
  // c the 6 of b covers the 4 of c, which is left with 0 above. The margins at the very top and
  // bottom fall away.
  const margins = readHtml('<p>a</p><h4>b</h4><p>c</p>', { ...look, tags: { p: { margin: 4 }, h4: { margin: 6 } } });
  expect(margins.map(({ marginTop, marginBottom }) => [marginTop, marginBottom])).toEqual([
    [0, 4],
    [2, 6],
    [0, 0],
  ]);
});

test('a picture that tells its size has its room at once', () => {
  // 300 by 200 gives 1.5. A missing height or sizes of 0 give undefined, so that 0 / 0 never
  // becomes a ratio.
  const ratios = ['width="300" height="200"', 'width="300"', 'width="0" height="0"'].map((size) => {
    const [image] = readHtml(`<img src="https://a.example/b.jpg" ${size}>`, look);
    return image?.kind === 'image' ? image.ratio : 'none';
  });
  expect(ratios).toEqual([1.5, undefined, undefined]);
});

test('special paragraphs and tags are blocks of their own', () => {
  const specialStyles = [{ name: 'infobox' }, { name: 'youtubevideo', youtube: true }];
  // "Infobox" matches the name infobox despite its capital, and a paragraph of that class inside a
  // tag of the same name gives one block, not two nested ones.
  const html = '<p>a</p><p class="Infobox">b <b>c</b></p><infobox><p class="infobox">d</p></infobox>';
  expect(outline(readHtml(html, { ...look, specialStyles }))).toBe('a ¶ <infobox: b {c}> ¶ <infobox: d>');
  const video = '<youtubevideo><iframe src="https://v.example/e/1"></iframe></youtubevideo>';
  expect(outline(readHtml(`a${video}`, { ...look, specialStyles }))).toBe(`a ¶ video ${video}`);
  // Without the special style the tag gives no block, and the iframe in it leaves nothing behind.
  expect(outline(readHtml(`a${video}`, look))).toBe('a');
});

test('the room below the last paragraph of a quote lies outside of it', () => {
  const tags = { blockquote: { marginVertical: 2 }, p: { marginBottom: 8 } };
  // The last paragraph's 8 is larger than the quote's own 2 and moves out to the quote, leaving 0
  // inside. The 8 between the two paragraphs stays where it is.
  const [quote] = readHtml('<blockquote><p>a</p><p>b</p></blockquote><p>c</p>', { ...look, tags });
  const blocks = quote?.kind === 'box' ? quote.blocks : [];
  expect([quote?.marginBottom, ...blocks.map(({ marginBottom }) => marginBottom)]).toEqual([8, 8, 0]);
});
