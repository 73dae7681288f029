import { tabbar } from '../publisher/config/screens';
import type { Fault } from '../publisher/desk/faults';
import type { WalkedApp } from './app';
import { dayAfter, deskName, editionsOf, issueDays, type Model } from './model';
import { checkSentences } from './sentences';

type Command = {
  /** Readers touch the home screen, or an open edition that lies over it. Elsewhere their command is nothing. */
  where?: 'home' | 'edition';
  /** Always, when absent. */
  when?: (model: Readonly<Model>) => boolean;
  /** How many there are to choose from, when absent one. */
  choices?: number;
  /** Changes the model as well. */
  run: (app: WalkedApp, model: Model, choice: number) => Promise<void>;
};

/** Of the choices that there are now. */
const pick = <Item>(items: readonly Item[], choice: number): Item | undefined => items[choice % items.length];

const isOpen = (model: Readonly<Model>) => model.isOpen;

const EPAPER = '/(epaper|hugo|fcms)/';
const troubles: Fault[] = [
  { path: '.', delay: 5000 },
  { path: EPAPER, status: 500 },
  { path: EPAPER, stall: true },
  { path: '/config/', status: 500 },
  { path: '/konto/', status: 500 },
  { path: '.', stall: true },
];

/** What puts the world in order, whatever has happened. */
const cure = ['the network comes back', 'the servers are well again', 'the app is started', 'the reader comes back'];

/** Each walk ends with it. */
export const REST = 'all is well';

/** What readers do, and what the world does meanwhile. */
export const commands: Record<string, Command> = {
  'the reader leaves the app': {
    when: isOpen,
    async run(app, model) {
      model.isOpen = false;
      await app.leave();
    },
  },
  'the reader comes back': {
    when: ({ isRunning, isOpen }) => isRunning && !isOpen,
    async run(app, model) {
      Object.assign(model, { isOpen: true, known: model.today });
      await app.comeBack();
    },
  },
  'the app is closed': {
    when: ({ isRunning }) => isRunning,
    async run(app, model) {
      Object.assign(model, { isOpen: false, isRunning: false, page: undefined, chosenDay: undefined });
      await app.close();
    },
  },
  'the app is started': {
    when: ({ isRunning }) => !isRunning,
    async run(app, model) {
      Object.assign(model, { isOpen: true, isRunning: true, known: model.today });
      await app.start();
    },
  },
  'the reader chooses edition': {
    where: 'home',
    when: isOpen,
    choices: 3,
    async run(app, model, choice) {
      const others = editionsOf(model.server).filter((title) => title !== model.edition);
      model.edition = pick(others, choice) ?? model.edition;
      model.chosenDay = undefined;
      await app.chooseEdition(model.edition);
    },
  },
  'the reader chooses day': {
    where: 'home',
    when: isOpen,
    choices: 4,
    async run(app, model, choice) {
      const days = issueDays(model.edition, model.known);
      const day = pick(days.slice(0, 4), choice);
      if (day && (await app.chooseDay(day))) model.chosenDay = day === days[0] ? undefined : day;
    },
  },
  'the reader pulls the home screen': { where: 'home', when: isOpen, run: (app) => app.pull() },
  'the reader opens the edition': {
    where: 'home',
    when: isOpen,
    async run(app, model) {
      await app.openEdition();
      model.page = undefined;
    },
  },
  'the reader turns pages': {
    where: 'edition',
    when: isOpen,
    choices: 6,
    async run(app, model, choice) {
      await app.turnPages(choice + 1);
      model.page = (await app.look()).reader?.pages[0];
    },
  },
  'the reader turns the device': { when: isOpen, run: (app) => app.turnDevice() },
  'the reader closes the edition': {
    where: 'edition',
    when: isOpen,
    async run(app, model) {
      model.page = undefined;
      await app.closeEdition();
    },
  },
  'the reader switches tab': {
    where: 'home',
    when: isOpen,
    choices: 8,
    run: (app, _model, choice) => app.switchTab(choice),
  },
  'the reader logs in': {
    where: 'home',
    when: ({ isOpen, isLoggedIn }) => isOpen && !isLoggedIn,
    async run(app, model) {
      model.isLoggedIn = true;
      await app.logIn('wiebke', 'gezeiten');
    },
  },
  'the reader logs out': {
    where: 'home',
    when: ({ isOpen, isLoggedIn }) => isOpen && isLoggedIn,
    async run(app, model) {
      model.isLoggedIn = false;
      await app.logOut();
    },
  },

  'the network goes': {
    when: ({ isOnline }) => isOnline,
    async run(app, model) {
      model.isOnline = false;
      await app.setNetwork(false);
    },
  },
  'the network comes back': {
    when: ({ isOnline }) => !isOnline,
    async run(app, model) {
      model.isOnline = true;
      await app.setNetwork(true);
    },
  },
  'the servers have trouble': {
    choices: troubles.length,
    async run(app, model, choice) {
      model.isTroubled = true;
      await app.setFault(pick(troubles, choice));
    },
  },
  'the servers are well again': {
    when: ({ isTroubled }) => isTroubled,
    async run(app, model) {
      model.isTroubled = false;
      await app.setFault();
    },
  },
  'days go by': {
    when: ({ isOpen }) => !isOpen,
    choices: 3,
    async run(app, model, choice) {
      model.today = dayAfter(model.today, choice + 1);
      await app.turnTo(model.today);
    },
  },
  'the publisher corrects page': {
    choices: 6,
    async run(app, model, choice) {
      const day = issueDays(model.edition, model.today)[0];
      await app.desk('pages', { edition: deskName(model.edition), day, page: choice + 1 });
    },
  },
  'the publisher renames the tabs': {
    async run(app) {
      const tabs = tabbar.tabs.map((tab) => ({ ...tab, name: `${tab.name} neu` }));
      await app.desk('documents', { path: '/config/config.json', merge: { tabbar: { tabs } } });
    },
  },

  [REST]: {
    async run(app, model) {
      for (const name of cure) if (commands[name]?.when?.(model)) await commands[name]?.run(app, model, 0);
      await checkSentences(app, model);
    },
  },
};
