/*
 * Checks the comparison of versions, the reading of a store page and the shortening of the
 * configuration's address. The HTTP module is mocked, so each page is a text that the test itself
 * provides.
 */
import { sendHttpRequest } from '@/platform/http';
import { configTail } from './configTail';
import { isNewer, lookUpStoreVersion } from './lookUpStoreVersion';

jest.mock('@/platform/http', () => ({ sendHttpRequest: jest.fn() }));

const answerWith = (text: string) =>
  jest.mocked(sendHttpRequest).mockResolvedValue({ status: 200, statusText: '', headers: {}, text });

// Parts count as numbers, and the first difference decides: 2025.1.1 is older than 2025.12 because
// 1 is less than 12, although it has one part more.
it.each([
  ['1.10', '1.9', true],
  ['2', '1.9.9', true],
  ['1.0.0', '1', false],
  ['2025.12.22', '2025.12.22', false],
  ['2025.1.1', '2025.12', false],
])('%s is newer than %s: %s', (version, than, expected) => expect(isNewer(version, than)).toBe(expected));

it.each([
  ['its own data', '<script>x:[[["2.0.1"]],[[[33]]]</script>'],
  ['data for search engines', '<script type="application/ld+json">{"softwareVersion": "2.0.1"}</script>'],
  ['a marked word', '<span itemprop="softwareVersion"> 2.0.1 </span>'],
])('finds the version in a store page that has it in %s', async (_case, page) => {
  answerWith(page);
  const expected = { result: 'new', storeVersion: '2.0.1', localVersion: '1.5' };
  expect(await lookUpStoreVersion('1.5', 'https://store.example/app?id=a')).toEqual(expected);
  // The page's own id has to survive when language and country are added to the address.
  expect(sendHttpRequest).toHaveBeenCalledWith(
    expect.objectContaining({ url: 'https://store.example/app?id=a&hl=de&gl=DE' }),
  );
});

it('fails when the page has no version, or there is no page', async () => {
  answerWith('<h1>Wartung</h1>');
  await expect(lookUpStoreVersion('1.5', 'https://store.example')).rejects.toThrow('no version');
  await expect(lookUpStoreVersion('1.5', undefined)).rejects.toThrow('no store page');
});

// In the first address the third slash from the end stands before b, so the tail starts there. The
// second has its next-to-last slash at index 0, which counts as too few parts.
it.each([
  ['https://example.org/a/b/c/config.json', 'b/c/config.json'],
  ['/a/config.json', ''],
  ['', ''],
])('shortens the address of the configuration: %s', (address, tail) => expect(configTail(address)).toBe(tail));
