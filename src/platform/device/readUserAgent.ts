/** The system in brackets and the browser, as in "Mozilla/5.0 (X11; Linux x86_64) … Chrome/156.0.0.0 Safari/537.36". */
export function readUserAgent(userAgent: string) {
  const browser = /(Edg|Firefox|Chrome|Safari)\w*\/([\d]+)/.exec(userAgent);
  // Android phones call themselves Linux first. A version follows its name at once: that of a processor doesn't.
  const system =
    /(Android|Windows NT|Mac OS X|iPhone OS)(?: ([\d._]+))?/.exec(userAgent) ?? /(CrOS|Linux)()/.exec(userAgent);
  return {
    browser: browser ? `${browser[1] === 'Edg' ? 'Edge' : browser[1]} ${browser[2]}` : 'Browser',
    systemName: system?.[1]?.replace(' NT', '').replace('Mac OS X', 'macOS').replace('iPhone OS', 'iOS') ?? 'Web',
    systemVersion: system?.[2]?.replaceAll('_', '.') ?? '',
  };
}
