import { color, reading, serif } from '../look';

type Length = number | string;
const rect = (x: Length, y: Length, width: Length, height: Length) => ({ x, y, width, height });

const readMark = {
  frame: {
    position: 'top right',
    backgroundColor: '#000000aa',
    border: { radius: 12 },
    padding: { horizontal: 8, vertical: 4 },
  },
  icon: { name: 'check', size: 12, color: '#ffffff' },
  label: { text: 'Gelesen', color: '#ffffff', fontSize: 12, padding: { left: 4 } },
};

/** A large picture with the words on it. */
export const leadTeaser = {
  // Dark enough for the white words until the picture is there.
  backgroundColor: '#2f4a50',
  border: { radius: 12 },
  image: {
    rect: rect(0, 0, 100, 100),
    gradient: { opacity: 0.92, colors: ['#00000033', '#00000099', '#000000dd'] },
    articleReadInfo: readMark,
  },
  title: {
    ...serif,
    // Words stand at its lower edge; above them there is room for three lines on the smallest phones.
    rect: rect(5, 30, 90, 52),
    fontSize: 27,
    lineHeight: 30,
    lines: 3,
    color: '#ffffff',
    justifyContent: 'flex-end',
  },
  summary: { ...reading, rect: rect(5, 83, 90, 14), fontSize: 16, lineHeight: 20, lines: 2, color: '#ffffffdd' },
};

/** The same with a film where there is one. No gradient lies on films, so the words have a ground of their own. */
export const filmTeaser = {
  ...leadTeaser,
  image: { rect: leadTeaser.image.rect, articleReadInfo: readMark },
  video: { repeat: true },
  textframe: { backgroundColor: '#0c1517', opacity: 0.6, rect: rect(0, '60%', '100%', '40%') },
  title: { ...leadTeaser.title, rect: rect(5, 62, 90, 18) },
  summary: { ...leadTeaser.summary, rect: rect(5, 81, 90, 9) },
};

/** Words on the left, a small picture on the right. */
export const rowTeaser = {
  opacityRead: 0.6,
  image: { rect: rect(70, 10, 30, 78), border: { radius: 8 } },
  title: {
    ...serif,
    rect: rect(0, 4, 66, 49),
    fontSize: 18,
    lineHeight: 21,
    lines: 3,
    color: color('ink'),
    justifyContent: 'flex-end',
  },
  summary: { ...reading, rect: rect(0, 56, 66, 40), fontSize: 15, lineHeight: 18, lines: 2, color: color('muted') },
};

/** A picture above its words, on a card. */
export const cardTeaser = {
  backgroundColor: color('card'),
  border: { radius: 12 },
  opacityRead: 0.75,
  image: { rect: rect(0, 0, 100, 58), animationValue: 12 },
  publication: {
    fontWeight: '600',
    rect: rect(5, 61, 90, 7),
    format: 'dd, D. MMMM',
    fontSize: 12,
    lines: 1,
    color: color('accent'),
  },
  title: { ...serif, rect: rect(5, 69, 90, 27), fontSize: 19, lineHeight: 22, lines: 3, color: color('ink') },
};

export const sectionTitle = (index: number, text: string, jumpTo?: number) => ({
  index,
  height: 44,
  backgroundColor: color('page'),
  title: { ...serif, text, fontSize: 20, color: color('ink') },
  ...(jumpTo !== undefined && {
    jumpToSection: {
      index: jumpTo,
      label: { text: 'Mehr', color: color('accent'), fontSize: 15 },
      icon: { name: 'chevron-right', size: 14, color: color('accent') },
    },
  }),
});
