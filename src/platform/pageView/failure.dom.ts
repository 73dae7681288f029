import type { Rect } from '../pageDrawing/geometry';

/** What stands in the place of a page that can't be shown. */
export function createFailure(text: string, { width }: Rect): HTMLElement {
  const element = document.createElement('div');
  element.textContent = text;
  Object.assign(element.style, {
    display: 'flex',
    alignItems: 'center',
    justifyContent: 'center',
    boxSizing: 'border-box',
    padding: `${width / 10}px`,
    textAlign: 'center',
    font: '16px/1.4 system-ui, sans-serif',
    color: '#444',
    backgroundColor: '#eee',
  });
  return element;
}
