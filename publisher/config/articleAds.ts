/** Under each story a picture, and a page that fits itself into its place. */
export const articleAds = {
  webUrl: '/anzeigen/bild.jpg',
  destinationUrl: '/anzeigen/angebot',
  size: { width: 300, height: 250 },
  showAdOnTagList: [
    { tag: 'bild', enabled: true, addTagtoAdUrl: 'platz=artikel' },
    {
      tag: 'seite',
      enabled: true,
      contentIsHTML: true,
      webUrl: '%ORIGIN%/anzeigen/seite?ausgabe=<ausg>&massstab=<scale>',
      width: 300,
      height: 100,
    },
    { tag: 'aus', enabled: false },
  ],
};
