import type { Box, Size } from '../layoutPage';

/** The largest box of the content's proportions in the room that it has. */
export function layoutHtml(room: Size, content: Size, alignSelf: string | undefined): Box {
  const ratio = content.width / content.height;
  const width = room.height * ratio;
  const free = room.width - width;
  if (free <= 0) return { left: 0, top: 0, width: room.width, height: room.width / ratio };
  const left = alignSelf === 'flex-start' ? 0 : alignSelf === 'flex-end' ? free : free / 2;
  return { left, top: 0, width, height: room.height };
}
