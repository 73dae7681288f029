/*
 * Holds the business reports as unfilled templates: surveys, company news, prices, markets and
 * savings advice, with recurring firms and places written out and people left as tokens. Each body
 * is a backtick string whose line breaks are part of the value and split it into four paragraphs.
 * Its continuation lines start at the left margin because indentation would end up in the text.
 * The tokens have no dollar sign, so JavaScript leaves them as plain characters; writing ${n}
 * instead would be evaluated while the module loads.
 */
import type { Story } from '../story';

/**
 * Importers all receive this same array and the same story objects, so filled-in text belongs in a
 * copy; writing it back would lose the tokens for later use. Number ranges have to suit the
 * sentence around them. In the survey 58 to 74 percent are content and one in ten complains, which
 * at most makes 84 and stays below 100. Growth is put together from two tokens around a German
 * decimal comma, {#1-2},{#2-8}, giving 1,2 to 2,8 percent. The harvest story alone carries months,
 * July to October, because its wording depends on the season.
 */
export const wirtschaft: Story[] = [
  {
    kicker: 'Konjunktur',
    title: 'Die Betriebe im Tal sind so zuversichtlich wie lange nicht',
    teaser: 'Volle Auftragsbücher, aber zu wenig Personal: Das zeigt die Umfrage der Handelskammer.',
    text: `Der Zeiger steht auf „heiter“. {n:58-74} Prozent der Unternehmen im Lauental bewerten ihre Lage als gut, nur jedes zehnte klagt. Das ergab die jüngste Umfrage der Handelskammer, an der sich 420 Betriebe beteiligten.
„Die Leute kaufen wieder Küchen und Fahrräder“, sagte Kammerpräsidentin {w1}. Auch das Handwerk habe bis weit in das nächste Halbjahr zu tun.
Sorgen bereitet die Suche nach Fachkräften. Im Schnitt bleibt eine Stelle fünf Monate lang frei. Viele Chefs arbeiten deshalb selbst in der Werkstatt mit.
Für das kommende Jahr rechnet die Kammer mit einem Wachstum von {#1-2},{#2-8} Prozent.`,
    scene: 'chart',
    caption: 'Stimmung der Betriebe im Lauental, Umfrage der Handelskammer.',
  },
  {
    kicker: 'Schiffbau',
    title: 'Werft Sandvoort baut Fähren, die flüstern',
    teaser: 'Ein Auftrag über {n} Schiffe sichert die Arbeit für Jahre.',
    text: `In Halle drei hört man das Wasser tropfen. Dabei läuft der Motor. Er treibt die erste elektrische Fähre an, die auf der Werft Sandvoort entsteht, und er ist so leise, dass ein Schild vor ihm warnt.
{n:4-9} dieser Schiffe hat ein Betreiber aus dem Norden bestellt. Jedes fasst 60 Autos und lädt in acht Minuten nach, so lange, wie das Ausfahren dauert.
Werftchefin {w1} stellt 85 Leute ein, vor allem Schweißer und Elektroniker. „Vor vier Jahren haben wir Gartenbänke gebaut, um über den Winter zu kommen“, sagt sie.
Eine davon steht noch im Hof. Betriebsrat {m1} isst dort jeden Mittag sein Brot.`,
    scene: 'harbour',
    caption: 'Im Hafen von Wellhafen wächst die neue Flotte heran.',
  },
  {
    kicker: 'Verbraucher',
    title: 'Strom wird billiger, das Brot nicht',
    teaser: 'Die Preise stiegen zuletzt um {n} Prozent. Ein Blick in den Einkaufskorb.',
    text: `Wer am {gestern} einkaufen ging, zahlte für denselben Korb {n:2-4} Prozent mehr als vor einem Jahr. Das ist weniger als erwartet. Vor allem Strom und Gas wurden günstiger.
Teurer wurden dagegen Butter, Kaffee und Brot. Bäckermeister {m1} verweist auf Löhne und Mieten: „Das Mehl ist der kleinste Posten.“
Fachleute rechnen damit, dass sich die Preise bis zum Sommer beruhigen. Haushalten rät Beraterin {w1} von der Verbraucherstelle, Verträge für Energie einmal im Jahr zu vergleichen.
Der einfachste Tipp koste nichts. Mit einem Einkaufszettel gebe man im Schnitt ein Fünftel weniger aus.`,
    scene: 'market',
    caption: 'Obst und Gemüse blieben im Preis fast gleich.',
  },
  {
    kicker: 'Gründer',
    title: 'Ein Rucksack, der wächst',
    teaser: 'Zwei Schwestern aus Querndorf nähen Schultaschen für zehn Jahre. Jetzt steigt ein Geldgeber ein.',
    text: `Angefangen hat es mit einem Streit. {w1} wollte ihrer Tochter keinen dritten Ranzen in vier Jahren kaufen, die Tochter wollte keinen mit Ponys mehr. Also nähte die Mutter einen, der sich verlängern und neu beziehen lässt.
Heute beschäftigt sie mit ihrer Schwester {n:14-32} Leute in einer früheren Reithalle. Mehr als 20 000 Taschen haben sie verkauft, fast alle über Empfehlungen.
Nun beteiligt sich ein Fonds mit {:2-5} Millionen Euro. Die Bedingung der Schwestern: Genäht wird weiter im Tal.
Die Tochter studiert inzwischen. Ihren Ranzen hat sie noch. Er ist jetzt blau.`,
    scene: 'people',
    caption: 'Aus der Küche in die Reithalle: Das Team ist in drei Jahren stark gewachsen.',
  },
  {
    kicker: 'Börse',
    title: 'Anleger greifen zu, aber mit spitzen Fingern',
    teaser: 'Der Talwerte-Index schließt {n} Punkte höher. Gefragt waren Aktien von Energiefirmen.',
    text: `Nach drei schwachen Tagen hat sich die Börse am {gestern} erholt. Der Talwerte-Index gewann {n:14-88} Punkte und schloss nahe seinem Höchststand. Gehandelt wurde allerdings wenig.
Gefragt waren Hersteller von Speichern und Kabeln. Die Papiere der Brahlewerke legten um {#3-7} Prozent zu, nachdem die Firma einen Großauftrag gemeldet hatte. Verlierer des Tages war ein Anbieter von Fertigsuppen.
„Der Markt hat gute Laune, aber er traut ihr nicht“, sagte Händlerin {w1}.
In dieser Woche legen noch acht Unternehmen ihre Zahlen vor. Danach, so die Erwartung, wird es bis zum Monatsende ruhiger.`,
    scene: 'chart',
    caption: 'Der Talwerte-Index in den vergangenen acht Wochen.',
  },
  {
    kicker: 'Arbeitswelt',
    title: 'Freitags bleibt die Maschine aus',
    teaser: 'Ein Metallbetrieb testet vier statt fünf Arbeitstage. Nach einem Jahr will niemand zurück.',
    text: `Am Freitag fegt in der Halle von Brahlestahl nur der Wind. Seit einem Jahr arbeiten die {n:64-130} Beschäftigten von Montag bis Donnerstag, jeden Tag eine Stunde länger. Der Lohn blieb gleich.
Geschäftsführerin {w1} hatte mit Einbußen gerechnet. Stattdessen stieg die Produktion leicht, und die Zahl der Krankmeldungen halbierte sich. „Ich habe dreimal nachrechnen lassen“, sagt sie.
Dreher {m1} verbringt den freien Tag mit seinem Vater im Garten. Andere lernen, schlafen oder kümmern sich um ihre Kinder.
Nicht überall lässt sich das Modell übernehmen. In der Pflege etwa fehlen dafür die Leute.`,
    scene: 'factory',
    caption: 'Von Freitag an ruht das Werk bis Montag früh.',
  },
  {
    kicker: 'Handel',
    title: 'Kaufhaus am Markt wird zur Halle für viele',
    teaser: 'Auf drei Etagen ziehen {n} kleine Läden ein. Die Rolltreppe bleibt.',
    text: `Zwei Jahre lang klebte Packpapier an den Scheiben. Nun zieht neues Leben in das frühere Kaufhaus von Birkenfurt. {n:22-41} Händler teilen sich die drei Etagen, darunter eine Buchbinderin, ein Teeladen und eine Werkstatt für Schuhe.
Die Mieten richten sich nach dem Umsatz. „Wer wenig verkauft, zahlt wenig. So traut man sich etwas“, erklärt Betreiberin {w1}.
Im Erdgeschoss gibt es einen langen Tisch, an dem jeder sitzen darf, auch ohne zu kaufen. Das Dach wird im Sommer zum Garten.
Die Rolltreppe stammt aus dem Jahr 1964 und quietscht. Mehr als hundert Kunden hatten darum gebeten, dass das so bleibt.`,
    scene: 'street',
    caption: 'In die Innenstadt kehren kleine Läden zurück.',
  },
  {
    kicker: 'Landwirtschaft',
    title: 'Gute Ernte, schwere Säcke',
    teaser: 'Die Bauern holten {n} Prozent mehr Getreide ein als im Vorjahr. Beim Obst sieht es anders aus.',
    text: `Die Mähdrescher fuhren bis in die Nacht, dann kam der Regen. Er kam zu spät, um Schaden anzurichten. Nach Angaben des Bauernverbandes liegt die Getreideernte {n:6-14} Prozent über der des Vorjahres.
„Endlich ein Jahr, in dem man beim Frühstück nicht auf das Wetter schimpft“, sagte Verbandschef {m1}. Auch Kartoffeln und Rüben stehen gut.
Bei Kirschen und Pflaumen hat der Frost im April Lücken gerissen. Obstbäuerin {w1} erwartet nur die halbe Menge, dafür besonders süße Früchte.
Für Verbraucher ändert sich wenig. Mehl dürfte etwas billiger werden, Pflaumenkuchen nicht.`,
    scene: 'field',
    caption: 'Goldene Zeiten auf den Feldern zwischen Moosrade und Querndorf.',
    months: [7, 8, 9, 10],
  },
  {
    kicker: 'Industrie',
    title: 'Brahlewerke investieren {n} Millionen in Speicher',
    teaser: 'Neben dem alten Werk entsteht eine Fabrik für Batterien aus Salz.',
    text: `Wo heute Schafe grasen, sollen in zwei Jahren Batterien vom Band laufen. Die Brahlewerke geben {n:35-95} Millionen Euro für eine neue Fabrik aus. Das beschloss der Aufsichtsrat am {gestern}.
Die Speicher kommen ohne seltene Metalle aus. Ihr wichtigster Rohstoff ist Salz, und davon liegt unter dem Tal genug. „Wir fahren zum Einkaufen in den Keller“, sagte Vorstand {m1}.
Geplant sind 240 Arbeitsplätze. Die Abwärme soll das Hallenbad heizen.
Die Schafe ziehen um. Schäferin {w1} bekommt eine größere Weide auf der anderen Seite des Flusses, mit Unterstand und besserer Aussicht.`,
    scene: 'factory',
    caption: 'Die Brahlewerke wachsen. Das alte Werk bleibt in Betrieb.',
  },
  {
    kicker: 'Geldanlage',
    title: 'Was Großmutters Sparbuch noch wert ist',
    teaser: 'Zinsen gibt es wieder, aber nicht überall. Worauf Sparer jetzt achten sollten.',
    text: `Das Sparbuch lag unter den Tischdecken. {w1} aus Steinlohe fand es beim Aufräumen, mit 320 Mark aus dem Jahr 1971. Die Bank zahlte ihr am {gestern} {n:480-690} Euro aus, samt Zinsen.
Solche Funde sind häufiger, als man denkt. Ansprüche auf Sparguthaben verjähren lange nicht, und auch Nachfolger einer Bank müssen zahlen.
Wer heute spart, sollte vergleichen. Für Tagesgeld gibt es zwischen null und drei Prozent. Finanzberater {m1} rät, einen Notgroschen von drei Monatsgehältern griffbereit zu halten.
Alles andere dürfe ruhig länger liegen. Es müssen ja nicht gleich fünfzig Jahre sein.`,
    scene: 'chart',
    caption: 'Zinsen für Tagesgeld in Prozent, Durchschnitt der Banken im Tal.',
  },
];
