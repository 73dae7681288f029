import { applog } from '@/foundation/log/applog';
import { getEditionFailuresFile } from '@/foundation/paths';
import { documents } from '@/platform/documents';

const log = applog.extend('editionData');

/** The files of an edition that could not be fetched. A placeholder stands in for most of them. */
export type FailureNote = {
  has(file: string): boolean;
  /** False when it could not be written, as on a full device: a placeholder would later be taken for the page. */
  add(file: string): Promise<boolean>;
  remove(file: string): Promise<void>;
};

async function read(note: string): Promise<string[]> {
  try {
    return (await documents.exists(note)) ? JSON.parse(await documents.readText(note)) : [];
  } catch (error) {
    log.warn(`${note}: `, error);
    return [];
  }
}

export async function openFailureNote(pubday: string, edition: string): Promise<FailureNote> {
  const note = getEditionFailuresFile(pubday, edition);
  // The documents folder may lie elsewhere after an update of the app.
  const inDocuments = (file: string) => file.slice(documents.root.length);
  const files = new Set(await read(note));
  let writing = Promise.resolve(true);
  const save = () => {
    writing = writing
      .then(() => (files.size > 0 ? documents.write(note, JSON.stringify([...files])) : documents.remove(note)))
      .then(() => true)
      .catch((error) => {
        log.error(`${note}: `, error);
        return false;
      });
    return writing;
  };
  return {
    has: (file) => files.has(inDocuments(file)),
    add: (file) => {
      files.add(inDocuments(file));
      return save();
    },
    remove: async (file) => {
      if (files.delete(inDocuments(file))) await save();
    },
  };
}
