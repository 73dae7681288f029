/** The newspaper's own time. A fixed day lets tests and screenshots repeat. */
export type Clock = {
  now(): Date;
  today(): string;
  /** It is the morning of that day; without one, of the day on which the clock was made. */
  turnTo(day?: string): void;
};

const berlinDay = new Intl.DateTimeFormat('sv-SE', { timeZone: 'Europe/Berlin', dateStyle: 'short' });

export function createClock(first?: string): Clock {
  let started = 0;
  let begin = 0;
  let fixed: string | undefined;
  const now = () => new Date(begin + Date.now() - started);
  const turnTo = (day = first) => {
    fixed = day;
    started = Date.now();
    begin = day ? Date.parse(`${day}T06:00:00Z`) : started;
  };
  turnTo();
  return { now, today: () => fixed ?? berlinDay.format(now()), turnTo };
}

export function addDays(day: string, count: number): string {
  return new Date(Date.parse(`${day}T00:00:00Z`) + count * 86_400_000).toISOString().slice(0, 10);
}
