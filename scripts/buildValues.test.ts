/**
 * Checks that the app's configuration contains the login only if it is switched on. The
 * environment is copied first and restored after each case, since the cases change it.
 */
const environment = { ...process.env };
afterEach(() => {
  process.env = { ...environment };
});

it.each([
  ['true', { AUTO_LOGIN_ENABLED: 'true', AUTO_LOGIN_USERNAME: 'demo', AUTO_LOGIN_PASSWORD: 'secret' }],
  ['false', {}],
  ['', {}],
])('a login is packed into the app only where it is used (%j)', (enabled, expected) => {
  Object.assign(process.env, {
    AUTO_LOGIN_ENABLED: enabled,
    AUTO_LOGIN_USERNAME: 'demo',
    AUTO_LOGIN_PASSWORD: 'secret',
  });
  // Without this, later cases would get the configuration that the first one loaded, built from
  // its environment.
  jest.resetModules();
  const { extra } = jest.requireActual('../app.config').default;
  expect(Object.fromEntries(Object.entries(extra).filter(([name]) => name.startsWith('AUTO_LOGIN')))).toEqual(expected);
});
