/*
 * Provides the recurring service items of the newspaper: puzzles, event listings, duty rosters,
 * the league report and the weather. Each group is its own exported Story array, even where it has
 * one entry, so all of them have the same shape as the article lists. Shared field values come
 * from small base objects spread into the entries. Many strings are templates with markers in
 * braces or brackets, which are still unfilled in this data and must be resolved before the text
 * is printed. The weather entries also carry month numbers that tell the seasons apart.
 */
import type { Story } from '../story';

/**
 * Common base for the entries below, which gives them an empty place and signed false. It is
 * spread first in each entry, so a field written later in the same literal would win; moving the
 * spread to the end would let these values overwrite it. TypeScript's excess-property check covers
 * fields written directly in a literal but not spread ones, so a misspelled name here may go
 * unreported. The articles in region.ts do not set these two fields.
 */
const unsigned = { place: '', signed: false };

/**
 * The prose has to agree with its puzzle. The word search lists ten clues to match its title,
 * promises one word per row, read left to right, and gives away Kuchen as a solution, so its grid
 * must keep to all of that. The quiz prints its answers in question order, and two repeat facts
 * from region.ts: the old lighthouse has 188 steps, and a sheep stopped the train. Change them in
 * both places. In the Sudoku teaser 'mittel' stands twice among four alternatives, so an even pick
 * would yield it half the time.
 */
export const raetsel: Story[] = [
  {
    ...unsigned,
    kicker: 'Sudoku',
    title: 'Neun Zahlen, ein Kaffee',
    teaser: 'Schwierigkeit: [leicht|mittel|mittel|knifflig]. Richtzeit: {:12-35} Minuten.',
    text: `Füllen Sie das Gitter so aus, dass in jeder Zeile, in jeder Spalte und in jedem der neun Quadrate die Zahlen von 1 bis 9 genau einmal vorkommen.
Ein Rat für Anfänger: Beginnen Sie mit der Zahl, die am häufigsten zu sehen ist. Wer nicht weiterkommt, legt das Blatt weg und gießt die Blumen. Danach sieht man mehr.`,
    scene: 'sudoku',
    caption: 'Die Lösung finden Sie in der nächsten Ausgabe.',
  },
  {
    ...unsigned,
    kicker: 'Wortsuche',
    title: 'Zehn Wörter haben sich versteckt',
    teaser: 'In jeder Zeile steckt eines, von links nach rechts.',
    text: `Gesucht werden ein Seezeichen, ein Vogel mit langem Schnabel, ein Ort mit Gleisen, etwas Süßes, schlechtes Wetter, ein Stromerzeuger, ein grüner Springer, ein Platz zum Einkaufen, ein Weg über den Fluss und etwas Schweres für Schiffe.
Wer alle gefunden hat, darf sich den Kuchen verdient haben. Er ist eine der Lösungen.`,
    scene: 'letters',
    caption: 'Viel Vergnügen beim Suchen!',
  },
  {
    ...unsigned,
    kicker: 'Quiz',
    title: 'Wie gut kennen Sie das Tal?',
    teaser: 'Fünf Fragen für die Mittagspause.',
    text: `Erstens: Wie heißt der Fluss, der in Wellhafen ins Meer mündet? Zweitens: Aus welchem Holz ist das Ruderboot „Elfriede“? Drittens: Wie viele Stufen hat der alte Leuchtturm?
Viertens: Welches Tier brachte die Brahletalbahn am ersten Tag zum Stehen? Fünftens: Was ist in Hochmoos um 22 Uhr anders als anderswo?
Die Antworten: die Brahle, Zedernholz, 188, ein Schaf, und die Laternen gehen aus. Wer alles wusste, liest diese Zeitung vermutlich zweimal.`,
    scene: 'hills',
    caption: 'Rund um die Brahle gibt es viel zu entdecken.',
  },
];

/**
 * Times and opening hours are literal, while places, people and a few numbers are markers, so one
 * listing can serve different towns. {dorf}, {dorf2} and {dorf3} are separate markers, which lets
 * the events in one text fall in different villages. Days appear only as relative words or as
 * {morgen}, never as a calendar date, so the text does not go stale. The ranges here have no name
 * before the colon, unlike {n:17-28} in region.ts, whose value the teaser there picks up again as
 * {n}.
 */
