/**
 * One name of a path. Names come from servers and push messages, so every path builder passes them through here: a name
 * that would lead to another folder throws.
 */
export function pathSegment(name: string): string {
  if (name === '' || name === '.' || name === '..' || name.includes('/')) {
    throw new Error(`"${name}" can't be a file name`);
  }
  return name;
}
