/** Names that the configuration, the backends and the account server must agree on. */
export const identity = {
  tenant: 'tidegram',
  /** Name of the newspaper in requests, and id of the paper in the maker's lists. */
  paper: 'morgenglocke',
  application: 'de.tidegram.demo',
};
