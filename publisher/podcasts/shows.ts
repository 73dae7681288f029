/*
 * Holds the fixed data of the podcasts, from which feeds, covers and sound files are derived.
 * Dates are kept as distances from today, so the shows look current on whatever day the program
 * runs. The texts are readers' content in German.
 */
import type { SceneName } from '../paper/draw/scenes/allScenes';

/**
 * One podcast. Its fields feed the episode list, the RSS text and the cover, so a change here
 * shows in several places.
 */
export type Show = {
  /** Also the name in the app's configuration. */
  id: string;
  /**
   * Plain text, unlike the description. The feed escapes it, and the cover paints it on a single
   * line, so it has to be short.
   */
  title: string;
  /**
   * HTML, with its own entities already written out. The feed escapes it once more as a whole, so
   * &amp; here is sent as &amp;amp; and a reader gets the markup back after parsing.
   */
  description: string;
  scene: SceneName;
  color: string;
  /**
   * How many episodes exist from the start, numbered from 1 up to this. Published ones are counted
   * on top.
   */
  episodes: number;
  /** Days between two episodes, and from the newest one to today. */
  every: number;
  /**
   * With 1 here, 7 days between episodes and today at 30 December, episode 10 of 10 is dated the
   * 29th and episode 9 the 22nd.
   */
  newest: number;
  /**
   * Used in turn by number % length, so 500 episodes can share seven topics: episode 500 takes
   * index 3. Multiples of the length take index 0. Keep at least one entry, or titles would read
   * "undefined".
   */
  topics: { title: string; text: string }[];
};

/**
 * Ids must be unique, since the lookup takes the first match. Two of them are also written in
 * podcasts.ts: one is the default for publishing, the other switches on the paths with seasons.
 */
export const shows: Show[] = [
  {
    id: 'hafenrunde',
    title: 'Hafenrunde',
    description:
      '<p>Einmal in der Woche setzt sich die Lokalredaktion auf die Kaimauer von Wellhafen &amp; redet.</p> <p>Über Fähren, Fisch und alles, was angespült wird.</p>',
    scene: 'harbour',
    color: '#0f5c66',
    episodes: 10,
    every: 7,
    newest: 1,
    topics: [
      {
        title: 'Wem gehört der alte Kran?',
        text: 'Drei Vereine wollen ihn retten, einer will ihn streichen. In Gelb. Wir haben alle vier an einen Tisch gebeten.',
      },
      {
        title: 'Die Fähre, die immer wartet',
        text: 'Kapitän Onno legt erst ab, wenn auch die Letzte an Bord ist. Wie hält man so einen Fahrplan?',
      },
      {
        title: 'Ein Winter auf dem Leuchtturm',
        text: 'Vier Monate, ein Ofen, 212 Stufen. Die Wärterin erzählt, was sie dort oben gehört hat und was nicht.',
      },
      {
        title: 'Möwen und andere Nachbarn',
        text: 'Ein Fischbrötchen lebt im Hafen acht Sekunden. Wir haben nachgemessen und eine Biologin gefragt.',
      },
      {
        title: 'Nebelhorn, Strophe zwei',
        text: 'Das neue Horn klingt anders als das alte. Ein Chorleiter hört genau hin.',
      },
      {
        title: 'Treibholz, Treibgut, Treibstoff',
        text: 'Was der letzte Sturm gebracht hat, und wer es behalten darf.',
      },
      {
        title: 'Segeln lernen mit siebzig',
        text: 'Erst der Schein, dann das Boot, dann der Mut. Drei Spätstarter berichten.',
      },
      {
        title: 'Das Eis auf der Mole',
        text: 'Warum der beste Eisladen des Kreises nur bei Regen öffnet.',
      },
      {
        title: 'Nachts auf der Werft',
        text: 'Wenn die Schweißer gehen, kommt der Fuchs. Eine Schicht mit dem Wachmann.',
      },
      {
        title: 'Ein Schiff bekommt einen Namen',
        text: 'Es standen 214 zur Wahl. Gewonnen hat der kürzeste.',
      },
    ],
  },
  {
    id: 'glockenschlag',
    title: 'Glockenschlag',
    description:
      '<p>Die Nachrichten aus dem Brahletal zum ersten Kaffee.</p><p>Jeden Morgen um sechs, vier Minuten lang.</p>',
    scene: 'hills',
    color: '#b4571b',
    episodes: 500,
    every: 1,
    newest: 0,
    topics: [
      { title: 'Bahn, Brücke, Bäcker', text: 'Was heute fährt, was gesperrt ist und wer trotzdem offen hat.' },
      { title: 'Der Rat tagt bis Mitternacht', text: 'Es ging um Parkplätze. Es geht immer um Parkplätze.' },
      { title: 'Hochmoos sucht eine Hebamme', text: 'Und findet gleich zwei. Außerdem: Frost in den Tälern.' },
      { title: 'Warum es gestern so laut war', text: 'Ein Gewitter, ein Feuerwerk, eine Antwort.' },
      { title: 'Schule fällt nicht aus', text: 'Der Schnee reicht nicht. Wir reichen die Einzelheiten nach.' },
      { title: 'Die Brahle steigt', text: 'Um zwei Zentimeter. Was die Feuerwehr dazu sagt.' },
      { title: 'Markttag mit Musik', text: 'Die Blaskapelle probt zwischen Kohl und Käse.' },
    ],
  },
  {
    id: 'moorgeschichten',
    title: 'Moorgeschichten',
    description: '<p>Wahre und fast wahre Erzählungen aus dem Hochmoos, gelesen bei Kerzenlicht.</p>',
    scene: 'forest',
    color: '#4b5d3a',
    episodes: 6,
    every: 30,
    newest: 12,
    topics: [
      { title: 'Das Licht hinter dem Torfstich', text: 'Drei Wanderer, eine Laterne und niemand, der sie trägt.' },
      { title: 'Der Brief im Butterfass', text: 'Er lag dort hundert Jahre. Gelesen hat ihn zuerst die Katze.' },
      { title: 'Die Nacht der zwölf Unken', text: 'Eine Hebamme, ein Umweg und ein Chor, den man nie vergisst.' },
      { title: 'Bohlen, die es nicht gibt', text: 'Wer über den alten Steg will, zählt besser mit.' },
      { title: 'Der Nebel zahlt bar', text: 'Im Gasthaus zum Wiesel saß einmal ein Gast, der nichts bestellte.' },
      { title: 'Birkenweiß', text: 'Eine Malerin sucht eine Farbe und findet einen Weg.' },
    ],
  },
];
