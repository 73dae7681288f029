type Service = 'matomo' | 'upscore' | 'snowplow';

const KEPT = 2000;

/** What the paper's analytics services were told, each in its own words. */
export class Collectors {
  private events: Record<Service, object[]> = { matomo: [], upscore: [], snowplow: [] };

  add(service: Service, ...events: object[]): void {
    this.events[service] = [...this.events[service], ...events].slice(-KEPT);
  }

  list(): Record<Service, object[]> {
    return this.events;
  }

  clear(): void {
    this.events = { matomo: [], upscore: [], snowplow: [] };
  }
}
