import type { Story } from '../story';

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
];
