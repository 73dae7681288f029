import type { IncomingHttpHeaders } from 'node:http';

/** The kinds of e-paper server, in the order of their ports. */
export const backendKinds = ['zarn', 'hugo', 'fcms'] as const;
export type BackendKind = (typeof backendKinds)[number];

export type PublisherRequest = {
  kind: BackendKind;
  method: string;
  /** With the address that the app may use in documents, never a bare or local one. */
  url: URL;
  headers: IncomingHttpHeaders;
  fromThisMachine: boolean;
  /** Named parts of the route's path. */
  params: Record<string, string>;
  text(): Promise<string>;
};

export type Answer = {
  status?: number;
  type: string;
  body: Uint8Array | string;
  modified?: Date;
  /** Offered as the name to save under. */
  fileName?: string;
  headers?: Record<string, string>;
};

export type Handler = (request: PublisherRequest) => Answer | undefined | Promise<Answer | undefined>;

/** Method and path, e.g. `GET /epaper/:id`. A GET route also answers HEAD. */
export type Routes = Record<string, Handler>;
