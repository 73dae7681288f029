/** Without the sizes that an editor's programme has left in the text: those of the layout hold. */
export const cleanHtml = (html: string): string =>
  html
    .replaceAll('<p/>', '')
    .replace(/line-height:[^;\r\n]*;/g, '')
    .replace(/font-size:[^;\r\n]*;/g, '');
