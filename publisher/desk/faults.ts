import type { PublisherRequest } from '../http/types';

export type Fault = {
  /** A regular expression for path and query. */
  path: string;
  method?: string;
  /** How many requests it meets; without it all. */
  times?: number;
  /** Answers with this status instead of the content. */
  status?: number;
  /** Waits so many milliseconds first. */
  delay?: number;
  /** Never answers. */
  stall?: boolean;
  /** Drops the connection after so many bytes of content. */
  cutAfter?: number;
  bytesPerSecond?: number;
};

export class Faults {
  private faults: Fault[] = [];

  add(fault: Fault): void {
    // Reports a broken expression to whoever sets it, not to the request that meets it.
    new RegExp(fault.path);
    this.faults.push({ ...fault });
  }

  list(): Fault[] {
    return this.faults;
  }

  clear(): void {
    this.faults = [];
  }

  /** The newest fault that fits. Counts the request. */
  meet({ method, url }: PublisherRequest): Fault | undefined {
    const path = url.pathname + url.search;
    const fault = this.faults.findLast(
      (candidate) =>
        (!candidate.method || candidate.method === method) &&
        candidate.times !== 0 &&
        new RegExp(candidate.path).test(path),
    );
    if (fault?.times) fault.times -= 1;
    return fault;
  }
}
