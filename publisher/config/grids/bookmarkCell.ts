import { color, serif } from '../look';
import { bookmark } from '../reader';
import { breakpoints, everywhere, page } from './frame';

/** Room for the bookmark icon, under which the texts would run otherwise. */
const besideIcon = { right: 30 };

/** The bookmarks as a cell, the way a publisher puts them beside other cells. */
export const bookmarkCell = {
  breakpoints,
  headerButtons: { title: 'Merkzettel' },
  grids: everywhere(
    page({ rows: 1, columns: 1, maxWidth: 720 }, [
      {
        ...{ x: 0, y: 0, columns: 1, rows: 1 },
        contentType: 'bookmarkList',
        bookmarklistConfig: {
          title: {
            text: 'Gemerkt: <n>',
            ...serif,
            fontSize: 22,
            color: color('ink'),
            padding: { horizontal: 16, vertical: 6 },
          },
          emptyList: bookmark.emptyList,
          articleItemConfig: {
            padding: { horizontal: 16, vertical: 14 },
            separationLine: { height: 1, color: color('line') },
            elements: ['image', 'reference', 'title', 'text'],
            image: { width: 96, height: 76, border: { radius: 6 } },
            reference: {
              label: '%PUBLDATE% · %EDITION%',
              format: 'dd, D. MMM',
              fontSize: 12,
              color: color('accent'),
              lines: 1,
              x: 108,
              width: 'max',
              noImagePos: { width: 'max' },
            },
            title: {
              ...serif,
              fontSize: 18,
              color: color('ink'),
              lines: 2,
              padding: besideIcon,
              x: 108,
              width: 'max',
              noImagePos: { width: 'max' },
            },
            text: {
              fontSize: 14,
              lineHeight: 20,
              color: color('muted'),
              lines: 2,
              padding: besideIcon,
              x: 108,
              width: 'max',
              minHeight: 42,
              noImagePos: { width: 'max' },
            },
            icons: {
              set: ['bookmark'],
              bookmark: { iconNameActive: 'bookmark-filled', iconSize: 22, bookmarkColor: color('accent') },
            },
          },
        },
      },
    ]),
  ),
};
