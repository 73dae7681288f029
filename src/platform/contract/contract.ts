import { documentsContract } from './documentsContract';
import { downloadsContract } from './downloadsContract';
import { httpContract } from './httpContract';
import { storageContract } from './storageContract';
import { zipContract } from './zipContract';

/** What every platform has to do alike: each function rejects where it doesn't. They get the address of a fault server. */
export const contract: Record<string, Record<string, (server: string) => Promise<void>>> = {
  documents: documentsContract,
  downloads: downloadsContract,
  zip: zipContract,
  http: httpContract,
  storage: storageContract,
};
