import { documents } from '../documents';
import { createPageLibrary } from './pageLibrary.dom';

export const pageLibrary = createPageLibrary({
  async version(address) {
    const facts = await documents.info(address);
    if (!facts.exists) throw new Error(`There is no page ${address}`);
    return `${facts.modified} ${facts.size}`;
  },
  read: (address) => documents.readBytes(address),
});
