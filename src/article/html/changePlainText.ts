const tag = /<!--[\s\S]*?-->|<\/?[a-z](?:"[^"]*"|'[^']*'|[^'">])*>/gi;

/** Changes the text that readers see outside of links. Tags, with all that their attributes hold, stay as they are. */
export function changePlainText(html: string, change: (text: string) => string): string {
  let result = '';
  let end = 0;
  let isInLink = false;
  const take = (text: string) => {
    result += isInLink || text === '' ? text : change(text);
  };
  for (const { 0: found, index } of html.matchAll(tag)) {
    take(html.slice(end, index));
    result += found;
    end = index + found.length;
    if (/^<a[\s>]/i.test(found)) isInLink = true;
    else if (/^<\/a[\s>]/i.test(found)) isInLink = false;
  }
  take(html.slice(end));
  return result;
}
