/*
 * Checks that texts with comments and trailing commas can be parsed after blanking, while
 * look-alikes inside strings survive.
 */
import { removeJSONComments } from './jsonComments';

test('comments and last commas become blanks, texts stay', () => {
  const text = `{ // start
  "url": "https://example.org/*x*/", /* over
  two lines */ "quote": "a \\" // ,]", "list": [1, 2, // last
  ],
}`;
  const plain = removeJSONComments(text);
  expect(JSON.parse(plain)).toEqual({ url: 'https://example.org/*x*/', quote: 'a " // ,]', list: [1, 2] });
  // Blanks replace characters one for one, so places in the plain text still fit the original.
  expect([plain.length, plain.split('\n').length]).toEqual([text.length, text.split('\n').length]);
  expect(removeJSONComments(undefined)).toBeUndefined();
});

// The second case has a string ending in an escaped backslash.
test.each([
  ['[1, /* a */ ] // end', [1]],
  ['["\\\\", "/*", "*/"]', ['\\', '/*', '*/']],
  ['{"a":[],"b":{},}', { a: [], b: {} }],
])('%s', (text, expected) => {
  expect(JSON.parse(removeJSONComments(text))).toEqual(expected);
});
