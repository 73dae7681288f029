/** Push messages: what readers may choose, and how a new issue is announced. The cut-out is the head of the title page. */
export const notifications = [
  {
    enabled: true,
    type: 'firebase',
    newsstand: {
      enabled: true,
      title: 'Die neue Ausgabe ist da',
      text: '%EDITION% liegt auf Ihrem Gerät bereit, auch ohne Internet.',
      cropRegion: { x: 0, y: 0, width: 960, height: 480 },
    },
    topics: {
      default: 'neue-ausgabe',
      user: {
        enabled: true,
        list: [
          { name: 'Eilmeldungen', topic: 'eilmeldungen' },
          { name: 'Wetterwarnungen', topic: 'wetter' },
          { name: 'Sport am Wochenende', topic: 'sport' },
        ],
      },
    },
  },
];
