/*
 * Supplies a list of German story templates as plain data, with no code that runs beyond building
 * the array. The strings hold placeholders in braces, which write.ts fills when an article is
 * made. It fills the text first, and title, teaser and caption draw on the values fixed there.
 * wordIndex.ts searches the same templates unfilled, turning a placeholder it can't name into a
 * gap, so the drawn numbers and people can't be found by search. The scene goes into the picture's
 * id, and months limits a story to part of the year.
 */
import type { Story } from '../story';

/**
 * Each text must define `{n:low-high}` before a teaser may repeat `{n}`; a bare `{n}` without it
 * throws while filling. `{n:6-11}` comes out as a word, sechs to elf, because spelled numerals end
 * at twelve, while `{n:18-20}` stays in digits. `{w1}` in a teaser is the same woman as in the
 * text. A line break inside a text starts a new paragraph. Keep „ and “ paired within a paragraph,
 * or fitText can't cut between the sentences after the open one. Titles should stay distinct,
 * since search results name a story by its title. Without months a story fits all year.
 */
export const wissen: Story[] = [
  {
    kicker: 'Biologie',
    title: 'Warum Krähen sich Gesichter merken',
    teaser: 'Wer einmal unfreundlich war, wird nach {n} Jahren noch beschimpft. Ein Versuch mit Masken.',
    text: `Die Maske zeigte ein mürrisches Gesicht, und die Krähen vergaßen es nicht. Vor {n:6-11} Jahren hatte ein Forscher sie getragen, als er Vögel beringte. Setzt heute jemand dieselbe Maske auf, gibt es auf dem Campus Geschrei.
„Es schimpfen auch Tiere, die damals noch gar nicht geschlüpft waren“, sagt Biologin {w1}. Offenbar erzählen die Eltern ihren Jungen, vor wem sie sich hüten sollen.
Umgekehrt funktioniert es ebenso. Wer regelmäßig Nüsse verteilt, wird begleitet und gelegentlich beschenkt, mit Knöpfen oder Kronkorken.
Freundlichkeit lohnt sich also. Und wer es eilig hat, sollte wenigstens nicht mürrisch schauen.`,
    scene: 'birds',
    caption: 'Sie sitzen da und merken sich alles.',
  },
  {
    kicker: 'Astronomie',
    title: 'Sternschnuppen in Serie: So gelingt der Blick nach oben',
    teaser: 'Bis zu {n} Lichtspuren in der Stunde sind zu erwarten. Ein Fernglas braucht man nicht.',
    text: `Das beste Gerät für diese Nacht ist eine Decke. In den kommenden Tagen kreuzt die Erde die Staubspur eines Kometen, und bei klarem Himmel sind bis zu {n:40-90} Sternschnuppen in der Stunde zu sehen.
Astronomin {w1} von der Sternwarte Hochmoos rät, nach Mitternacht hinauszugehen, weg von Straßenlampen. Das Auge brauche zwanzig Minuten, um sich an die Dunkelheit zu gewöhnen. „Ein Blick auf das Telefon, und man fängt von vorn an.“
Die Körnchen sind kaum größer als Sand. Sie verglühen in achtzig Kilometern Höhe, und was leuchtet, ist vor allem die Luft.
Ob Wünsche in Erfüllung gehen, hat die Sternwarte nicht untersucht.`,
    scene: 'space',
    caption: 'Fern von der Stadt zeigt sich der Himmel in voller Tiefe.',
  },
  {
    kicker: 'Medizin',
    title: 'Zwanzig Minuten Mittagsschlaf – und bitte nicht mehr',
    teaser: 'Eine Studie mit {n} Teilnehmern zeigt, wann das Nickerchen nützt.',
    text: `Wer kurz schläft, denkt danach schneller. Wer lange schläft, sucht erst einmal seine Schuhe. So lässt sich zusammenfassen, was die Schlafforscherin {w1} an {n:320-780} Freiwilligen beobachtet hat.
Am besten schnitten jene ab, die sich zwischen 13 und 14 Uhr für zwanzig Minuten hinlegten. Sie lösten Rechenaufgaben ein Fünftel schneller als die Wachgebliebenen.
Nach vierzig Minuten gerät der Körper in den Tiefschlaf. Wird man dann geweckt, ist man für eine halbe Stunde zu nichts zu gebrauchen.
Ein Trick hilft: vorher eine Tasse Kaffee. Sie wirkt genau dann, wenn der Wecker klingelt.`,
    scene: 'chart',
    caption: 'Konzentration nach dem Mittagsschlaf, nach Dauer in Minuten.',
  },
  {
    kicker: 'Technik',
    title: 'Der Roboter, der Unkraut zupft und Käfer schont',
    teaser: 'Auf einem Feld bei Querndorf arbeitet eine Maschine, die {n} Pflanzen unterscheidet.',
    text: `Er fährt langsam, summt ein wenig und hält alle paar Zentimeter an. Dann greift ein Arm zu und zieht eine Melde samt Wurzel heraus. Die Rübe daneben bleibt stehen. Der Roboter erkennt {n:35-68} Pflanzenarten und braucht kein Gift.
Entwickelt hat ihn ein Team um die Ingenieurin {w1}. Das Schwierigste sei gewesen, ihm Geduld beizubringen. „Er wollte anfangs alles ausreißen, auch den Zaun.“
Landwirt {m1} testet die Maschine seit dem Frühjahr. Sie schafft einen halben Hektar am Tag, und wenn sie einen Käfer sieht, wartet sie.
In zwei Jahren soll sie zu kaufen sein. Preis: etwa so viel wie ein gebrauchter Traktor.`,
    scene: 'field',
    caption: 'Zwischen den Reihen ist Fingerspitzengefühl gefragt.',
  },
  {
    kicker: 'Meeresforschung',
    title: 'In der Tiefsee brennt Licht',
    teaser: 'Forscher filmten {n} leuchtende Arten. Manche locken damit Beute an, andere suchen Gesellschaft.',
    text: `Unterhalb von tausend Metern kommt kein Sonnenstrahl mehr an. Dunkel ist es trotzdem nicht. Eine Kamera, die das Institut in Wellhafen vier Wochen lang versenkt hatte, zeichnete {n:24-57} Tierarten auf, die selbst leuchten.
Ein Krake wirft bei Gefahr eine glitzernde Wolke aus, ein Fisch trägt eine Laterne an der Stirn. „Es ist ein Gespräch aus Licht, und wir verstehen bisher kaum ein Wort“, sagt Meeresbiologin {w1}.
Drei der Arten waren unbekannt. Eine davon sieht aus wie ein Teekessel und wird wohl auch so heißen.
Die Aufnahmen sind von Sonnabend an im Hafenmuseum zu sehen, in einem Raum ohne Lampen.`,
    scene: 'sea',
    caption: 'Oben glatt, unten voller Rätsel: das Meer vor Wellhafen.',
  },
  {
    kicker: 'Sprache',
    title: 'Woher kommt eigentlich der Muskelkater?',
    teaser: 'Mit Katzen hat das Wort nichts zu tun. Eine kleine Reise durch unsere Redensarten.',
    text: `Am Tag nach dem Umzug meldet sich der Rücken. Muskelkater, sagen wir und denken an ein Tier mit Krallen. Dabei geht das Wort wohl auf den Katarrh zurück, eine alte Bezeichnung für allerlei Leiden.
Sprachforscherin {w1} sammelt solche Missverständnisse. {n:1200-2600} Karteikarten besitzt sie, geordnet in Schuhkartons. Der Hängematte etwa sieht man nicht an, dass sie weder vom Hängen noch von der Matte stammt. Das Wort kam über das Meer und wurde so lange verbogen, bis es passte.
„Sprache ist bequem. Was fremd klingt, bekommt einen Sessel hingestellt“, sagt sie.
Gegen Muskelkater hilft übrigens leichte Bewegung. Gegen den anderen Kater auch.`,
    scene: 'books',
    caption: 'Wörterbücher sind Reiseführer in die Vergangenheit.',
  },
  {
    kicker: 'Gesundheit',
    title: 'Barfuß durch den Tag',
    teaser: 'Wer öfter die Schuhe auszieht, stärkt {n} Muskeln. Ärztin {w1} rät zu kleinen Schritten.',
    text: `Der Fuß hat 26 Knochen und wenig Auslauf. Die meisten Menschen stecken ihn morgens in einen Schuh und vergessen ihn bis zum Abend. Dabei genügen zehn Minuten barfuß am Tag, um {n:18-20} Muskeln zu kräftigen, sagt die Orthopädin {w1}.
Anfangen sollte man zu Hause, dann auf Gras, später auf Kies. „Wer sofort über Schotter rennt, hat etwas missverstanden.“
Menschen mit Diabetes fragen besser vorher ihre Ärztin, weil sie kleine Wunden leicht übersehen.
In Grünbichl gibt es seit Kurzem einen Pfad mit neun Belägen, von Moos bis Tannenzapfen. Am Ende steht ein Brunnen. Er ist sehr kalt und sehr beliebt.`,
    scene: 'garden',
    caption: 'Der beste Boden für den Anfang ist eine Wiese.',
  },
  {
    kicker: 'Geschichte',
    title: 'Als die Post noch mit dem Frosch kam',
    teaser: 'Vor {n} Jahren verband ein grünes Boot die Dörfer an der Brahle. Ein Fund im Archiv.',
    text: `Die Kinder nannten es „Frosch“, weil es grün war und beim Anlegen einen Satz machte. Von Ostern bis zum ersten Eis brachte ein Postboot Briefe, Zeitungen und gelegentlich ein Huhn in die Dörfer an der Brahle.
Archivar {m1} hat das Fahrtenbuch wiederentdeckt. Es beginnt vor {n:118-146} Jahren und verzeichnet jede Verspätung. Häufigster Grund: „Kaffee angeboten bekommen.“
Mit der Eisenbahn kam das Ende. Der letzte Eintrag lautet: „Heute nur ein Brief. Er war an mich.“
Das Buch liegt im Stadtarchiv und darf mit sauberen Händen gelesen werden. Wer alte Fotos des Bootes besitzt, möge sich melden.`,
    scene: 'river',
    caption: 'Auf diesem Abschnitt der Brahle fuhr einst das Postboot.',
  },
  {
    kicker: 'Physik',
    title: 'Das Geheimnis der perfekten Seifenblase',
    teaser: 'Eine Forscherin hielt eine Blase {n} Tage am Leben. Das Rezept ist einfach.',
    text: `Gewöhnliche Seifenblasen platzen, weil das Wasser nach unten läuft und verdunstet. {w1} mischte deshalb Glycerin und winzige Kunststoffkügelchen in die Lauge. Das Ergebnis schillerte {n:240-460} Tage lang in einer Glasglocke.
„Am Ende hatte sie einen Namen, und wir waren traurig“, erzählt die Physikerin. Nützlich ist der Versuch auch: Schäume, die lange halten, löschen Brände besser.
Für den Hausgebrauch genügt ein einfaches Rezept. Man nehme einen Liter Wasser, hundert Milliliter Spülmittel und einen Löffel Zucker, rühre langsam und lasse alles über Nacht stehen.
Am schönsten werden die Blasen nach einem Regen. Dann ist die Luft feucht.`,
    scene: 'lab',
    caption: 'Im Labor hält, was im Garten nach Sekunden platzt.',
  },
  {
    kicker: 'Ökologie',
    title: 'Ein Löffel Erde, eine Milliarde Bewohner',
    teaser: 'Unter unseren Füßen herrscht Gedränge. Forscherin {w1} hat {n} Gärten untersucht.',
    text: `Man sieht nur Krümel. Unter dem Mikroskop aber wimmelt es: In einem Teelöffel gesunder Erde leben mehr Wesen als Menschen in jeder Stadt. {w1} hat Proben aus {n:84-160} Gärten im Tal untersucht und darin Pilze, Milben und Fadenwürmer gezählt.
Am lebendigsten war der Boden dort, wo selten umgegraben wurde. „Jeder Spatenstich ist ein Erdbeben für die da unten“, sagt sie.
Wer seinem Garten etwas Gutes tun will, deckt ihn mit Laub oder gemähtem Gras ab. Das hält die Erde feucht und füttert die Bewohner.
Einen Rekord gab es auch. Die meisten Regenwürmer fanden sich unter dem Komposthaufen von {m1}, der seit dreißig Jahren nichts daran getan hat.`,
    scene: 'garden',
    caption: 'Das meiste Leben im Garten spielt sich unter den Blumen ab.',
  },
  {
    kicker: 'Psychologie',
    title: 'Warum der Rückweg immer kürzer ist',
    teaser: 'Dieselbe Strecke, dieselbe Zeit, und doch fühlt es sich anders an. Ein Versuch mit {n} Wanderern.',
    text: `Hin dauert es ewig, zurück ist man gleich da. Fast jeder kennt das Gefühl, und es hat nichts mit dem Wind zu tun. Psychologin {w1} schickte {n:60-140} Menschen auf eine Wanderung und ließ sie ihre Gehzeit schätzen. Der Rückweg erschien ihnen um ein Fünftel kürzer.
Die Erklärung: Auf dem Hinweg erwarten wir zu wenig und werden enttäuscht. Auf dem Rückweg rechnen wir mit dem Schlimmsten und werden belohnt.
Wer den Weg täglich geht, spürt den Unterschied nicht mehr. Dann ist die Strecke einfach nur noch eine Strecke.
Der Trick für lange Fahrten lautet daher: sich auf doppelt so viel Zeit einstellen. Die Kinder auf der Rückbank muss man davon allerdings noch überzeugen.`,
    scene: 'hills',
    caption: 'Noch weit? Das hängt davon ab, woher man kommt.',
  },
  {
    kicker: 'Energie',
    title: 'Wärme aus dem Sandkasten',
    teaser: 'Ein Silo voller Sand speichert den Sommer bis in den Winter. Es heizt {n} Wohnungen.',
    text: `Von außen sieht es aus wie ein Getreidesilo, innen ist es 500 Grad heiß. In Steinlohe lagert die Genossenschaft überschüssigen Strom in gewöhnlichem Sand. Heizdrähte erwärmen ihn im Sommer, im Winter strömt Luft hindurch und bringt Wasser zum Kochen.
{n:90-170} Wohnungen lassen sich so von November bis März versorgen. „Sand geht nicht kaputt, brennt nicht und liegt überall herum“, sagt Ingenieurin {w1}.
Die Verluste sind erstaunlich gering. Nach drei Monaten ist noch mehr als die Hälfte der Wärme vorhanden, wenn die Hülle dick genug ist.
Hausmeister {m1} hat eine eigene Prüfmethode. Solange die Katze auf dem Deckel schläft, ist genug Wärme da.`,
    scene: 'factory',
    caption: 'Unscheinbar, aber innen glühend heiß: der neue Speicher.',
  },
  {
    kicker: 'Tierkunde',
    title: 'Der Igel geht lieber über den Zebrastreifen',
    teaser: 'Kleine Sender verraten, wo {n} Igel nachts unterwegs sind. Manche haben feste Termine.',
    text: `Igel Nummer sieben verlässt um 21.40 Uhr die Hecke, überquert die Straße am Zebrastreifen und frisst bis Mitternacht hinter der Bäckerei. Jede Nacht. Das wissen Forscher, seit sie {n:22-48} Tiere in Birkenfurt mit Sendern ausgestattet haben, die so viel wiegen wie eine Büroklammer.
„Wir dachten, sie irren umher. In Wahrheit haben sie einen Stadtplan im Kopf“, sagt Biologin {w1}.
Bis zu drei Kilometer legen die Tiere in einer Nacht zurück. Das größte Hindernis sind Zäune ohne Lücke. Ein Loch von der Größe einer Postkarte reicht.
{m1} von der Bäckerei stellt nun Wasser hinaus. Brot, das weiß er inzwischen, bekommt Igeln nicht.`,
    scene: 'street',
    caption: 'Wenn es still wird, gehört die Straße anderen.',
    months: [4, 5, 6, 7, 8, 9, 10],
  },
];
