/*
 * Supplies German sports reports as templates rather than finished copy. Each entry pairs
 * headline, teaser, body and picture caption with braced tokens standing in for names, places,
 * days and numbers, and nothing here fills them in. The tokens tie the parts of one story
 * together: the same {w1} or {n} can appear in headline, teaser, body and caption, so an edit to
 * one part has to be checked against the others. The import is type-only and vanishes when
 * compiled, which leaves a module that just builds one array when loaded.
 */
import type { Story } from '../story';

/**
 * Where a headline or teaser uses a bare {n}, the body of that story holds the single ranged form,
 * such as {n:27-44}, so keep the two together. Ranges must fit the fixed facts around them: a
 * queen sacrificed on move 19 needs a game of at least 27 moves, and a goal in the third overtime
 * falls in minutes 101 to 118, after 60 regular and two times 20 extra. In {#2-2}:0{#1-6} the
 * literal zero keeps the seconds two digits wide, 2:01 to 2:06. Months count from 1, unlike
 * Date.getMonth(), and are listed singly, so winter can wrap as 12, 1, 2.
 */
export const sport: Story[] = [
  {
    kicker: 'Fußball',
    title: 'Ein Kopfball in der Nachspielzeit erlöst {club}',
    teaser: 'Beim {#2-4}:{#1-1} gegen den Tabellennachbarn trifft ausgerechnet der Ersatztorwart.',
    text: `Die Ersten waren schon auf dem Weg zur Bratwurst, da flog der Ball noch einmal in den Strafraum. {m1} stieg höher als alle anderen und köpfte ein. Er ist gelernter Torwart und stand nur im Feld, weil drei Kollegen verletzt fehlten.
„Ich habe die Augen zugemacht“, gab er zu. Trainerin {w1} hatte ihn zwölf Minuten vor Schluss eingewechselt, eher aus Not als aus Plan.
{club} bestimmte vor {n:640-1900} Zuschauern lange das Spiel, vergab aber drei große Chancen. Nach der Pause wurden die Gäste stärker und glichen aus.
Mit dem Sieg rückt die Mannschaft auf den vierten Platz vor. Am kommenden Sonntag geht es nach Felsenau. {m1n} darf dann wieder ins Tor.`,
    scene: 'pitch',
    caption: 'Kurz vor dem Abpfiff fiel die Entscheidung.',
  },
  {
    kicker: 'Handball',
    title: 'Die Löwinnen bleiben daheim eine Macht',
    teaser: 'HSG Lauental gewinnt auch das {n}. Heimspiel der Saison. Dabei lag das Team zur Pause hinten.',
    text: `In der Kabine sprach nur eine. {w1} sagte drei Sätze, dann ging es zurück aufs Feld, und aus einem Rückstand von fünf Toren wurde ein Sieg mit vier. {#27-33}:{#23-26} hieß es am Ende gegen den Favoriten von der Küste.
Was sie gesagt hat, verrät die Kapitänin nicht. „Es kamen keine Schimpfwörter vor. Fast keine.“
Überragend war Torhüterin {w2} mit 17 Paraden, darunter zwei Siebenmeter in der Schlussphase. In der ausverkauften Halle bebte die Tribüne.
Die HSG hat nun {n:6-11} Heimspiele in Folge gewonnen. Auswärts sieht es anders aus. Dort sucht die Mannschaft noch nach dem richtigen Satz.`,
    scene: 'hall',
    caption: 'Vollbesetzte Ränge in der Brahlehalle.',
  },
  {
    kicker: 'Leichtathletik',
    title: 'Schneller als der eigene Trainer',
    teaser: '{w1} läuft die 800 Meter in {#2-2}:0{#1-6} Minuten. Mit 17 ist sie die Beste des Landes.',
    text: `Früher fuhr ihr Trainer {m1} auf dem Fahrrad nebenher. Inzwischen muss er sich anstrengen. {w1} hat am {gestern} bei den Landesmeisterschaften den Rekord über 800 Meter verbessert, der 23 Jahre lang gehalten hatte.
Bis zur letzten Kurve lag sie auf Platz drei. Dann zog sie außen vorbei, als hätte jemand den anderen die Bremse angezogen.
„In der Kurve denke ich an Mathe, danach will ich schnell weg“, sagte die Schülerin im Ziel. In {n:4-8} Wochen startet sie bei den nationalen Titelkämpfen.
Vorher schreibt sie noch eine Klausur. Der Trainer hat ihr für die Zeit zwei Tage frei gegeben.`,
    scene: 'track',
    caption: 'Auf der Zielgeraden war niemand mehr neben ihr.',
  },
  {
    kicker: 'Radsport',
    title: 'Solo über den Tannwieser Sattel',
    teaser: '{m1} gewinnt die Taltour nach einer Flucht über {n} Kilometer.',
    text: `Am Fuß des Berges aß {m1} eine Banane, dann fuhr er los. Niemand folgte ihm, weil alle dachten, das sei zu früh. {n:38-67} Kilometer später rollte er mit erhobenen Armen über die Ziellinie in Oberlauen.
Sein Vorsprung schmolz auf den letzten Metern auf 14 Sekunden. „Ich habe mich nicht umgedreht. Was hätte es genutzt“, sagte der 26-Jährige.
Bei den Frauen siegte {w1} im Sprint einer kleinen Gruppe. Sie hatte wegen eines Defekts das Rad einer Zuschauerin übernommen und gab es im Ziel mit Blumen zurück.
An der Strecke standen mehr als 12 000 Menschen. Die Wirtin am Sattel verkaufte 900 Stück Kuchen.`,
    scene: 'mountains',
    caption: 'Vierzehn Kehren führen hinauf zum Tannwieser Sattel.',
    months: [4, 5, 6, 7, 8, 9, 10],
  },
  {
    kicker: 'Rudern',
    title: 'Acht Freundinnen und ein Boot namens Elfriede',
    teaser: 'Der Frauenachter aus Wellhafen fährt zur Meisterschaft. Das Training beginnt um fünf.',
    text: `Der Nebel liegt noch auf der Brahle, wenn acht Frauen ein Boot zu Wasser lassen, das älter ist als sie selbst. „Elfriede“ ist aus Zedernholz und gilt als schwerfällig. Trotzdem gewann der Achter aus Wellhafen am {gestern} die Vorentscheidung mit {:2-5} Längen.
„Sie liegt ruhig, und wir kennen jede ihrer Launen“, sagt Schlagfrau {w1}. Ein neues Boot würde so viel kosten wie ein kleines Haus.
Steuermann {m1} wiegt 54 Kilogramm und hat eine Stimme, die man bis zum Leuchtturm hört. Ohne ihn, sagen die acht, führen sie im Kreis.
Die Meisterschaft findet in drei Wochen statt. Der Verein setzt einen Bus für Anhänger ein.`,
    scene: 'river',
    caption: 'Am Morgen gehört die Brahle den Ruderinnen.',
    months: [3, 4, 5, 6, 7, 8, 9, 10],
  },
  {
    kicker: 'Kreisliga',
    title: 'Elf Tore, drei Hunde und ein Regenbogen',
    teaser: 'Das Derby zwischen {dorf} und {dorf2} hatte alles, nur keine Abwehr.',
    text: `Wer zu spät kam, hatte schon drei Tore verpasst. Beim {#6-7}:{#4-5} zwischen {dorf} und {dorf2} fiel alle acht Minuten ein Treffer. Zweimal wurde das Spiel unterbrochen, weil Hunde über den Platz liefen, einer davon mit dem Ball.
Bester Mann war {m1} mit vier Toren, zwei davon mit dem Knie. „Das war so gewollt“, behauptete er. Sein Gegenspieler sah das anders.
Schiedsrichterin {w1} behielt die Übersicht und zeigte nur eine gelbe Karte, und zwar einem Hundebesitzer.
Am Ende stand über dem Vereinsheim ein Regenbogen. Beide Mannschaften blieben sitzen, bis es dunkel war.`,
    scene: 'pitch',
    caption: 'Viel Platz vor dem Tor: Derby auf dem Dorfplatz.',
  },
  {
    kicker: 'Schwimmen',
    title: 'Mit 74 Jahren zum ersten Mal durch den See',
    teaser: '{w1} lernte erst im Ruhestand schwimmen. Jetzt schaffte sie {n} Kilometer am Stück.',
    text: `Am Ufer warteten die Enkel mit einem Bademantel und einer Trompete. {w1} stieg aus dem Mittleren See, als käme sie vom Einkaufen. Hinter ihr lagen {n:2-4} Kilometer und {:70-95} Minuten im Wasser.
Noch vor sechs Jahren hatte sie Angst vor dem tiefen Becken. Dann meldete sie sich zu einem Kurs an, in dem sonst Fünfjährige saßen. „Die haben mir gezeigt, wie man untertaucht.“
Schwimmlehrer {m1} begleitete sie im Ruderboot. Eingreifen musste er nicht. Er aß unterwegs ihren Proviant.
Im nächsten Jahr will sie den See der Länge nach durchqueren. Ihre Schwester, 78, hat sich zum Kurs angemeldet.`,
    scene: 'pool',
    caption: 'Es ist nie zu spät für die erste Bahn.',
  },
  {
    kicker: 'Basketball',
    title: 'Die kleinste Spielerin wirft die größten Punkte',
    teaser: 'Brahle Baskets siegen mit {n} Punkten Vorsprung. {w1} trifft fast nach Belieben.',
    text: `Sie misst 1,61 Meter und trägt die Nummer 61, damit keiner fragt. Am {gestern} erzielte {w1} für die Brahle Baskets {#27-38} Punkte, mehr als jede andere in dieser Saison.
Die Gegnerinnen versuchten es mit einer Verteidigerin, dann mit zwei. Es half nichts. Acht ihrer Würfe kamen von jenseits der Dreierlinie.
„Sie übt, wenn wir schon duschen“, sagte Trainer {m1}. Der Hausmeister habe ihr deshalb einen eigenen Schlüssel gegeben.
Mit dem Sieg, der mit {n:12-25} Punkten Unterschied deutlich ausfiel, steht die Mannschaft sicher in der Endrunde. Gegner dort ist der Meister.`,
    scene: 'hall',
    caption: 'Am Korb entscheidet nicht immer die Größe.',
  },
  {
    kicker: 'Wintersport',
    title: 'Schanzenrekord bei leichtem Schneefall',
    teaser: '{m1} springt in Hochmoos {n} Meter weit. Sein Großvater hielt die alte Bestmarke.',
    text: `Es war still an der Schanze von Hochmoos, man hörte nur den Schnee unter den Stiefeln. Dann flog {m1}, und er flog lange. {n:98-117} Meter bedeuten Rekord, ein Meter mehr als die alte Marke.
Die hatte 41 Jahre lang sein Großvater gehalten. Der stand unten im Auslauf, zog den Hut und sagte: „Das wurde auch Zeit.“
Bei den Frauen gewann {w1} mit zwei sicheren Sprüngen. Die Landung im zweiten Durchgang bewerteten alle fünf Richter gleich hoch.
Am Wochenende zieht der Tross weiter. In Hochmoos wird die Schanze nun für die Kinder präpariert. Die kleinste ist acht Meter lang.`,
    scene: 'snow',
    caption: 'Beste Bedingungen an den Hängen von Hochmoos.',
    months: [12, 1, 2],
  },
  {
    kicker: 'Tischtennis',
    title: 'Drei Generationen an einer Platte',
    teaser: 'Beim TTC {dorf} spielen Großvater, Tochter und Enkel in derselben Mannschaft – und steigen auf.',
    text: `Der Großvater schneidet an, die Tochter zieht durch, der Enkel freut sich. Mit einem 9:{#3-7} im letzten Spiel hat der TTC {dorf} den Aufstieg in die Bezirksliga geschafft. In der Mannschaft steht dreimal derselbe Nachname.
{m1} ist 72 und spielt noch mit einem Schläger ohne Schaumstoff. „Der macht Geräusche, das verwirrt die Jungen“, sagt er.
Seine Tochter {w1} gewann in dieser Saison {n:21-34} Einzel. Der Enkel ist zwölf und durfte nur mit einer Sondergenehmigung antreten.
Gefeiert wurde im Partykeller. Dort steht die Platte, an der alles begann. Sie wackelt bis heute.`,
    scene: 'hall',
    caption: 'In der Halle von {dorf} war am Abend kein Platz mehr frei.',
  },
  {
    kicker: 'Laufsport',
    title: '{n} Menschen laufen, einer schiebt',
    teaser: 'Beim Brahlelauf siegt {w1}. Den größten Applaus bekommt ein Vater mit Kinderwagen.',
    text: `Um zehn Uhr knallte es, und die Altstadt setzte sich in Bewegung. {n:1400-3200} Läuferinnen und Läufer gingen beim Brahlelauf an den Start, so viele wie nie. Nach 10 Kilometern war {w1} als Erste zurück, in 36 Minuten und {:14-55} Sekunden.
Bei den Männern gewann {m1}, der sich auf der Brücke kurz verlaufen hatte. Ein Ordner zeigte ihm den Weg.
Den längsten Beifall erhielt aber Startnummer 814. Der Vater schob Zwillinge vor sich her und kam nach 58 Minuten ins Ziel. Beide Kinder schliefen.
Der Erlös geht an die Jugendfeuerwehr. Im nächsten Jahr soll es auch eine Strecke für Hunde geben.`,
    scene: 'track',
    caption: 'Start frei: Der Brahlelauf zieht Jahr für Jahr mehr Menschen an.',
  },
  {
    kicker: 'Eishockey',
    title: 'Das längste Spiel der Vereinsgeschichte',
    teaser: 'Erst in der {n}. Minute fällt das Tor für die Eisvögel. Da war die Bratwurst längst ausverkauft.',
    text: `Um 23.38 Uhr rutschte der Puck über die Linie, und in der Halle fielen sich Fremde um den Hals. Die Eisvögel Oberlauen gewannen das dritte Viertelfinale mit 4:3, in der dritten Verlängerung, nach {n:101-118} Minuten.
Torschütze {m1} konnte kaum noch stehen. „Ich wollte eigentlich nur wechseln“, sagte er. Der Schuss war abgefälscht, aber danach fragte niemand.
Torwart {m2} hielt 61 Schüsse und verlor dabei drei Kilogramm Gewicht.
Die Stadtwerke ließen den letzten Bus warten. Der Fahrer hatte das Spiel im Radio verfolgt und hupte beim Siegtor.`,
    scene: 'rink',
    caption: 'Bis kurz vor Mitternacht hielt es keinen auf den Sitzen.',
    months: [10, 11, 12, 1, 2, 3],
  },
  {
    kicker: 'Trainerwechsel',
    title: '{w1} übernimmt beim {club}',
    teaser: 'Die frühere Nationalspielerin unterschreibt für zwei Jahre. Sie bringt einen eigenen Ball mit.',
    text: `Sie kam mit dem Zug, einer Tasche und einem alten Lederball. {w1} ist neue Trainerin beim {club}. Am {gestern} leitete sie das erste Training, zu dem {n:90-210} Zuschauer kamen.
„Zuerst lernen wir passen, dann lernen wir laufen, gewinnen kommt von allein“, kündigte sie an. Die 44-Jährige hatte früher selbst im Mittelfeld gespielt und zuletzt eine Jugendakademie geleitet.
Ihr Vorgänger {m1} hört auf eigenen Wunsch auf. Er will wieder als Schreiner arbeiten und baut als Erstes eine neue Ersatzbank.
Das erste Spiel unter neuer Leitung steigt am Sonnabend. Der Lederball bleibt in der Kabine. Er bringt Glück, sagt sie.`,
    scene: 'portrait',
    caption: 'Ruhig, aber bestimmt: {w1} an ihrem ersten Arbeitstag.',
  },
  {
    kicker: 'Schach',
    title: 'Elfjährige besiegt Großmeister – nach {n} Zügen',
    teaser: 'Beim Turnier in Birkenfurt opfert {w1} die Dame und hat danach Zeit für ein Eis.',
    text: `Der Großmeister sah lange auf das Brett, dann lächelte er und reichte die Hand hinüber. {w1} ist elf Jahre alt und hatte ihm soeben die Partie ihres Lebens gezeigt. Nach {n:27-44} Zügen gab es für den König kein Feld mehr.
Ihr Damenopfer im 19. Zug hielten viele im Saal für ein Versehen. „Ich auch, kurz“, sagte Trainer {m1}.
Das Turnier im Bürgersaal geht noch bis Sonntag. 96 Spielerinnen und Spieler nehmen teil, der älteste ist 88.
Die Schülerin belohnte sich mit zwei Kugeln Zitrone. Ihr nächster Gegner bat darum, vorher die Partie ansehen zu dürfen.`,
    scene: 'chess',
    caption: 'Manchmal gewinnt, wer etwas hergibt.',
  },
];
