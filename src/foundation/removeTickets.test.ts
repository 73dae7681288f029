/*
 * Checks that both ticket parameters vanish from an address nested in an object and a list, while
 * remaining separators stay valid and other values pass unchanged.
 */
import { removeTickets } from './removeTickets';

it.each([
  ['https://a.example/x?alf_ticket=t', 'https://a.example/x'],
  ['https://a.example/x?alf_ticket=t&plakorticket=u&b=2#top', 'https://a.example/x?b=2#top'],
  ['https://a.example/x?a=1&plakorticket=u#top', 'https://a.example/x?a=1#top'],
  ['Was? Wie viel kostet ein ticket=?', 'Was? Wie viel kostet ein ticket=?'],
])('%s', (address, clean) => {
  expect(removeTickets({ page: [{ url: address, no: 1, none: null }] })).toEqual({
    page: [{ url: clean, no: 1, none: null }],
  });
});
