import type { Story } from '../story';

/** What concerns the whole valley. */
export const region: Story[] = [
  {
    kicker: 'Bahnverkehr',
    title: 'Die Brahletalbahn fährt wieder – im Halbstundentakt',
    teaser: 'Nach {n} Jahren Pause verbindet die Strecke Birkenfurt, Oberlauen und Wellhafen.',
    text: `Um 6.12 Uhr pfiff Zugbegleiterin {w1}, und auf dem Bahnsteig klatschten sogar die, die zur Arbeit mussten. Die Brahletalbahn fährt wieder. {n:17-28} Jahre lang waren die Gleise unter Gras verschwunden.
Die Züge verkehren jede halbe Stunde und brauchen von Oberlauen bis zur Küste 54 Minuten. Das ist schneller als mit dem Auto, jedenfalls am Morgen. Eine Fahrkarte kostet {#4-6},80 Euro.
Lange hatte es Streit über die Kosten gegeben. Landrat {m1} erinnerte daran, dass drei Gutachten von dem Vorhaben abgeraten hatten. „Das vierte haben wir dann nicht mehr bestellt.“
Am ersten Tag zählte die Bahn mehr als 5000 Fahrgäste. Ein Zug blieb liegen. Grund war ein Schaf.`,
    scene: 'train',
    caption: 'Über den Viadukt bei Steinlohe rollt der Verkehr wieder im Takt.',
  },
  {
    kicker: 'Kreistag',
    title: 'Schnelles Internet bis zum letzten Hof',
    teaser: 'Der Kreis verlegt {n} Kilometer Glasfaser. Die Landwirte helfen mit dem Pflug.',
    text: `Am Ende der Straße lag bisher auch das Ende der Geduld. Auf vielen Höfen im Lauental dauert es eine Kaffeelänge, bis sich ein Bild öffnet. Das soll sich ändern: Der Kreistag beschloss am {gestern}, {n:240-480} Kilometer Glasfaser zu verlegen.
Um Geld zu sparen, graben Landwirte die Leitungen selbst ein. Ein umgebauter Pflug schafft zwei Kilometer am Tag. „Wir wissen wenigstens, wo die Steine liegen“, sagt {m1} aus Hochmoos.
Landrätin {w1} verspricht, dass bis zum übernächsten Winter jeder Hof angeschlossen ist. Die Kosten von {#11-19} Millionen Euro trägt zu zwei Dritteln das Land.
Wer einen Anschluss möchte, muss sich bis zum Quartalsende melden.`,
    scene: 'hills',
    caption: 'Weites Land, lange Leitungen: Auch einsame Höfe kommen ans Netz.',
  },
  {
    kicker: 'Klinikum',
    title: 'Drei Krankenhäuser, ein Plan',
    teaser: 'Die Kliniken im Tal arbeiten künftig zusammen. Geschlossen wird keine, aber es ändert sich viel.',
    text: `Wer sich in Oberlauen ein Bein bricht, wird auch künftig in Oberlauen behandelt. Für ein neues Hüftgelenk geht es nach Birkenfurt, für das Herz nach Wellhafen. So steht es im Vertrag, den die drei Krankenhäuser am {gestern} unterzeichnet haben.
„Jeder macht, was er am besten kann, und die Notaufnahme können alle“, sagte die ärztliche Leiterin {w1}. Befunde werden gemeinsam gespeichert, doppelte Untersuchungen sollen entfallen.
Der Personalrat begrüßt den Schritt, warnt aber vor langen Wegen für die {n:1400-2100} Beschäftigten. Ein Pendelbus ist im Gespräch.
Patienten merken zunächst wenig. Neu ist eine Telefonnummer, unter der rund um die Uhr jemand sagt, welches Haus das richtige ist.`,
    scene: 'townhall',
    caption: 'Das Klinikum in Birkenfurt übernimmt künftig die Gelenke.',
  },
  {
    kicker: 'Küste',
    title: 'Der neue Leuchtturm ist nur elf Meter hoch',
    teaser: 'Klein, hell und sparsam: Vor Wellhafen weist ein ungewöhnliches Seezeichen den Weg.',
    text: `Touristen fragen, ob da noch etwas draufkommt. Nein, sagt {m1} vom Seeamt, der Turm sei fertig. Elf Meter misst das neue Leuchtfeuer auf der Mole von Wellhafen, und es reicht {n:14-19} Seemeilen weit.
Möglich machen das sparsame Lampen und ein geschliffener Ring aus Glas. Der Strom kommt aus Solarzellen, die wie Schindeln auf dem Dach liegen.
Der alte Turm bleibt stehen. Er ist 34 Meter hoch, hat 188 Stufen und seit vorigem Jahr eine Wartin: {w1} führt Besucher hinauf und erzählt von Nächten, in denen man die eigene Hand nicht sah.
Am Sonnabend leuchten beide Türme zugleich, einmalig und nur für eine Stunde.`,
    scene: 'harbour',
    caption: 'Sichere Einfahrt: Abendstimmung im Hafen von Wellhafen.',
  },
  {
    kicker: 'Forst',
    title: 'Eine Million Bäume und ein Hund, der Käfer riecht',
    teaser: 'Im Lauenwald wächst ein neuer Mischwald heran. Spürhündin Frieda hilft, ihn zu schützen.',
    text: `Frieda setzt sich, das heißt: hier. Förster {m1} legt die Hand an die Fichte und findet nach kurzem Suchen das Bohrloch. Der Käfer ist kleiner als ein Reiskorn, aber für die Nase der Hündin offenbar nicht zu übersehen.
Nach den trockenen Jahren wird der Lauenwald umgebaut. Auf {n:900-1600} Hektar wachsen nun Eichen, Ahorn und Elsbeeren zwischen den alten Nadelbäumen. Die Millionste Pflanze setzte am {gestern} die Ministerin selbst.
„In achtzig Jahren sehen wir, ob wir recht hatten“, sagt Revierleiterin {w1}. Sie meint das als Trost.
Wer helfen will: Am Sonnabend werden in Tannwies wieder Setzlinge verteilt. Spaten sind vorhanden, Frieda auch.`,
    scene: 'forest',
    caption: 'Im Lauenwald stehen bald mehr Laub- als Nadelbäume.',
  },
  {
    kicker: 'Landtag',
    title: 'Kleine Schulen dürfen bleiben',
    teaser: 'Das Land senkt die Mindestgröße für Grundschulen. Im Tal atmen {n} Dörfer auf.',
    text: `In Kaltenrain läutete am {gestern} die Schulglocke, obwohl keine Stunde begann. Kurz zuvor hatte der Landtag beschlossen, dass Grundschulen künftig schon mit 40 Kindern bestehen können. Bisher waren es 80.
Im Lauental betrifft das {n:6-11} Schulen. „Wir haben zwei Jahre lang Briefe geschrieben, die Kinder auch“, sagt Schulleiterin {w1}. Der schönste sei mit einem Kartoffelstempel unterzeichnet gewesen.
Die Regierung verlangt im Gegenzug, dass sich Nachbarschulen Lehrkräfte teilen. Der Abgeordnete {m1} nennt das zumutbar, solange die Wege kurz bleiben.
Das Gesetz gilt vom kommenden Schuljahr an. In Kaltenrain sind dann 43 Kinder angemeldet.`,
    scene: 'books',
    caption: 'Kurze Beine, kurze Wege: Die Dorfschulen haben eine Zukunft.',
  },
  {
    kicker: 'Wasser',
    title: 'Das Trinkwasser kommt künftig aus zwei Quellen',
    teaser: 'Eine neue Leitung verbindet Tal und Küste. Im Sommer soll niemand mehr den Rasen zählen müssen.',
    text: `Sie ist {n:28-46} Kilometer lang, liegt anderthalb Meter tief und wird hoffentlich nie wieder gesehen. Am {gestern} ging die neue Wasserleitung zwischen Oberlauen und Wellhafen in Betrieb.
Bisher versorgte sich jede Stadt selbst. In trockenen Sommern wurde das Wasser an der Küste knapp, während im Bergland die Brunnen überliefen. „Jetzt helfen wir einander aus“, sagte {w1} vom Wasserverband.
Der Preis steigt leicht, um {#4-9} Cent je tausend Liter. Für einen Haushalt mit drei Personen sind das etwa zehn Euro im Jahr.
Zur Eröffnung gab es, wie könnte es anders sein, ein Glas Leitungswasser. Landrat {m1} lobte den Jahrgang.`,
    scene: 'river',
    caption: 'Aus den Bergen an die Küste: Das Wasser nimmt nun auch den Weg durchs Rohr.',
  },
  {
    kicker: 'Tourismus',
    title: 'Der Talweg ist der schönste Wanderweg des Landes',
    teaser: 'Auf {n} Kilometern führt er von den Bergen ans Meer. Eine Jury lief ihn zweimal.',
    text: `Die Jury kam unangemeldet und in eingelaufenen Schuhen. Sie bewertete Aussicht, Schilder und Bänke, und am Ende lag der Talweg vor 31 anderen Strecken. Am {gestern} nahm die Wegewartin {w1} die Urkunde entgegen.
{n:86-128} Kilometer misst die Strecke von Tannwies bis zum Hafen. Wer gemütlich geht, braucht sechs Tage. Wer {m1} heißt und Läufer ist, schafft es in elf Stunden.
Besonders gefiel den Prüfern, dass man unterwegs überall Wasser nachfüllen kann. Auch der Kuchen in Querndorf wird im Bericht erwähnt, zweimal sogar.
Eine neue Karte liegt in den Rathäusern aus. Sie ist wasserfest und kostet nichts.`,
    scene: 'mountains',
    caption: 'Am Anfang des Weges liegen die Gipfel, am Ende das Meer.',
  },
  {
    kicker: 'Katastrophenschutz',
    title: 'Sirenen, Apps und eine alte Kirchenglocke',
    teaser: 'Der Kreis probt den Ernstfall. Nicht alles klappt, und genau darum ging es.',
    text: `Um elf Uhr heulten im ganzen Tal die Sirenen, um elf Uhr und zwei Minuten vibrierten die Telefone. In Felsenau blieb es still. Dort hatte ein Marder das Kabel erwischt, und die Küsterin {w1} läutete kurzerhand die Glocke.
„Das war die beste Idee des Tages“, lobte Übungsleiter {m1}. {n:320-560} Helfer hatten am {gestern} einen Stromausfall durchgespielt, mit Notbrunnen, Feldküche und Funkgeräten aus dem Keller.
Die Auswertung nennt elf Mängel. Der wichtigste: In vielen Haushalten fehlen ein Radio mit Batterien und Wasser für drei Tage.
Eine Liste für den Vorrat druckt diese Zeitung in der kommenden Woche.`,
    scene: 'roofs',
    caption: 'Auch über Felsenau soll künftig wieder eine Sirene zu hören sein.',
  },
  {
    kicker: 'Arbeitsmarkt',
    title: 'Mehr Lehrstellen als Bewerber',
    teaser: 'Im Tal sind noch {n} Ausbildungsplätze frei. Betriebe werben mit Führerschein und Vier-Tage-Woche.',
    text: `{w1} hatte vier Zusagen und musste drei Chefs enttäuschen. Sie lernt nun Elektronikerin in einem Betrieb, der ihr den Führerschein bezahlt. So wie ihr geht es vielen: Auf {n:380-640} freie Lehrstellen im Tal kommen derzeit 290 Bewerber.
„Früher haben wir Zeugnisse gelesen, heute schreiben wir Bewerbungen“, sagt Dachdeckermeister {m1}. Er bietet eine Vier-Tage-Woche an und hat seither wieder drei Lehrlinge.
Die Arbeitsagentur rät, auch unbekannte Berufe anzusehen. Gesucht werden etwa Fassadenbauer, Gerberinnen und Uhrmacher.
Am Donnerstag öffnet in der Stadthalle Birkenfurt die Ausbildungsbörse. 74 Betriebe zeigen, was sie können, und lassen ausprobieren.`,
    scene: 'chart',
    caption: 'Freie Lehrstellen im Lauental in den vergangenen Jahren.',
  },
  {
    kicker: 'Denkmalschutz',
    title: 'Drei Mühlen mahlen wieder',
    teaser: 'An der Laue dreht sich das Wasserrad. Das Mehl reicht für {n} Brote in der Woche.',
    text: `Es knarrt, es spritzt, dann bewegt sich etwas, das seit 1958 stillstand. In Kaltenrain läuft die dritte der alten Mühlen an der Laue wieder. Müllerin {w1} fängt das erste Mehl mit der Hand auf und riecht daran.
Ein Verein hatte die Gebäude vor zwölf Jahren für einen symbolischen Preis gekauft. Seither haben die Mitglieder Balken getauscht, Zahnräder geschnitzt und {:3-6} Hochwasser überstanden.
Das Mehl geht an eine Bäckerei in Oberlauen, die daraus {n:180-320} Brote in der Woche backt. Sie sind am Sonnabend meist vor neun Uhr ausverkauft.
Zum Mühlentag am kommenden Wochenende führt {m1} durch alle drei Häuser. Kinder dürfen selbst mahlen, müssen danach aber fegen.`,
    scene: 'river',
    caption: 'Die Laue treibt seit Jahrhunderten Räder an.',
  },
  {
    kicker: 'Polizei',
    title: 'So wenige Einbrüche wie seit {n} Jahren nicht',
    teaser: 'Die Statistik für das Lauental macht Mut. Nur bei Betrug am Telefon steigen die Zahlen.',
    text: `Die Diebe haben im Tal ein schlechtes Jahr hinter sich. {:62-98} Einbrüche zählte die Polizei, so wenige wie seit {n:14-27} Jahren nicht. Jeder zweite Versuch scheiterte an einem guten Schloss oder an einem neugierigen Nachbarn.
„Der Nachbar ist billiger und schläft schlechter“, sagte Polizeichefin {w1}, als sie die Zahlen am {gestern} vorstellte.
Sorgen bereiten Anrufer, die sich als Enkel oder Beamte ausgeben. Sie erbeuteten mehr als im Vorjahr. Der Rat der Polizei lautet: auflegen, durchatmen, die echte Nummer wählen.
Rentner {m1} aus Querndorf drehte den Spieß um. Er verwickelte einen Betrüger in ein Gespräch über Kakteen. Nach vierzig Minuten legte der andere auf.`,
    scene: 'roofs',
    caption: 'Ruhige Nächte über den Dächern des Tals.',
  },
  {
    kicker: 'Pflege',
    title: 'Ein Dorf kümmert sich selbst',
    teaser: 'In Moosrade teilen sich {n} Nachbarn die Hilfe für die Älteren. Der Kreis will das Modell übernehmen.',
    text: `Montags kommt {m1} und bringt die Zeitung, dienstags kocht jemand mit, mittwochs wird spazieren gegangen. {w1} ist 88 Jahre alt und lebt allein, aber allein ist sie selten. In Moosrade haben {n:34-61} Nachbarn einen Verein gegründet, der sich um die Älteren kümmert.
Für jede Stunde gibt es eine Gutschrift. Wer heute hilft, darf später selbst Hilfe beanspruchen. Eine Pflegerin, die der Kreis bezahlt, achtet darauf, dass niemand sich übernimmt.
Der Sozialausschuss besuchte das Dorf am {gestern} und blieb zwei Stunden länger als geplant. Nun sollen vier weitere Orte folgen.
Die alte Dame sieht es nüchtern. „Das Essen ist mal so, mal so“, sagt sie. „Aber der Besuch ist gut.“`,
    scene: 'people',
    caption: 'Nachbarschaft auf Gegenseitigkeit: der Verein aus Moosrade.',
  },
  {
    kicker: 'Straßenbau',
    title: 'Die Talstraße wird schmaler und damit sicherer',
    teaser: 'Zwischen Steinlohe und Wellhafen bekommen Räder eine eigene Spur. Gebaut wird in {n} Abschnitten.',
    text: `Bisher gehörte die Talstraße denen, die am lautesten waren. Nun wird neu verteilt: Auf {:18-26} Kilometern entsteht neben der Fahrbahn ein Weg für Räder, getrennt durch einen Grünstreifen. Das Straßenbauamt stellte die Pläne am {gestern} in Steinlohe vor.
Die Fahrspuren werden dafür je einen halben Meter schmaler. „Wer mehr Platz hat, fährt schneller, auch wenn er es nicht merkt“, erklärte Planerin {w1}.
Gebaut wird in {n:3-5} Abschnitten, damit die Straße nie ganz gesperrt werden muss. Fertig ist alles in zwei Jahren.
Landwirt {m1} fragte, ob auch sein Mähdrescher noch durchpasse. Er passt. Man hatte ihn eigens ausgemessen, während er beim Mittagessen saß.`,
    scene: 'field',
    caption: 'Zwischen den Feldern ist Platz für alle.',
  },
];
