/** The newspaper's own time. A fixed day lets tests and screenshots repeat. */
export type Clock = { now(): Date; today(): string };

const berlinDay = new Intl.DateTimeFormat('sv-SE', { timeZone: 'Europe/Berlin', dateStyle: 'short' });

export function createClock(today?: string): Clock {
  const started = Date.now();
  const first = today ? Date.parse(`${today}T06:00:00Z`) : started;
  const now = () => new Date(first + Date.now() - started);
  return { now, today: () => today ?? berlinDay.format(now()) };
}

export function addDays(day: string, count: number): string {
  return new Date(Date.parse(`${day}T00:00:00Z`) + count * 86_400_000).toISOString().slice(0, 10);
}
