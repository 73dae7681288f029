const attribute = (text: string) => text.replace(/&/g, '&amp;').replace(/"/g, '&quot;').replace(/</g, '&lt;');

/** A page that a player fills. Services ask who embeds them, so their page is framed and never opened by itself. */
export const framePage = (address: string) =>
  `<!doctype html><html><head><meta name="viewport" content="width=device-width, initial-scale=1"></head>` +
  `<body style="margin:0"><iframe src="${attribute(address)}" frameborder="0" allowfullscreen ` +
  `allow="autoplay; encrypted-media; fullscreen; picture-in-picture" ` +
  `style="position:fixed;top:0;left:0;width:100%;height:100%"></iframe></body></html>`;
