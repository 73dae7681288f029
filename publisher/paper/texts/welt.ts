import type { Story } from '../story';

/** News from countries that are on no map. */
export const welt: Story[] = [
  {
    kicker: 'Marenien',
    place: 'Port Elvira',
    title: 'Inselstaat schafft die Uhrzeit ab – für einen Sommer',
    teaser: 'Auf Marenien richtet man sich nach Sonne und Fähre. Die Regierung spricht von einem Erfolg.',
    text: `Am Hafen von Port Elvira hängt eine Uhr ohne Zeiger. Seit {:3-7} Wochen gilt auf der Insel nur noch eine Einteilung: vor der Fähre, nach der Fähre. Läden öffnen, wenn es hell ist, Ämter, wenn jemand kommt.
Die Regierung hatte den Versuch nach einer Umfrage beschlossen. Zwei Drittel der Einwohner gaben an, sie fühlten sich gehetzt. „Dabei gibt es hier nichts, wohin man eilen könnte“, sagte Ministerpräsidentin Liora Santavell.
Schwierig wird es für Verabredungen mit dem Festland. Die Bank beschäftigt eigens eine Angestellte, die eine Armbanduhr trägt.
Im Herbst stimmen die Marenier ab, ob sie die Zeiger zurückhaben wollen. Der Termin steht noch nicht fest.`,
    scene: 'harbour',
    caption: 'In Port Elvira bestimmt die Fähre den Tag.',
  },
  {
    kicker: 'Nordland',
    place: 'Hellmark',
    title: 'Zwei Länder teilen sich einen Berg und verschieben ihn',
    teaser: 'Ein Grenzstreit endet nach {n} Jahren mit einem Spaziergang.',
    text: `Der Gipfel des Skarnhorns lag bisher zwölf Meter hinter der Grenze. Das ärgerte die Nordländer, die ihn auf ihre Briefmarken drucken. Am {gestern} einigten sich beide Staaten: Die Grenze verläuft künftig genau über die Spitze.
Vorausgegangen waren {n:70-140} Jahre mit Noten, Kommissionen und einem kurzen Krieg der Wegweiser. Den Durchbruch brachte eine Wanderung der beiden Außenministerinnen. Oben hatten sie nur eine Thermoskanne dabei.
„Man streitet anders, wenn man sich einen Becher teilt“, sagte die Nordländerin Sunniva Tangrel.
Auf dem Gipfel soll nun eine Bank stehen. Wer darauf Platz nimmt, sitzt in zwei Ländern zugleich.`,
    scene: 'mountains',
    caption: 'Von zwei Seiten schön: das Skarnhorn.',
  },
  {
    kicker: 'Raumfahrt',
    place: 'Kap Lumen',
    title: 'Sonde „Glühwurm“ erreicht den Ringplaneten',
    teaser: 'Nach {n} Jahren Flug kommen die ersten Bilder an. Eines davon ist verwackelt.',
    text: `Im Kontrollraum hielten sie den Atem an, dann piepte es. Die Sonde „Glühwurm“ ist in die Umlaufbahn des Ringplaneten eingeschwenkt. {n:6-11} Jahre war sie unterwegs, länger als mancher im Raum hier arbeitet.
Das Signal braucht 83 Minuten bis zur Erde. „Wir sehen also immer, was vor einem Spielfilm war“, erklärte Missionsleiterin Amara Kellvik.
Die ersten Aufnahmen zeigen Eisbrocken von der Größe eines Hauses. Forscher hoffen, unter ihnen Spuren von Wasser zu finden.
Die Sonde wiegt so viel wie ein Kleinwagen und verbraucht weniger Strom als ein Föhn. Sie soll mindestens vier Jahre lang Daten schicken.`,
    scene: 'space',
    caption: 'So sieht es aus, wo „Glühwurm“ jetzt seine Runden dreht.',
  },
  {
    kicker: 'Klima',
    place: 'Sankt Arven',
    title: '{n} Staaten einigen sich auf Schutz der Moore',
    teaser: 'Nach einer langen Nacht steht der Vertrag. Gerettet hat ihn eine Dolmetscherin.',
    text: `Um 4.40 Uhr ging das Licht im Saal an, und niemand sprach. Dann klopfte jemand auf den Tisch. {n:38-74} Staaten verpflichten sich, trockengelegte Moore wieder zu vernässen. Moore speichern mehr Kohlenstoff als alle Wälder zusammen.
Bis zuletzt hatte ein Satz den Vertrag blockiert. Dolmetscherin Ilka Venderoth bemerkte, dass beide Seiten dasselbe Wort verschieden verstanden. Eine Fußnote löste das Problem.
Die Länder wollen in zehn Jahren eine Fläche von der Größe Mareniens wiederherstellen. Bauern, die ihr Land zur Verfügung stellen, werden entschädigt.
Umweltverbände loben das Ergebnis, vermissen aber Strafen für Säumige.`,
    scene: 'river',
    caption: 'Nasse Böden halten Kohlenstoff fest. Viele wurden vor langer Zeit entwässert.',
  },
  {
    kicker: 'Torvalien',
    place: 'Brunnholm',
    title: 'Eine Lehrerin regiert jetzt das Land der tausend Brücken',
    teaser: 'Die Wahl in Torvalien ging knapp aus. Die Siegerin will zuerst zuhören.',
    text: `Mit einem Vorsprung von {n:900-4800} Stimmen hat Edda Rosvaal die Präsidentenwahl in Torvalien gewonnen. Die 52-jährige Lehrerin unterrichtete bis zum Freitag Erdkunde und korrigierte, wie sie sagte, noch am Wahlabend Hefte.
Ihr Gegner gratulierte kurz nach Mitternacht. Im Wahlkampf hatten beide vor allem über den Zustand der Brücken gestritten. Von den 1034 im Land gilt jede fünfte als baufällig.
Rosvaal kündigte an, in den ersten hundert Tagen jeden Bezirk zu besuchen, und zwar mit dem Zug. „Wer reden will, muss erst einmal ankommen.“
Beobachter nannten die Abstimmung ruhig und fair. An drei Orten gingen die Stifte aus.`,
    scene: 'town',
    caption: 'Brunnholm, die Hauptstadt Torvaliens, in der Nacht der Wahl.',
  },
  {
    kicker: 'Tierwelt',
    place: 'Lagunas',
    title: 'Verschollen geglaubter Vogel singt wieder',
    teaser: 'Seit {n} Jahren hatte niemand den Blauen Laubrufer gehört. Eine Schülerin nahm ihn mit dem Telefon auf.',
    text: `Vier Töne, eine Pause, dann ein Pfiff, der klingt wie eine Frage. Als die 14-jährige Marisol Quenta die Aufnahme ihrer Lehrerin vorspielte, rief diese sofort an der Universität an.
Der Blaue Laubrufer galt als ausgestorben. Zuletzt war er vor {n:48-76} Jahren in den Nebelwäldern von Lagunas beobachtet worden. Ein Team fand nun elf Tiere und drei Nester.
„Das ist, als klingelte es, und ein Urahn steht vor der Tür“, sagte Vogelforscher Tomaso Iriveda.
Der Fundort bleibt geheim. Marisol darf dem kleinsten Küken einen Namen geben. Sie überlegt noch. Es soll keiner sein, der nach einer Frage klingt.`,
    scene: 'birds',
    caption: 'Im Nebelwald hört man viele Vögel, bevor man einen sieht.',
  },
  {
    kicker: 'Verkehr',
    place: 'Valdoria',
    title: 'Nachtzug verbindet sieben Länder',
    teaser: 'Einsteigen am Abend, aufwachen am Meer: Die neue Linie ist bis zum Herbst fast ausgebucht.',
    text: `Der Schaffner verteilt Ohrstöpsel und Pfirsiche. Dann rollt der „Siebenschläfer“ aus dem Bahnhof von Valdoria, pünktlich und mit {n:280-410} Reisenden an Bord. Am Morgen wird er sieben Grenzen und ein Gebirge hinter sich haben.
Vier Bahngesellschaften betreiben den Zug gemeinsam. Die größte Hürde waren nicht die Schienen, sondern die Steckdosen: Es gab fünf verschiedene.
Ein Bett kostet ab 49 Euro, das Frühstück ist dabei. Bis zum Herbst sind nur noch wenige Plätze frei.
„Früher flog ich und war müde. Jetzt schlafe ich und bin da“, sagte Geschäftsreisende Olenka Marev auf dem Bahnsteig.`,
    scene: 'train',
    caption: 'Der „Siebenschläfer“ überquert nachts das Gebirge.',
  },
  {
    kicker: 'Archäologie',
    place: 'Tel Amaris',
    title: 'Ältester Einkaufszettel der Welt entziffert',
    teaser: 'Auf einer Tontafel stehen Zwiebeln, Bier und eine Mahnung.',
    text: `Es geht um Zwiebeln. Genauer: um zwölf Zwiebeln, zwei Krüge Bier und ein Seil. So lautet die Übersetzung einer Tontafel, die Forscher in Tel Amaris ausgegraben haben. Sie ist rund {#4-5}200 Jahre alt.
Drei Jahre lang rätselte das Team um Professorin Nadira Belqoun über die letzte Zeile. Nun ist sie sicher, was dort steht: „Nicht wieder das Salz vergessen.“
Die Tafel lag in einem Wohnhaus zwischen Scherben und Spielsteinen. Sie zeige, wie wenig sich geändert habe, sagt die Forscherin.
Das Stück kommt in das Museum der Hauptstadt. Ob das Salz gekauft wurde, bleibt offen.`,
    scene: 'desert',
    caption: 'Unter dem Sand von Tel Amaris liegt eine ganze Stadt.',
  },
  {
    kicker: 'Wetter',
    place: 'Costa Brisa',
    title: 'Sturm über der Südsee: Inseln kommen glimpflich davon',
    teaser: 'Mit {n} Kilometern in der Stunde fegte „Odile“ über die Küste. Die Warnung kam rechtzeitig.',
    text: `Die Dächer hielten, die Palmen nicht alle. Wirbelsturm „Odile“ hat am {gestern} die Küste von Costa Brisa erreicht und Böen von {n:150-205} Kilometern in der Stunde gebracht. Verletzt wurde nach ersten Berichten niemand schwer.
Rund 40 000 Menschen hatten die Nacht in Schulen und Turnhallen verbracht. Ein neues Warnsystem hatte sie zwei Tage vorher informiert. „Diesmal hatten wir Zeit, sogar für die Hühner“, sagte Fischer Anselmo Ruvida.
In drei Orten fiel der Strom aus. Techniker rechnen damit, dass er bis zum Wochenende wieder fließt.
Der Sturm zieht nun auf das offene Meer hinaus und verliert an Kraft.`,
    scene: 'sea',
    caption: 'Nach dem Sturm: Die See beruhigt sich nur langsam.',
  },
  {
    kicker: 'Bildung',
    place: 'Kesh Omari',
    title: 'Die Schule kommt auf vier Rädern',
    teaser: 'In den Steppen von Omari fahren {n} Busse zu den Hirtenkindern.',
    text: `Wenn der gelbe Bus über den Hügel rollt, laufen zuerst die Hunde los, dann die Kinder. Zwei Wochen bleibt er bei jeder Familie, danach zieht er weiter. Im Inneren stehen acht Tische, eine Tafel und ein Globus mit einer Delle.
{n:24-45} solcher Schulbusse sind in der Steppe von Omari unterwegs. Sie folgen den Herden, nicht umgekehrt. „Wir haben aufgehört, die Kinder zur Schule zu holen“, sagt Lehrer Davron Tileg.
Fast jedes Hirtenkind lernt inzwischen lesen. Vor zehn Jahren war es jedes dritte.
Die Delle im Globus stammt von einem Schlagloch. Sie liegt im Ozean, deshalb stört sie keinen.`,
    scene: 'desert',
    caption: 'Weit und leer: In der Steppe ist die nächste Stadt drei Tage entfernt.',
  },
  {
    kicker: 'Kurioses',
    place: 'Lindholm',
    title: 'Stadt verschenkt einen Kreisverkehr',
    teaser: 'Weil er niemandem nützte, stand er im Kleinanzeigenteil. Es meldeten sich {n} Interessenten.',
    text: `„Rund, gepflegt, wenig befahren“: So warb die Stadt Lindholm für einen Kreisverkehr, den sie nicht mehr braucht. Die Straße, für die er gebaut worden war, wurde nie fertig.
Es meldeten sich {n:60-130} Interessenten. Darunter waren eine Fahrschule, ein Zirkus und ein Mann, der seiner Frau zum Hochzeitstag etwas Ungewöhnliches schenken wollte.
Den Zuschlag erhielt eine Gärtnerei. Sie baut in der Mitte nun Erdbeeren an und verkauft sie durch das Autofenster.
Bürgermeister Halvar Brogren ist zufrieden. Als Nächstes hat die Stadt eine Brücke abzugeben. Sie ist in gutem Zustand, aber es fehlt der Fluss.`,
    scene: 'street',
    caption: 'Nicht jede Straße führt irgendwohin, und nicht jede muss es.',
  },
  {
    kicker: 'Ozean',
    place: 'Port Elvira',
    title: 'Segelfrachter bringt Kaffee ohne einen Tropfen Öl',
    teaser: '{n} Tage brauchte die „Alba“ über den Ozean. Die Fracht ist schon verkauft.',
    text: `Als die „Alba“ festmachte, roch der ganze Kai nach Kaffee. {n:24-39} Tage war der Frachter unterwegs, allein vom Wind getrieben. An Bord hatte er 900 Säcke Bohnen, 40 Fässer Honig und eine Katze, die in keiner Liste stand.
Die Masten sind 50 Meter hoch und drehen sich von selbst. Kapitänin Josune Arrieta und ihre elf Leute mussten nur bei Flaute Geduld haben. „Dann liest man eben“, sagte sie.
Der Transport kostet etwa doppelt so viel wie üblich. Auf eine Tasse gerechnet ist das weniger als ein Cent.
Drei weitere Schiffe sind bestellt. Die Katze fährt wieder mit.`,
    scene: 'sea',
    caption: 'Nur mit dem Wind: Segel kehren in die Frachtschifffahrt zurück.',
  },
  {
    kicker: 'Diplomatie',
    place: 'Sankt Arven',
    title: 'Gipfeltreffen endet früher, weil alle einig waren',
    teaser: 'Drei Tage waren angesetzt, nach {n} Stunden lag das Papier auf dem Tisch.',
    text: `Die Köche hatten für drei Tage eingekauft. Gebraucht wurde nur das erste Mittagessen. Die Außenminister der fünf Anrainerstaaten des Mittleren Sees einigten sich am {gestern} nach {n:5-9} Stunden auf gemeinsame Fangquoten.
Beobachter suchten zunächst nach einem Haken und fanden keinen. „Wir haben uns vorher geschrieben, mit der Hand“, erklärte Gastgeber Corvin Adelstrand das Tempo.
Künftig darf jeder Staat gleich viel Fisch fangen, im Frühjahr ruhen die Netze ganz. Gemeinsame Boote kontrollieren das.
Die übrigen Vorräte gingen an die Schulen der Stadt. Dort gab es am {morgen} Lachs.`,
    scene: 'townhall',
    caption: 'Im Palais von Sankt Arven wurde selten so wenig gestritten.',
  },
  {
    kicker: 'Technik',
    place: 'Nivara',
    title: 'Eine Brücke aus Pilz trägt den ersten Lastwagen',
    teaser: 'Ingenieure lassen Baustoff wachsen. Er ist leicht, fest und riecht nach Wald.',
    text: `Der Fahrer war nicht leicht zu finden. Schließlich steuerte Professorin Yuna Takemori den Lastwagen selbst über die Brücke, zwölf Tonnen schwer und im Schritttempo. Sie hielt.
Das Bauwerk in Nivara ist {n:14-26} Meter lang und besteht aus gepressten Pilzfäden und Stroh. Das Material wächst in Formen heran, wird getrocknet und ist danach so fest wie Fichtenholz.
Wenn die Brücke eines Tages ausgedient hat, lässt sie sich kompostieren. Bis dahin sollen mindestens dreißig Jahre vergehen.
Für Autobahnen eignet sich der Stoff noch nicht. Für Radwege aber, sagt die Forscherin, könne man schon einmal säen.`,
    scene: 'bridge',
    caption: 'Auf den ersten Blick gewöhnlich: die Versuchsbrücke von Nivara.',
  },
  {
    kicker: 'Gesellschaft',
    place: 'Brunnholm',
    title: 'Das Dorf, in dem alle am selben Tag Geburtstag feiern',
    teaser: 'Weil die Feste kein Ende nahmen, legten {n} Einwohner sie zusammen.',
    text: `Früher gab es in Ostervik jede Woche Torte. Das klingt schöner, als es war. „Man kam zu nichts mehr“, sagt Dorfschreiberin Tuva Lindekvist. Vor sieben Jahren stimmten die {n:140-230} Einwohner ab und feiern seither gemeinsam, immer am zweiten Sonnabend im Juni.
An diesem Tag steht auf der Wiese ein Kuchen, der so viele Kerzen trägt, wie das Dorf Einwohner hat. Ausgeblasen werden sie mit einem Laubgebläse.
Jeder bekommt genau ein Geschenk, ausgelost und selbst gemacht. Die älteste Bewohnerin ist 101 und wünscht sich seit Jahren Socken.
Nachbarorte wollen nun nachziehen. Ostervik hat um Absprache gebeten, wegen der Tische.`,
    scene: 'festival',
    caption: 'Ein Fest für alle: Sommer in Ostervik.',
  },
  {
    kicker: 'Gesundheit',
    place: 'Lagunas',
    title: 'Impfung gegen Sumpffieber wirkt bei neun von zehn',
    teaser: 'Eine Studie mit {n} Freiwilligen macht Hoffnung. Der Stoff braucht keinen Kühlschrank.',
    text: `Es ist eine dieser Nachrichten, die leise anfangen. In einem Anbau der Universität von Lagunas öffnete Ärztin Paloma Estrive am {gestern} einen Umschlag und setzte sich erst einmal hin. Die Impfung gegen das Sumpffieber schützt neun von zehn Menschen.
An der Studie hatten {n:4200-8800} Freiwillige aus drei Ländern teilgenommen. Nebenwirkungen blieben selten und mild.
Entscheidend ist eine zweite Eigenschaft: Der Impfstoff hält sich ein halbes Jahr lang ohne Kühlung. So erreicht er auch Dörfer, in die nur ein Maultierpfad führt.
Die Zulassung wird für das kommende Jahr erwartet. Die Rezeptur ist frei, jedes Land darf sie nutzen.`,
    scene: 'lab',
    caption: 'Sieben Jahre Arbeit stecken in wenigen Tropfen.',
  },
];
