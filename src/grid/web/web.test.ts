/*
 * Tests the helpers behind web and HTML cells, which work without a rendered component. The login
 * tests share one state and one list of entries, chosen so that the values differ in how they must
 * be treated. The HTML tests share one size of 200 by 100, from which the expected scales and
 * boxes follow.
 */
import { type LoginState, loginReducer, setToken } from '@/store/slices/loginReducer';
import { fillHtmlContent, findHtmlFault, isElsewhere } from './htmlContent';
import { layoutHtml } from './layoutHtml';
import { buildCookieScript, buildLoginHeaders, readCredentials } from './loginValues';

describe('the login of a web cell', () => {
  // The token has a space and a semicolon that need encoding, and the note has a line break that
  // no header may contain.
  const login: LoginState = {
    ...loginReducer(undefined, setToken('a b;c')),
    userData: { email: 'ä@b.de', note: 'x\r\nEvil: 1' },
  };
  const entries = [
    { name: 'X-Token', item: 'token' },
    { name: 'X-Name', item: 'username' },
    { name: 'X-Mail', item: 'email', value: '%userData%' },
    { name: 'X-Note', item: 'note', value: '%userData%' },
    { name: 'X-Flag', item: 'isloggedin' },
  ];

  it('fills headers from the login state, without empty ones and such as would break the request', () => {
    // Values of the login state are percent-encoded, while those from `userData` go in as they
    // are. `X-Name` and `X-Flag` yield no text and are left out, as is the note.
    expect(buildLoginHeaders({ headers: entries, credentials: 'ich:ge:heim' }, login)).toEqual({
      Authorization: `Basic ${btoa('ich:ge:heim')}`,
      'X-Token': 'a%20b%3Bc',
      'X-Mail': 'ä@b.de',
    });
    // Only the first colon separates, so the password keeps its own.
    expect(readCredentials('ich:ge:heim')).toEqual({ username: 'ich', password: 'ge:heim' });
  });

  it('sets cookies that say one thing each, and takes back those without a value', () => {
    // Assigning to `document.cookie` sets one cookie at a time, so the setter records each
    // assignment by itself.
    const jar = {
      set: [] as string[],
      get cookie() {
        return '';
      },
      set cookie(text: string) {
        this.set.push(text);
      },
    };
    // Running the script also proves that its quoting gives valid JavaScript.
    new Function('document', buildCookieScript({ cookies: entries.slice(0, 2) }, login))(jar);
    expect(jar.set).toEqual(['X-Token=a%20b%3Bc; path=/', 'X-Name=; path=/; max-age=0']);
  });
});

describe('HTML content', () => {
  const size = { width: 200, height: 100 };

  // The `<b>` has 3 characters where a page needs at least 10, so it counts as missing.
  it.each([
    ['nothing', undefined, "'html' oder 'url' fehlt."],
    ['a page too short to be one', { html: '<b>', size }, "'html' oder 'url' fehlt."],
    ['no size', { url: '/a' }, "'size'"],
    ['half a size', { url: '/a', size: { width: 1 } }, "'size'"],
  ])('names what is missing: %s', (_name, config, problem) => {
    expect(findHtmlFault(config)).toBe(`Fehlerhafte Zellenkonfiguration: Parameter ${problem}`);
  });

  it('is told how large it is shown and for whom', () => {
    const url = 'https://a.de/<ausg>?s=<scale>';
    // Shown 50 high with a configured height of 100, the scale is 50 / 100 = 0.5.
    expect(fillHtmlContent({ url, size }, 50, 'nord')).toBe('https://a.de/nord?s=0.5');
    expect(fillHtmlContent({ url, size, adid: '7' }, 50, 'nord')).toBe('https://a.de/nord/7?s=0.5');
    const html = '<p>%EDITION% %ADID% %SCALE%</p>';
    // The page is long enough to win over the address. `$&` is a replacement pattern of
    // `replaceAll` and stays as it is only because a function supplies the text.
    expect(fillHtmlContent({ url, html, size, adid: '7' }, 200, '$&')).toEqual({ html: '<p>$& 7 2</p>' });
    // Without an `adid` its placeholder is left standing, and the edition defaults to empty text.
    expect(fillHtmlContent({ html, size }, 100)).toEqual({ html: '<p> %ADID% 1</p>' });
  });

  // The content is twice as wide as high. A room of 400 by 100 fits a width of 200 and leaves 200
  // free, of which half goes to the left when centred. In 100 by 100 the width would have to be
  // 200, so the box takes the full width and a height of 100 / 2 = 50, whatever the alignment.
  it.each([
    [{ width: 400, height: 100 }, undefined, { left: 100, top: 0, width: 200, height: 100 }],
    [{ width: 400, height: 100 }, 'flex-start', { left: 0, top: 0, width: 200, height: 100 }],
    [{ width: 400, height: 100 }, 'flex-end', { left: 200, top: 0, width: 200, height: 100 }],
    [{ width: 100, height: 100 }, 'flex-end', { left: 0, top: 0, width: 100, height: 50 }],
  ])('keeps its proportions in %j (%s)', (room, alignSelf, box) => {
    expect(layoutHtml(room, size, alignSelf)).toEqual(box);
  });

  it('opens what lies elsewhere on a screen of its own', () => {
    const home = 'https://www.anzeigen.example.org/banner/1';
    // Only the first 30 characters are compared, and here they end within the host name, so the
    // second banner counts as the same page.
    const addresses = ['about:blank', 'https://www.anzeigen.example.org/banner/2', 'https://shop.example.org/'];
    expect(addresses.map((address) => isElsewhere(address, home))).toEqual([false, false, true]);
    // Without a home the comparison is with `about:blank`.
    expect(isElsewhere('https://shop.example.org/')).toBe(true);
  });
});
