import { documents } from '../documents';

/** Another text when the file was replaced. Rejects when there is none. */
export async function readFileVersion(address: string): Promise<string> {
  const facts = await documents.info(address);
  if (!facts.exists) throw new Error(`There is no page ${address}`);
  return `${facts.modified} ${facts.size}`;
}
