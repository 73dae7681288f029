/** Ways that have gone wrong once, where no smaller test shows it. */
export const pastFaults = [
  // A new issue on the home screen took the pages of the open edition away.
  'the reader opens the edition,the reader leaves the app,days go by 1,all is well,the reader closes the edition',
  // So did a new name of its edition, which closed it for a moment.
  'the reader opens the edition,the reader leaves the app,the publisher renames edition 0,days go by 1',
  // After another day, the pages of a magazine that is bound in didn't count as there.
  'the reader logs in,the reader chooses day 1,the reader follows a link to day 0,the reader turns pages 0',
  // A "no" to mobile data also held for the Wi-Fi that the phone had found meanwhile.
  'the reader chooses day 3 (at once),the phone leaves the Wi-Fi,the reader chooses day 0,the reader chooses day 3 (at once)',
  // An edition whose articles found no room stayed without them when there was some again.
  'the reader chooses edition 0 (very soon),the phone leaves the Wi-Fi (very soon),the phone fills up',
  // Between two issues that both found no room, the loader saw no difference and asked for no page list.
  'the phone fills up,the reader opens the edition,the reader closes the edition,the reader chooses day 1,the reader looks into another issue 1,the reader closes the edition',
];
