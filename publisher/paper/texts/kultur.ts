/*
 * Holds the culture stories as templates; nothing is filled in or chosen here. Title, teaser and
 * text of a story belong together through shared placeholders: a number or person announced at the
 * top has to be the same one the text goes on to describe. Unlike many local stories, these use no
 * placeholder for town, village, street or river. Where a place matters it is written out, so a
 * story about Wellhafen names Wellhafen whichever edition prints it.
 */
import type { Story } from '../story';

/**
 * A bare {n} in a title or teaser takes its range from the single {n:low-high} in the same story's
 * text: with {n:7-12} and a value of 9, the teaser reads “9 Vorhänge” and the text “9. Vorhang”.
 * Keep that pair together, and keep the low end above 1, since the nouns are plural. In {#10-15}
 * 000 the range counts thousands, so 12 gives 12 000 Euro. “Am {gestern}” needs a weekday or date
 * to be good German. Continuation lines start at the margin because indentation would become part
 * of the string.
 */
export const kultur: Story[] = [
  {
    kicker: 'Theater',
    title: 'Ein Sturm, der nach Zimt riecht',
    teaser: 'Das Stadttheater eröffnet die Spielzeit mit einem Märchen für Erwachsene. Es gab {n} Vorhänge.',
    text: `Zuerst ist da nur ein Geruch. Dann geht das Licht an, und auf der Bühne steht eine Küche, groß wie ein Kirchenschiff. In „Die Gewürzhändlerin“ lässt Regisseurin {w1} eine Frau um die halbe Welt reisen, ohne dass sie den Herd verlässt.
Aus Töpfen werden Schiffe, aus Tischtüchern Segel. {w2} spielt die Hauptrolle mit trockenem Witz und einer Stimme, die man auch in der letzten Reihe als Flüstern hört.
Nach der Pause verliert der Abend ein wenig an Fahrt. Das macht das Finale wett, in dem es tatsächlich regnet, und zwar Safran.
Das Publikum klatschte bis zum {n:7-12}. Vorhang. Weitere Vorstellungen gibt es bis zum Monatsende.`,
    scene: 'stage',
    caption: 'Viel Stoff für Fantasie: Szene aus „Die Gewürzhändlerin“.',
  },
  {
    kicker: 'Konzert',
    title: 'Wenn das Cello den Regen übertönt',
    teaser: 'Auf das Dach der Schlosskirche prasselte es. {w1} spielte einfach weiter.',
    text: `Manche Konzerte gelingen trotz des Wetters, dieses gelang seinetwegen. Kaum hatte {w1} den Bogen angesetzt, begann es über der Schlosskirche zu gießen. Die Cellistin hörte einen Augenblick zu und nahm das Tempo des Regens auf.
Auf dem Programm standen drei Suiten und ein neues Werk des Komponisten {m1}. Es heißt „Treibholz“ und dauert {n:11-18} Minuten, in denen man die Zeit vergisst.
Das Kammerorchester begleitete aufmerksam. Nur im langsamen Satz hätte man sich etwas mehr Mut zur Stille gewünscht.
Zur Zugabe hatte der Regen aufgehört. Niemand wollte gehen, und das lag nicht an den Schirmen.`,
    scene: 'stage',
    caption: 'Ein Abend für leise Töne: Konzert in der Schlosskirche.',
  },
  {
    kicker: 'Ausstellung',
    title: 'Die Malerin, die nur blaue Bilder malte',
    teaser: 'Das Kunsthaus zeigt {n} Werke von Alma Terwilling. Viele hingen jahrzehntelang in Küchen.',
    text: `Blau wie Tinte, blau wie Milch am Abend, blau wie ein Versprechen. Alma Terwilling malte ein Leben lang mit einer einzigen Farbe. Das Kunsthaus Birkenfurt widmet der Vergessenen nun die erste große Schau.
Kuratorin {w1} fand die meisten der {n:54-92} Bilder bei Familien im Tal. Terwilling hatte damit Brot, Schuhe und einmal auch einen Zahnarzt bezahlt. „Ein Bild hing über einem Herd. Man sieht noch den Dampf“, sagt sie.
Wer sich Zeit nimmt, entdeckt in den stillen Landschaften kleine Scherze: einen Fisch im Baum, eine Kuh mit Hut.
Die Ausstellung ist bis zum Quartalsende zu sehen. Donnerstags kostet der Eintritt nichts.`,
    scene: 'sea',
    caption: 'Weite in einer Farbe: So sah die Malerin die Küste.',
  },
  {
    kicker: 'Buch der Woche',
    title: 'Ein Leuchtturmwärter lernt tanzen',
    teaser: '{m1} hat einen Roman über späte Anfänge geschrieben. Er ist komisch und nie albern.',
    text: `Der Held ist 63, wortkarg und allein mit einer Lampe. Dann spült ein Sturm eine Kiste mit Schallplatten an. Mehr braucht {m1} nicht für seinen Roman „Drehlicht“, der auf {n:210-340} Seiten davon erzählt, wie jemand das Leben noch einmal auffordert.
Die Sätze sind kurz, die Kapitel auch. Zwischen ihnen liegt viel Meer. Großartig ist die Szene, in der der Wärter mit einem Besen Walzer übt, während draußen ein Schiff auf sein Signal wartet.
Nicht jede Nebenfigur bekommt den Platz, den sie verdient. Von der Funkerin hätte man gern mehr gelesen.
Trotzdem legt man das Buch nur weg, um Musik anzumachen.`,
    scene: 'books',
    caption: 'Ein Fund für lange Abende.',
  },
  {
    kicker: 'Kino',
    title: 'Das kleinste Kino des Landes hat {n} Plätze',
    teaser: 'In einer früheren Wäscherei zeigt {w1} Filme, die sonst niemand zeigt.',
    text: `Die Karten werden von Hand gestempelt, der Vorhang war einmal ein Bettlaken. Im „Schleudergang“ sitzt man auf {n:19-29} Sesseln, die aus vier Ländern stammen. Gezeigt wird, was {w1} gefällt.
Am {gestern} war das ein Stummfilm über einen Briefträger, begleitet von {m1} am Klavier. Er kannte den Film nicht und spielte trotzdem immer das Richtige.
Reich wird die Betreiberin damit nicht. Unter der Woche arbeitet sie in einer Apotheke. „Da verkaufe ich auch Träume, nur auf Rezept.“
Das Programm hängt an der Tür. Wer eine Reihe für sich will, muss drei Freunde mitbringen. Dann ist sie voll.`,
    scene: 'cinema',
    caption: 'Vorhang auf im „Schleudergang“.',
  },
  {
    kicker: 'Musikschule',
    title: '{n} Blockflöten und ein Wunder',
    teaser: 'Zum Jubiläum spielen alle Schüler gleichzeitig. Es klingt besser, als man fürchtet.',
    text: `Manche Eltern hatten vorsorglich Watte dabei. Sie blieb in den Taschen. Als {n:120-210} Blockflöten in der Stadthalle einsetzten, klang es nicht wie ein Schulflur, sondern wie ein Wald am Morgen.
Die Musikschule feierte ihr 50-jähriges Bestehen. Leiterin {w1} hatte das Stück „Atemzug“ eigens so angelegt, dass falsche Töne dazugehören. „Ich kenne meine Leute“, sagte sie.
Der jüngste Flötist war fünf, der älteste 79. {m1} hatte erst nach der Pensionierung angefangen und saß nun neben seiner Urenkelin.
Im Herbst beginnen neue Kurse. Für Tuba und Fagott gibt es noch freie Plätze und Leihgeräte.`,
    scene: 'stage',
    caption: 'Ein halbes Jahrhundert Musikschule: Konzert in der Stadthalle.',
  },
  {
    kicker: 'Straßenkunst',
    title: 'Eine graue Wand erzählt jetzt vom Fluss',
    teaser: 'In {n} Tagen malte {w1} ein Bild von der Größe eines Tennisplatzes.',
    text: `Autofahrer bremsen, Hunde bellen den Reiher an. Er ist neun Meter hoch und steht seit {gestern} an der Rückwand des Parkhauses. {w1} hat ihn gemalt, dazu Schilf, Kähne und eine Frau, die Wäsche auswringt.
{n:9-17} Tage brauchte die Künstlerin und 140 Liter Farbe. Passanten brachten Kaffee und alte Fotos. Einige davon sind im Bild gelandet, so der Fährmann, den Nachbar {m1} als seinen Großvater erkannte.
Die Stadt hatte die Wand ursprünglich nur grau streichen wollen. Das wäre billiger gewesen, aber nicht viel.
Ein zweites Bild ist geplant. Gesucht wird eine Mauer, die lange genug still hält.`,
    scene: 'river',
    caption: 'Der Fluss als Vorbild: Entwurf für das Wandbild.',
  },
  {
    kicker: 'Festival',
    title: 'Drei Nächte lang gehört die Insel den Geschichten',
    teaser: 'Beim Erzählfest lesen {n} Autorinnen und Autoren am Lagerfeuer. Mikrofone gibt es nicht.',
    text: `Man kommt mit dem Ruderboot und geht mit roten Augen, vom Rauch und manchmal vom Zuhören. Auf der Flussinsel bei Moosrade beginnt am {morgen} das Erzählfest. {n:14-26} Gäste lesen vor, an drei Feuern zugleich.
Eröffnet wird es von {w1}, die für ihren Roman „Salzhaut“ gefeiert wurde. Sie trägt ein Kapitel vor, das nicht gedruckt wurde, weil es ihr zu wahr erschien.
Mikrofone sind verboten. „Wer nichts hört, muss näher rücken. Darum geht es ja“, sagt Gründer {m1}.
Decken sind mitzubringen, Mücken vorhanden. Bei Regen wird in der Scheune gelesen, bei Gewitter nur Gedichte.`,
    scene: 'festival',
    caption: 'Lichter am Ufer: Die Insel bereitet sich auf das Erzählfest vor.',
    months: [5, 6, 7, 8, 9],
  },
  {
    kicker: 'Denkmal',
    title: 'Die alte Orgel atmet wieder',
    teaser: '{n} Pfeifen wurden gereinigt. In einer fand sich ein Brief.',
    text: `Orgelbauer {m1} pustete hinein, und es raschelte. In der Pfeife steckte ein Zettel aus dem Jahr 1887: „Wer dies findet, grüße mir die Nachwelt. Das Wetter ist schlecht.“ Unterschrieben hat ihn ein Geselle namens Anton.
Zwei Jahre lang dauerte die Sanierung der Orgel in der Marienkirche. {n:1180-2300} Pfeifen mussten ausgebaut, gereinigt und gestimmt werden. Kantorin {w1} hatte so lange auf einem Keyboard gespielt und will darüber nicht mehr reden.
Am Sonntag erklingt das Instrument zum ersten Mal wieder. Der Eintritt ist frei.
Ein neuer Zettel steckt schon in der Pfeife. Was darauf steht, wissen nur zwei. Es geht wieder um das Wetter.`,
    scene: 'church',
    caption: 'Die Marienkirche bekommt ihren Klang zurück.',
  },
  {
    kicker: 'Fernsehen',
    title: 'Kommissarin Brandt ermittelt jetzt im Watt',
    teaser: 'Die neue Reihe entsteht in Wellhafen. {n} Einheimische spielen mit, einer als Leiche.',
    text: `„Liegen kann ich“, hatte {m1} beim Vorsprechen gesagt, und so bekam der Fischhändler die Rolle des Toten. Vier Stunden lag er im Watt, zweimal kam die Flut dazwischen. Jetzt ist der erste Film der Reihe „Ebbe“ abgedreht.
Im Mittelpunkt steht eine Kommissarin, die lieber schweigt als fragt. {w1} spielt sie mit nassen Schuhen und viel Geduld. {n:45-80} Einheimische wirkten als Statisten mit.
Bei der Voraufführung im Hafenkino gab es Szenenapplaus, vor allem für das Wetter.
Gesendet wird im kommenden Frühjahr. Der Fischhändler hat schon eine Anfrage für den zweiten Teil, diesmal mit Text.`,
    scene: 'sea',
    caption: 'Ein Tatort, der zweimal am Tag verschwindet.',
  },
  {
    kicker: 'Puppentheater',
    title: 'Der Wolf hat Lampenfieber',
    teaser: 'Im Speicher von Wellhafen hängen {n} Figuren an Fäden und haben mehr Gefühl als mancher Mensch.',
    text: `Der Wolf soll fressen, traut sich aber nicht. Er zittert so sehr, dass die Großmutter ihm einen Tee kocht. In der neuen Inszenierung des Fadentheaters ist alles ein wenig verrutscht, und gerade deshalb stimmt es.
{w1} führt die Figuren von einer Brücke über der Bühne. Man vergisst sie nach zwei Minuten. {n:70-120} Puppen hat sie geschnitzt, jede aus dem Holz eines gefallenen Baumes.
Die Kinder in der ersten Reihe gaben dem Wolf Ratschläge. Einer lautete: tief einatmen. Er half.
Die Vorstellung dauert fünfzig Minuten und ist für alle ab vier Jahren geeignet, also auch für Zweiundsechzigjährige. Gespielt wird sonntags um elf.`,
    scene: 'stage',
    caption: 'Große Gefühle auf kleiner Bühne.',
  },
  {
    kicker: 'Fotografie',
    title: 'Hundert Jahre, hundert Gesichter',
    teaser: '{w1} porträtierte Menschen aus jedem Geburtsjahrgang. Die Jüngste schlief dabei.',
    text: `Es beginnt mit einem Säugling und endet mit einer Frau, die gerade ihren Hut zurechtrückt. Dazwischen hängen 98 weitere Gesichter, eines für jedes Lebensjahr. Wer die Reihe im Rathausfoyer abschreitet, sieht in zehn Minuten ein ganzes Leben.
Fotografin {w1} brauchte für das Projekt {:3-5} Jahre. Sie stellte jedem dieselbe Frage: Was wissen Sie heute, das Sie gestern noch nicht wussten? Die Antworten stehen unter den Bildern.
„Dass Regenwürmer kein Vorn haben“, sagte der Siebenjährige. „Dass es wieder wärmer wird“, die Hundertjährige.
Am schwersten zu finden war ein Mann von 43. Alle, die sie fragte, hatten keine Zeit. {m1} kam schließlich in der Mittagspause.`,
    scene: 'portrait',
    caption: 'Eines von hundert Gesichtern der Ausstellung.',
  },
  {
    kicker: 'Pop',
    title: 'Die Band, die nur im Treppenhaus probt',
    teaser: '„Dritter Stock links“ füllt inzwischen Hallen. Das neue Album hat {n} Lieder und viel Hall.',
    text: `Der Proberaum war zu teuer, das Treppenhaus kostenlos. So kam die Gruppe „Dritter Stock links“ zu ihrem Klang. Auf dem zweiten Album hört man ihn wieder, dazu einmal deutlich eine Haustür.
{w1} singt von Nachbarn, verlegten Schlüsseln und der Liebe zwischen zwei Briefkästen. Das ist lustig, bis es plötzlich traurig wird. {m1} spielt dazu eine Gitarre, der eine Saite fehlt. Er hat sich daran gewöhnt.
Von den {n:9-12} Liedern könnten zwei kürzer sein. Eines dagegen, „Licht aus“, dürfte nie enden.
Am Freitag tritt die Band in der Stadthalle auf. Die Hausgemeinschaft hat Freikarten bekommen, als Dank für vier Jahre Geduld.`,
    scene: 'festival',
    caption: 'Aus dem Treppenhaus auf die große Bühne.',
  },
  {
    kicker: 'Literaturpreis',
    title: 'Ein Preis für die leisen Sätze',
    teaser: '{w1} erhält die Goldene Feder des Lauentals. Sie wollte zuerst nicht ans Telefon gehen.',
    text: `Unbekannte Nummer, Mittagszeit, die Nudeln fast fertig: {w1} ließ es klingeln. Erst beim vierten Versuch erfuhr die Schriftstellerin, dass sie die Goldene Feder gewonnen hat. Der Preis ist mit {#10-15} 000 Euro verbunden.
Die Jury lobte ihre Erzählungen, in denen wenig geschieht und sich alles verändert. „Sie schreibt, wie andere schweigen“, heißt es in der Begründung.
Ihr jüngstes Buch handelt von einer Frau, die einen Zaun streicht. Man liest es in einer Nacht und sieht danach Zäune anders.
Verliehen wird der Preis im Herbst in Birkenfurt. Die Rede hält {m1}, der sie entdeckt hat. Die Nudeln waren übrigens nicht mehr zu retten.`,
    scene: 'books',
    caption: 'Im Regal steht sie nun zwischen den Großen.',
  },
];
