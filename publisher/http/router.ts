/*
 * Turns route keys such as 'GET /epaper/:id' into regular expressions and tries them in the order
 * of the tables. A handler that gives undefined passes the request on to the next match, and when
 * none answers the result is undefined too.
 */
import type { Answer, PublisherRequest, Routes } from './types';

type Route = { method: string; pattern: RegExp; handler: Routes[string] };

function compile(key: string, handler: Routes[string]): Route {
  const [method = 'GET', path = '/'] = key.split(' ');
  // Has to come before the placeholders are replaced: the dot in ':cover.jpg' becomes literal,
  // while the colon stays for the next step to find.
  const escaped = path.replace(/[.*+?^${}()|[\]\\]/g, '\\$&');
  const pattern = escaped.replace(/:(\w+)/g, '(?<$1>[^/]+)');
  return { method, pattern: new RegExp(`^${pattern}$`), handler };
}

function decodeParams(groups: Record<string, string> = {}): Record<string, string> | undefined {
  try {
    return Object.fromEntries(Object.entries(groups).map(([name, value]) => [name, decodeURIComponent(value)]));
  } catch {
    // A malformed percent sequence makes the route count as not matching.
    return undefined;
  }
}

/** The first route that has an answer wins. */
export function createRouter(...tables: Routes[]) {
  const routes = tables.flatMap((table) => Object.entries(table).map(([key, handler]) => compile(key, handler)));
  return async (request: PublisherRequest): Promise<Answer | undefined> => {
    const method = request.method === 'HEAD' ? 'GET' : request.method;
    for (const route of routes) {
      const match = route.method === method ? route.pattern.exec(request.url.pathname) : null;
      const params = match && decodeParams(match.groups);
      const answer = params && (await route.handler({ ...request, params }));
      if (answer) return answer;
    }
    return undefined;
  };
}
