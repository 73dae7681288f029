/** Ways that have gone wrong once, where no smaller test shows it. */
export const pastFaults = [
  // A new issue on the home screen took the pages of the open edition away.
  'the reader opens the edition,the reader leaves the app,days go by 1,all is well,the reader closes the edition',
];
