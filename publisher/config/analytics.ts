/** The paper counts what is read with three services at once, so that each can be seen at work. */
export const analytics = (origin: string) => ({
  matomo: { enabled: true, urlBase: `${origin}/messung/matomo/`, siteId: 7 },
  upscore: { enabled: true, urlBase: `${origin}/messung/upscore` },
  snowplow: {
    enabled: true,
    namespace: 'morgenglocke',
    endpoint: `${origin}/messung/snowplow`,
    method: 'post',
    trackerConfig: { appId: 'morgenglocke-app' },
  },
  firebase: { enabled: false },
});
