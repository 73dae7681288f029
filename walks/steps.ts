import fc from 'fast-check';
import type { View, WalkedApp } from './app';
import { commands, type Place, REST } from './commands';
import { findTitle, type Model } from './model';

/** What goes by after a step. The first is the simplest, since nothing meets anything else then. */
const pauses = { later: 20_000, soon: 1000, 'very soon': 200, 'at once': 0 } as const;
type Pause = keyof typeof pauses;
const isPause = (text: string): text is Pause => text in pauses;

let taken = 0;
/** How many there were so far, in all walks. */
export const countSteps = () => taken;

function placeOf({ reader, hidden }: View): Place {
  if (reader) return 'edition';
  return hidden?.includes('home') ? 'elsewhere' : 'home';
}

/** A command, its choice, and the time before the next one. */
export class Step implements fc.AsyncCommand<Model, WalkedApp> {
  constructor(
    private readonly name: string,
    private readonly choice = 0,
    private readonly pause: Pause = 'later',
  ) {}

  check = (model: Readonly<Model>): boolean => commands[this.name]?.when?.(model) ?? true;

  async run(model: Model, app: WalkedApp): Promise<void> {
    taken += 1;
    const command = commands[this.name];
    const view = await app.look();
    // A removed issue comes back when it is opened.
    const opened = `${findTitle(model.server, view.reader?.edition)} ${view.reader?.day}`;
    model.removed = model.removed.filter((issue) => issue !== opened);
    if (!command?.where || command.where === placeOf(view)) await command?.run(app, model, this.choice);
    await app.pass(pauses[this.pause]);
  }

  toString(): string {
    const choice = commands[this.name]?.choices ? ` ${this.choice}` : '';
    return `${this.name}${choice}${this.pause === 'later' ? '' : ` (${this.pause})`}`;
  }
}

/** Reads what the steps of a failed walk are written as: "the reader leaves the app (soon), the next morning comes". */
export function readWay(text: string): Step[] {
  return text.split(',').map((part) => {
    const [, name = '', choice, pause = 'later'] = /^\s*(.*?)(?: (\d+))?(?: \((.*)\))?\s*$/.exec(part) ?? [];
    if (!commands[name] || !isPause(pause)) throw new Error(`No step of a walk: "${part}"`);
    return new Step(name, Number(choice ?? 0), pause);
  });
}

const anyPause = fc.constantFrom(...Object.keys(pauses).filter(isPause));

const stepOf = (name: string) =>
  fc
    .tuple(fc.nat((commands[name]?.choices ?? 1) - 1), anyPause)
    .map(([choice, pause]) => new Step(name, choice, pause));

const names = Object.keys(commands);
const FEW = 8;
const MANY = 24;

/** Ways back to where most begins. */
const returns = [
  'the reader goes back',
  'the reader closes the edition',
  'the reader comes back',
  'the app is started',
];

/**
 * All of them for the first seed, which every check takes. Each other one has a few of its own, which meet more often
 * than among all. What comes more often than the rest stands here more often.
 */
export function stepsOf(seed: number): fc.Arbitrary<Step>[] {
  const some = fc.subarray(names, { minLength: FEW, maxLength: MANY });
  const [few = []] = fc.sample(some, { seed, numRuns: 1 });
  return [...(seed === 1 ? names : [...few, ...returns]), REST, REST].map(stepOf);
}