export const termine: Story[] = [
  {
    ...unsigned,
    kicker: 'Termine',
    title: 'Was heute und morgen los ist',
    teaser: 'Konzerte, Märkte, Treffen: unsere Auswahl für {ort} und die Dörfer.',
    text: `Rathaus {ort}: Sprechstunde des Seniorenrats, Zimmer 12, 10 bis 12 Uhr. Gemeindehaus {dorf}: Strickrunde mit Vorlesen, 15 Uhr. Anfänger bekommen Wolle geliehen.
Stadtbibliothek: Bilderbuchkino für Kinder ab vier Jahren, 16 Uhr, Eintritt frei. Turnhalle {dorf2}: Probetraining im Volleyball, 18.30 Uhr, saubere Schuhe mitbringen.
Kleinkunstbühne, {strasse}: „Lieder über fast nichts“ mit {w1}, 20 Uhr, Karten zu {:9-16} Euro an der Abendkasse. Gasthof {dorf3}: Skatabend, 19 Uhr, es wird nicht um Geld gespielt.
Sternwarte: Führung bei klarem Himmel, 21 Uhr. Bei Wolken gibt es einen Vortrag über Wolken. Wochenmarkt am Brunnen: {morgen} von 7 bis 13 Uhr.`,
    scene: 'pennants',
    caption: 'Termine für diese Seite nimmt die Redaktion bis zum Vortag um 12 Uhr entgegen.',
  },
  {
    ...unsigned,
    kicker: 'Rat und Hilfe',
    title: 'Wer heute Dienst hat',
    teaser: 'Apotheken, Ärzte und Beratung im Überblick.',
    text: `Nachtdienst hat die Brunnen-Apotheke in {ort}, {strasse} {:2-48}. Der Dienst beginnt um 18 Uhr und endet am nächsten Morgen um acht. In {dorf} hilft die Linden-Apotheke bis 20 Uhr.
Die Bereitschaftspraxis im Klinikum ist von 17 bis 22 Uhr geöffnet, am Wochenende von 9 Uhr an. Eine Anmeldung ist nicht nötig.
Das Sorgentelefon der Gemeinden ist Tag und Nacht besetzt. Die Tierärztliche Praxis {w1n} in {dorf2} übernimmt Notfälle mit vier Beinen.`,
    scene: 'townhall',
    caption: 'Auskunft gibt auch das Bürgerbüro im Rathaus.',
  },
];

/**
 * The goal average is put together from two markers with a literal German decimal comma between
 * them: 2 and 7 give 2,7. With inclusive bounds the result runs from 2,1 to 4,9, and a round 3,0
 * cannot occur because the second digit starts at 1. The report names no team, so it cannot
 * contradict the standings printed beside it.
 */
export const tabelle: Story[] = [
  {
    ...unsigned,
    kicker: 'Fußball in Zahlen',
    title: 'So steht es in der Talliga',
    teaser: 'An der Spitze wird es eng, am Ende auch.',
    text: `Der Tabellenführer gab sich auch am jüngsten Spieltag keine Blöße, doch der Abstand schrumpft. Im Schnitt fielen {#2-4},{#1-9} Tore je Partie. Rund {:4100-8900} Zuschauer kamen in die Stadien.
Am Wochenende folgt das Duell der beiden Ersten. Anstoß ist am Sonnabend um 15 Uhr. Für die Mannschaften im Keller geht es um jeden Punkt, denn zwei Teams steigen ab.`,
    scene: 'league',
    caption: 'Stand nach dem jüngsten Spieltag.',
  },
];

/**
 * Extends the unsigned base with the kicker that the three forecasts share, so each entry adds
 * just its own wording, scene and months.
 */
const weather = { ...unsigned, kicker: 'Das Wetter' };

/**
 * The months lists split the year without gap or overlap: four, five and three entries make
 * twelve, each month once. Keep it that way when moving a month, or a lookup by month would find
 * no forecast or two. Numbering starts at 1 for January, whereas Date.getMonth() starts at 0, so
 * its result needs one added: September is 8 there and 9 here, which selects the mild entry. That
 * entry covers both spring and early autumn, so its text must not name a season. The winter list
 * runs across the turn of the year, so a plain from-to comparison could not replace it.
 */
export const wetter: Story[] = [
  {
    ...weather,
    title: 'Kalt, klar und manchmal weiß',
    teaser: 'Im Bergland liegt Schnee, an der Küste weht ein frischer Wind.',
    text: `Am Morgen ist es verbreitet glatt. Später lockert der Himmel auf, und in Oberlauen scheint für {:2-6} Stunden die Sonne. An der Küste ziehen Wolken durch, die etwas Regen bringen.
In der Nacht sinken die Werte unter den Gefrierpunkt. Wer Pflanzen auf dem Balkon hat, sollte sie abdecken. In den nächsten Tagen ändert sich wenig.`,
    scene: 'winterweather',
    caption: 'Höchstwerte für das Lauental.',
    months: [11, 12, 1, 2],
  },
  {
    ...weather,
    title: 'Jacke mitnehmen, Sonnenbrille auch',
    teaser: 'Das Wetter kann sich nicht entscheiden. Am Nachmittag wird es freundlicher.',
    text: `Nach einem grauen Morgen kommt im Tal immer öfter die Sonne durch. Vereinzelt fällt ein Schauer, vor allem zwischen Moosrade und Oberlauen. Der Wind weht mäßig aus West.
In der Nacht bleibt es meist trocken. Örtlich bildet sich Nebel über der Brahle. Die Aussichten: wechselhaft, aber nicht unfreundlich.`,
    scene: 'mildweather',
    caption: 'Höchstwerte für das Lauental.',
    months: [3, 4, 5, 9, 10],
  },
  {
    ...weather,
    title: 'Ein Tag für den See',
    teaser: 'Viel Sonne, wenig Wind, und abends bleibt es lange warm.',
    text: `Von früh bis spät scheint die Sonne, nur über den Bergen bilden sich am Nachmittag ein paar Wolken. An der Küste macht eine leichte Brise die Wärme angenehm. Das Wasser ist {:18-22} Grad warm.
In der Nacht kühlt es kaum ab. Wer kann, lässt die Fenster offen. Ein Gewitter ist frühestens zum Ende der Woche in Sicht.`,
    scene: 'summerweather',
    caption: 'Höchstwerte für das Lauental.',
    months: [6, 7, 8],
  },
];
