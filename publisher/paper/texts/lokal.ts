import type { Story } from '../story';

/** What happens in town. */
export const lokal: Story[] = [
  {
    kicker: 'Stadtrat',
    title: 'Der Markt wird autofrei – zunächst für {n} Wochen',
    teaser: 'Der Rat stimmt nach langer Debatte für einen Versuch. Die Händler bleiben geteilter Meinung.',
    text: `Vom kommenden Monat an gehört der Marktplatz den Fußgängern. Der Stadtrat beschloss am {gestern} mit {#18-24} zu {#8-14} Stimmen, die Zufahrt für {n:6-12} Wochen zu sperren.
„Wir probieren es aus, statt noch ein Jahr darüber zu reden“, sagte Bürgermeisterin {mayor}. Lieferwagen dürfen bis zehn Uhr morgens fahren, Anwohner bekommen Stellplätze an der {strasse}.
{w1}, die am Markt einen Schreibwarenladen führt, fürchtet um ihre Stammkunden. „Wer drei Kartons Papier kauft, trägt sie nicht zum Bahnhof.“ Buchhändler {m1} sieht es anders: Wer flaniere, bleibe auch vor Schaufenstern stehen.
Die Stadt stellt Bänke und zwanzig Pflanzkübel auf. Gezählt werden in dieser Zeit Besucher, Parkverstöße und Beschwerden. Danach entscheidet der Rat, ob es dabei bleibt.`,
    scene: 'street',
    caption: 'So ruhig wie am Sonntagmorgen soll es in der Innenstadt künftig jeden Tag sein.',
  },
  {
    kicker: 'Brückenbau',
    title: 'Die alte Brücke hält länger als gedacht',
    teaser: 'Gutachter geben Entwarnung: Ein Neubau ist frühestens in {n} Jahren nötig.',
    text: `Die Steinbrücke über die {fluss} ist besser in Schuss als ihr Ruf. Das ergab eine Untersuchung, die das Bauamt am {gestern} vorstellte. Zwei Wochen lang hatten Fachleute Bohrkerne gezogen und Fugen geprüft.
„Die Baumeister von damals haben nicht gespart“, sagte Ingenieurin {w1}. Lediglich am mittleren Pfeiler müsse der Sockel verstärkt werden. Mit einem Neubau rechnet sie frühestens in {n:14-25} Jahren.
Für die Stadt ist das eine gute Nachricht: Im Haushalt waren bereits {#2-4} Millionen Euro für die Planung vorgesehen. Nun reicht ein Bruchteil davon.
Gesperrt wird trotzdem, allerdings nur nachts. Von der nächsten Woche an ist die Brücke zwischen 22 und 5 Uhr dicht. Die Umleitung führt über {dorf}.`,
    scene: 'bridge',
    caption: 'Seit mehr als 150 Jahren trägt sie, was kommt: die Brücke über die {fluss}.',
  },
  {
    kicker: 'Schule',
    title: 'Eine Klasse baut sich ihr Klassenzimmer selbst',
    teaser: 'An der Gesamtschule {dorf} lernen {n} Jugendliche Mathematik mit Säge und Wasserwaage.',
    text: `Der Satz des Pythagoras riecht an diesem Vormittag nach Fichtenholz. Auf dem Hof der Gesamtschule {dorf} bauen {n:19-27} Schülerinnen und Schüler der neunten Klasse einen Pavillon, in dem sie ab dem Herbst selbst unterrichtet werden.
Die Idee hatte Lehrerin {w1}. „Niemand fragt mehr, wozu man rechte Winkel braucht“, sagt sie. Das Material spendete ein Sägewerk, zwei Zimmerleute schauen jeden Mittwoch vorbei.
{m1}, 15 Jahre alt, hat gerade den dritten Balken verschnitten. Er nimmt es gelassen. „Beim vierten wusste ich, wo der Fehler lag.“
Richtfest ist in {:3-6} Wochen. Dann, so steht es im Bauplan, gibt es Kuchen für alle und eine Klassenarbeit über Dachneigungen.`,
    scene: 'crane',
    caption: 'Erst messen, dann sägen: Baustelle auf dem Schulhof in {dorf}.',
  },
  {
    kicker: 'Freibad',
    title: 'Das Wasser ist kalt, die Schlange lang',
    teaser: 'Zum Auftakt der Badesaison kamen {n} Gäste ins Freibad. Die Jüngste war vier Monate alt.',
    text: `Um Punkt neun Uhr drehte Schwimmmeister {m1} den Schlüssel um, um drei Minuten nach neun schwamm {w1} die erste Bahn. Die 71-Jährige macht das seit 1988 so. „Wer wartet, bis es warm ist, verpasst das Beste“, sagte sie.
Das Thermometer zeigte {#17-20} Grad. {n:400-900} Menschen kamen am ersten Tag, die meisten wegen der neuen Rutsche. Sie ist 42 Meter lang und hat die Farbe einer reifen Tomate.
Der Eintritt kostet unverändert 3,50 Euro, Kinder zahlen die Hälfte. Neu ist der Frühtarif: Wer vor acht Uhr kommt, schwimmt für zwei Euro.
Ein Wunsch blieb offen. Die Pommes, so das Urteil am Beckenrand, könnten knuspriger sein.`,
    scene: 'pool',
    caption: 'Noch ist Platz auf den Bahnen: das Freibad am Morgen.',
    months: [5, 6, 7, 8],
  },
  {
    kicker: 'Nahverkehr',
    title: 'Der letzte Bus fährt künftig um Mitternacht',
    teaser: 'Mehr Fahrten am Abend, ein neuer Halt in {dorf} – und ein Fahrplan, der auf eine Postkarte passt.',
    text: `Wer abends ins Kino will, muss nicht mehr vor dem Abspann gehen. Vom nächsten Fahrplanwechsel an verkehren die Stadtbusse bis Mitternacht, freitags und sonnabends sogar eine Stunde länger.
Der Verkehrsbetrieb reagiert damit auf eine Umfrage, an der sich {n:1200-2400} Fahrgäste beteiligt haben. „Der Wunsch nach späten Fahrten stand mit Abstand oben“, sagte Betriebsleiter {m1}.
Neu ist auch eine Haltestelle in {dorf}, gleich neben dem Gemeindehaus. Dafür entfällt der Halt am alten Güterbahnhof, an dem zuletzt drei Menschen am Tag einstiegen.
Alle Linien fahren nun im festen Takt, zu jeder vollen und jeder halben Stunde. Der neue Plan passt deshalb auf eine Postkarte. Sie liegt in den Bussen aus.`,
    scene: 'street',
    caption: 'Abends länger unterwegs: Der Takt der Stadtbusse wird dichter.',
  },
  {
    kicker: 'Feuerwehr',
    title: 'Katze rettet sich selbst, Feuerwehr bleibt trotzdem',
    teaser: 'Ein Einsatz in der {strasse} endete mit Kaffee und einem Eintritt in den Förderverein.',
    text: `Zwei Stunden saß Kater Bruno auf dem Dach eines Hauses in der {strasse} und rief um Hilfe. Als die Drehleiter ausgefahren war, kletterte er die Regenrinne hinunter und verschwand in der Küche.
„Das passiert in neun von zehn Fällen“, sagte Einsatzleiterin {w1}. Umsonst sei die Fahrt dennoch nicht gewesen: Die Besatzung entdeckte einen lockeren Schornsteinkopf und sicherte ihn gleich.
Besitzer {m1} kochte Kaffee für alle und unterschrieb noch am Küchentisch den Antrag für den Förderverein. Es ist der {n:210-340}. seiner Art.
Die Feuerwehr sucht weiter Nachwuchs. Übungsabend ist jeden Dienstag um 19 Uhr im Gerätehaus. Schwindelfreiheit hilft, ist aber keine Bedingung.`,
    scene: 'roofs',
    caption: 'Über den Dächern der {strasse} hat man eine schöne Aussicht. Der Weg zurück ist das Problem.',
  },
  {
    kicker: 'Wochenmarkt',
    title: 'Nach 41 Jahren packt der Käsemann ein',
    teaser: '{m1} kennt die Vorlieben von drei Generationen. Am {morgen} steht er zum letzten Mal am Stand.',
    text: `Die Waage ist älter als die meisten Kunden. {m1} hat sie 1984 gekauft, zusammen mit einem Kühlwagen und einem Rezept für Kräuterquark, das er bis heute nicht verrät. Jetzt hört er auf.
Wer bei ihm ansteht, braucht nicht viel zu sagen. „Zweihundert Gramm vom Alten, und für die Enkelin ein Stück zum Probieren“, sagt er, bevor {w1} den Mund aufmacht. Sie lacht. Das geht seit zwanzig Jahren so.
Einen Nachfolger gibt es auch: {m2}, gelernter Käser aus {dorf}, übernimmt den Platz neben dem Brunnen. Den Quark will er weiterführen. Das Rezept bekommt er, wenn er ein Jahr durchgehalten hat.
Und was macht der Käsemann nun am Sonnabend? „Ausschlafen“, sagt er. Dann überlegt er kurz. „Oder einkaufen gehen.“`,
    scene: 'market',
    caption: 'Zwischen Äpfeln und Astern: der Wochenmarkt am frühen Morgen.',
  },
  {
    kicker: 'Haushalt',
    title: 'Stadt plant {n} Millionen Euro für Schulen und Wege ein',
    teaser: 'Kämmerin {w1} rechnet mit steigenden Einnahmen, warnt aber vor Übermut.',
    text: `Neue Fenster für die Grundschule, ein Radweg nach {dorf}, dazu frische Farbe für die Turnhalle: Der Entwurf für den städtischen Haushalt enthält viele kleine Vorhaben und nur ein großes. Insgesamt sollen {n:9-24} Millionen Euro in Gebäude und Wege fließen.
„Wir geben nicht mehr aus, als wir haben. Das klingt langweilig und ist es auch“, sagte Kämmerin {w1} vor dem Finanzausschuss. Sie erwartet ein Plus bei der Gewerbesteuer, weil zwei Betriebe erweitern.
Der Opposition geht das nicht weit genug. {m1} vermisst Geld für das Jugendzentrum, dessen Dach seit dem Winter undicht ist.
Der Rat berät den Entwurf in zwei Sitzungen. Beide sind öffentlich und beginnen um 18 Uhr im Rathaus.`,
    scene: 'chart',
    caption: 'Ausgaben der Stadt für Bauvorhaben, in Millionen Euro je Jahr.',
  },
  {
    kicker: 'Ehrenamt',
    title: 'Hier wird repariert, was andere wegwerfen',
    teaser:
      'Im Gemeindehaus {dorf} löten, schrauben und nähen Freiwillige. {n} Geräte retteten sie im vergangenen Jahr.',
    text: `Der Toaster von {w1} springt nicht mehr, er schleicht. {m1} hört kurz hin, öffnet vier Schrauben und zieht einen Krümel hervor, der in einem Museum gut aufgehoben wäre. Zehn Minuten später springt der Toaster wieder.
Jeden zweiten Donnerstag öffnet das Reparaturcafé in {dorf}. Zwölf Ehrenamtliche sitzen an langen Tischen, dazwischen steht Streuselkuchen. {n:280-460} Geräte haben sie im vergangenen Jahr gerettet, vom Mixer bis zur Modellbahn des Großvaters.
„Die Leute kommen wegen der Lampe und bleiben wegen der Gespräche“, sagt Gründerin {w2}. Geld nimmt niemand, aber am Ausgang steht ein Sparschwein, selbstverständlich geklebt.
Gesucht wird noch jemand, der sich mit Nähmaschinen auskennt.`,
    scene: 'people',
    caption: 'Schrauben in guter Gesellschaft: das Team des Reparaturcafés.',
  },
  {
    kicker: 'Natur',
    title: 'Ein Storchenpaar zieht auf den Rathausturm',
    teaser: 'Das Nest wächst, die Uhr steht still, und das Standesamt plant um.',
    text: `Seit {gestern} klappert es über dem Trauzimmer. Ein Storchenpaar hat sich den Rathausturm ausgesucht und baut dort ein Nest, das inzwischen {n:60-95} Zentimeter hoch ist. Ein Ast ragt so weit vor, dass der Minutenzeiger der Turmuhr um zwanzig nach hängen bleibt.
„Wir haben kurz überlegt und dann die Uhr abgestellt“, sagte Bürgermeisterin {mayor}. Störche stehen unter Schutz, Minutenzeiger nicht.
Vogelkundler {m1} hat bei einem der Tiere einen Ring entdeckt. Demnach schlüpfte es vor sechs Jahren in {dorf} und kehrt nun in die Heimat zurück.
Das Standesamt warnt Brautpaare vor herabfallenden Zweigen. Abgesagt hat bisher niemand. Im Gegenteil: Für Mai und Juni sind alle Termine vergeben.`,
    scene: 'birds',
    caption: 'Neue Nachbarn über den Dächern der Altstadt.',
    months: [3, 4, 5, 6],
  },
  {
    kicker: 'Bibliothek',
    title: 'Ausgeliehen 1979, zurückgebracht am {gestern}',
    teaser: 'Ein Umzug brachte ein vergessenes Buch ans Licht. Die Mahngebühr hätte für ein Auto gereicht.',
    text: `Der Umschlag ist verblichen, der Stempel gut lesbar: Am 12. März 1979 hätte „Segeln für Anfänger“ wieder in der Stadtbibliothek stehen sollen. Am {gestern} legte {m1} das Buch auf den Tresen, entschuldigte sich und fragte nach der Gebühr.
Leiterin {w1} rechnete nach. Nach heutigem Satz wären es gut {#10-14} 000 Euro. Sie verlangte stattdessen eine Geschichte.
Die ging so: {m1n} hatte das Buch für seine Verlobung ausgeliehen, die auf einem Boot stattfinden sollte. Das Boot kenterte, die Verlobung fand am Ufer statt. Danach lag das Buch in einer Kiste mit nassen Schuhen.
Nun steht es in einer Vitrine am Eingang. Ausleihen kann man es nicht mehr. Segeln gelernt hat {m1n} übrigens nie.`,
    scene: 'books',
    caption: 'Rund 48 000 Bände stehen in der Stadtbibliothek. Einer war lange fort.',
  },
  {
    kicker: 'Energie',
    title: 'Das Dorf, das seinen Strom selbst macht',
    teaser: 'In {dorf} gehören Windrad und Speicher den Einwohnern. Jetzt gibt es zum ersten Mal Geld zurück.',
    text: `Auf dem Küchentisch von {w1} liegt ein Brief, über den sie sich freut. Die Energiegenossenschaft {dorf} zahlt ihren Mitgliedern zum ersten Mal einen Überschuss aus: {n:85-190} Euro je Haushalt.
Vor fünf Jahren hatten sich 64 Familien zusammengetan. Sie kauften ein Windrad, legten Solarzellen auf die Scheunen und stellten einen Speicher in das alte Spritzenhaus. Heute decken sie damit neun Zehntel ihres Bedarfs.
„Am Anfang haben uns alle für verrückt gehalten“, erinnert sich der Vorsitzende {m1}. „Jetzt kommen jede Woche Besucher und fragen, wie es geht.“
Als Nächstes soll die Schule angeschlossen werden. Auch das Nachbardorf {dorf2} will mitmachen.`,
    scene: 'windmills',
    caption: 'Drei Flügel, 64 Eigentümer: Windkraft bei {dorf}.',
  },
  {
    kicker: 'Stadtentwicklung',
    title: 'Wo einst Güter rollten, sollen {n} Wohnungen entstehen',
    teaser: 'Der Entwurf für das Bahnhofsviertel sieht Höfe, Werkstätten und einen Park auf den Gleisen vor.',
    text: `Brombeeren, Schotter und ein Stellwerk ohne Scheiben: Viel ist vom alten Güterbahnhof nicht übrig. In fünf Jahren sollen hier {n:120-280} Wohnungen stehen. Am {gestern} zeigte das Planungsbüro im Bürgersaal die ersten Modelle.
Die Häuser haben höchstens vier Stockwerke und gruppieren sich um drei Höfe. Ein Drittel der Wohnungen wird günstiger vermietet. Auf den früheren Gleisen entsteht ein schmaler Park, der bis zur {strasse} reicht.
„Das Stellwerk bleibt, da bin ich stur“, sagte Architektin {w1}. Es soll ein Café werden.
Anwohner {m1} lobte den Entwurf, fragte aber nach Stellplätzen. Geplant ist einer für je zwei Wohnungen. Darüber wird noch zu reden sein.`,
    scene: 'crane',
    caption: 'Bald drehen sich im Bahnhofsviertel die Kräne.',
  },
  {
    kicker: 'Vereinsleben',
    title: 'Der Chor sucht Männer, gern auch schiefe',
    teaser: 'Beim Gesangverein {dorf} stehen {n} Frauen zwei Bässen gegenüber. Ein Schnupperabend soll helfen.',
    text: `Wenn der Gesangverein {dorf} das Lied vom Mond anstimmt, klingt es oben herrlich und unten einsam. {n:24-38} Frauen singen mit, dazu zwei Männer. Einer von ihnen hat am Freitag Kegelabend.
„Wir nehmen jeden, der einen Ton länger als drei Sekunden hält“, sagt Chorleiterin {w1}. Noten lesen müsse niemand, das habe der verstorbene Kantor auch erst spät gelernt.
Am kommenden Mittwoch lädt der Verein zum Schnupperabend ins Gemeindehaus. Es gibt Suppe, eine Stunde Singen und keine Verpflichtung.
{m1}, einer der beiden Bässe, verspricht seinen künftigen Kollegen eine gute Zeit. „Und freie Platzwahl.“`,
    scene: 'stage',
    caption: 'Viel Sopran, wenig Bass: Chorprobe im Gemeindehaus.',
  },
  {
    kicker: 'Sicherheit',
    title: 'Polizei codiert Räder – und findet gleich eines wieder',
    teaser: 'Mehr als {n} Menschen ließen am Rathaus ihr Fahrrad kennzeichnen. Für einen endete der Tag überraschend.',
    text: `Eigentlich wollte {m1} nur sein neues, gebraucht gekauftes Rad codieren lassen. Dann verglich Polizistin {w1} die Rahmennummer mit ihrer Liste. Das Rad war vor zwei Jahren in {dorf} gestohlen worden.
Der Käufer gab es sofort ab. Die Besitzerin, am Telefon erreicht, wollte es nicht zurück: Sie habe längst ein besseres. So durfte {m1n} das Rad nach einer Stunde doch noch mitnehmen, diesmal mit Quittung.
Insgesamt kennzeichneten die Beamten {n:110-190} Fahrräder. Der Code verrät, wem ein Rad gehört, und schreckt Diebe ab.
Der nächste Termin ist in vier Wochen. Mitzubringen sind Ausweis, Kaufbeleg und ein wenig Geduld.`,
    scene: 'street',
    caption: 'Sicher angeschlossen: In der Innenstadt fehlen dennoch Stellplätze für Räder.',
  },
  {
    kicker: 'Gesundheit',
    title: 'Neue Hausärztin kommt mit dem Lastenrad',
    teaser: 'Zwei Jahre stand die Praxis in {dorf} leer. Jetzt hat {w1} die Türen wieder geöffnet.',
    text: `Das Wartezimmer riecht nach frischer Farbe, im Flur stehen noch Kisten, aber die Stühle sind besetzt. Seit {gestern} hat {dorf} wieder eine Hausärztin. {w1} ist 38 Jahre alt und war zuletzt in einer großen Klinik tätig.
„Dort kannte ich Befunde, hier kenne ich bald die Menschen“, sagt sie. Zu Hausbesuchen fährt sie mit einem Lastenrad, in dem die Tasche neben dem Kindersitz Platz hat.
Die Gemeinde hatte lange gesucht und schließlich die Räume renoviert. Ortsvorsteher {m1} nennt es die beste Ausgabe des Jahres.
Am ersten Tag kamen {n:31-58} Patienten. Drei von ihnen fehlte nichts. Sie wollten nur einmal schauen.`,
    scene: 'portrait',
    caption: 'Hausärztin {w1} hat sich bewusst für das Dorf entschieden.',
  },
  {
    kicker: 'Altstadt',
    title: 'Unter dem Pflaster liegt eine Straße aus Holz',
    teaser: 'Bei Arbeiten an der Wasserleitung stoßen Bauleute auf Bohlen aus dem Mittelalter.',
    text: `Der Bagger stand sofort still. Anderthalb Meter unter der {strasse} kamen am {gestern} dunkle Eichenbohlen zum Vorschein, dicht an dicht wie ein Dielenboden. Archäologin {w1} datiert sie auf die Zeit um {n:1240-1390}.
„Hier fuhren Karren zum Fluss, wenn der Boden zu weich war“, erklärt sie. Zwischen den Hölzern fand ihr Team ein Hufeisen, Scherben und einen Schuh in Kindergröße.
Die Leitung muss nun warten. Bauleiter {m1} rechnet mit zwei Wochen Verzug und nimmt es sportlich: „Die Bohlen haben auch gewartet.“
Am Sonntag öffnet die Stadt die Grube für Besucher. Ein Stück der alten Straße soll später im Museum zu sehen sein.`,
    scene: 'roofs',
    caption: 'Die Altstadt steht auf älterem Grund, als viele dachten.',
  },
  {
    kicker: 'Jugend',
    title: 'Zwölf Rampen und ein Versprechen',
    teaser: 'Die Skateanlage am Sportplatz ist fertig. Gebaut haben sie jene, die dort fahren.',
    text: `{w1} war zwölf, als sie im Rat zum ersten Mal um eine Rampe bat. Jetzt ist sie 16 und durchschneidet das rote Band. Zwischen den beiden Terminen liegen vier Jahre, {n:9-15} Sitzungen und ein Versprechen: Die Jugendlichen kümmern sich selbst um die Anlage.
Die Stadt zahlte Beton und Bagger, den Rest erledigte die Gruppe an den Wochenenden. Bauhofleiter {m1} schaute zu und griff selten ein. „Die Fugen sind besser als an meiner Garage.“
Gefahren werden darf bis 21 Uhr, danach ist Ruhe. Ein Schild mit dieser Regel haben die Jugendlichen gestaltet, ohne dass jemand darum bat.
Zur Eröffnung kamen mehr als zweihundert Gäste. Auch die Bürgermeisterin stieg auf ein Brett. Es ging gut.`,
    scene: 'people',
    caption: 'Sie haben geplant, gerechnet und betoniert: die Gruppe am Eröffnungstag.',
  },
  {
    kicker: 'Winterdienst',
    title: 'Dreißig Tonnen Salz und eine schlaflose Nacht',
    teaser: 'Wenn andere sich noch einmal umdrehen, ist {m1} schon zwei Stunden unterwegs.',
    text: `Der Wecker klingelt um halb drei, das Thermometer zeigt minus {:4-11} Grad. {m1} vom Bauhof zieht die Stiefel an und geht zum Räumfahrzeug. Bis zum Schulbeginn müssen die Steigung nach {dorf} und alle Bushaltestellen frei sein.
„Der erste Schnee ist der schlimmste, da haben alle vergessen, wie man bremst“, sagt er. In dieser Nacht verteilen sechs Fahrzeuge rund dreißig Tonnen Salz und Splitt.
Gegen fünf winkt ihm an der {strasse} eine Frau im Morgenmantel zu und reicht einen Becher Tee ins Führerhaus. Das macht {w1} seit elf Wintern.
Für Gehwege sind die Anlieger zuständig, werktags von sieben Uhr an. Das Ordnungsamt bittet, Splitt statt Salz zu streuen.`,
    scene: 'snow',
    caption: 'Schön anzusehen, aber glatt: Winter im Umland von {ort}.',
    months: [12, 1, 2],
  },
  {
    kicker: 'Gastronomie',
    title: 'Im „Goldenen Anker“ brennt wieder Licht',
    teaser: 'Drei Geschwister wagen den Neuanfang in einem Gasthaus, das schon als Lagerhalle verplant war.',
    text: `Die Theke ist noch dieselbe, das Bier kommt nun aus {dorf}. Drei Jahre nach der Schließung hat der „Goldene Anker“ wieder geöffnet. {w1} kocht, ihr Bruder {m1} schenkt aus, die jüngste Schwester macht die Bücher.
Auf der Karte stehen {n:6-11} Gerichte, nicht mehr. „Lieber wenig und frisch als ein Buch voller Tiefkühltruhe“, sagt die Köchin. Der Renner am ersten Abend war die Kartoffelsuppe ihrer Großmutter.
Der Saal im Obergeschoss soll den Vereinen offenstehen, ohne Miete, solange etwas getrunken wird. Der Schachclub hat sich schon angemeldet.
Geöffnet ist von Mittwoch bis Sonntag. Montags proben die drei neue Rezepte, und montags wird auch gestritten.`,
    scene: 'plate',
    caption: 'Einfach und gut: Auf der Karte steht, was die Felder ringsum hergeben.',
  },
  {
    kicker: 'Verwaltung',
    title: 'Rathaus verspricht: Kein Antrag dauert länger als {n} Tage',
    teaser: 'Ein neues Bürgerbüro soll Wartezeiten verkürzen. Wer mag, erledigt alles vom Sofa aus.',
    text: `Ummelden, Ausweis abholen, Hund anmelden: Was bisher drei Stockwerke und ebenso viele Formulare brauchte, geht künftig an einem Schalter. Am {gestern} eröffnete Bürgermeisterin {mayor} das umgebaute Bürgerbüro im Erdgeschoss.
Sie gab dabei ein Versprechen ab, das man sich merken darf. Kein Antrag soll länger als {n:8-14} Tage dauern. Wird es später, gibt es einen Anruf mit Begründung.
Die Hälfte der Dienste lässt sich auch über das Internet nutzen. Für alle, die lieber mit Menschen sprechen, bleibt der Donnerstag lang: Dann ist bis 19 Uhr geöffnet.
Die erste Kundin hieß {w1} und wollte eigentlich nur wissen, wo die Toilette ist. Auch das dauerte keine elf Tage.`,
    scene: 'townhall',
    caption: 'Kürzere Wege hinter alter Fassade: das Rathaus von {ort}.',
  },
  {
    kicker: 'Hochwasserschutz',
    title: 'Die {fluss} bekommt ihre Wiesen zurück',
    teaser: 'Ein Deich wird verlegt, damit der Fluss bei Regen Platz hat. Landwirte und Naturschützer sind sich einig.',
    text: `Zehn Jahre wurde verhandelt, am {gestern} unterschrieben alle an einem Campingtisch im Gras. Der Deich bei {dorf} rückt um {n:180-420} Meter ins Land. Bei Hochwasser kann sich die {fluss} dort ausbreiten, statt in der Stadt die Keller zu füllen.
Landwirt {m1} gibt zwölf Hektar her und bekommt dafür trockeneres Land an anderer Stelle. „Die Wiese stand jedes Frühjahr unter Wasser. Jetzt ist das amtlich“, sagt er.
Naturschützerin {w1} rechnet mit Kiebitzen und Fröschen. Über die Fläche soll ein Holzsteg führen, auf dem man trockenen Fußes hinüberkommt.
Die Arbeiten beginnen nach der Brutzeit und dauern etwa anderthalb Jahre.`,
    scene: 'river',
    caption: 'Mehr Platz für das Wasser: die {fluss} oberhalb der Stadt.',
  },
  {
    kicker: 'Nachbarschaft',
    title: 'Eine Bank, auf der man nie lange allein sitzt',
    teaser: 'In der {strasse} steht seit Kurzem eine „Plauderbank“. Sie ist der begehrteste Platz im Viertel.',
    text: `Das Schild ist handgemalt: „Wer hier sitzt, freut sich über ein Gespräch.“ Mehr braucht es nicht. Seit drei Wochen steht die gelbe Bank in der {strasse}, und meistens sitzt schon jemand da.
Aufgestellt hat sie {w1}, 67, nach dem Umzug aus einer größeren Stadt. „Ich kannte niemanden. Jetzt kenne ich die Krankengeschichten von {n:30-60} Leuten und zwei Rezepte für Pflaumenmus.“
Schüler {m1} setzt sich nach dem Unterricht dazu, weil der Bus ohnehin erst um halb zwei fährt. Vergangene Woche lernte er, wie man Skat spielt. Er hat verloren.
Die Stadt will nun in jedem Viertel eine solche Bank aufstellen. Die Farbe dürfen die Anwohner wählen.`,
    scene: 'people',
    caption: 'Fremde waren sie nur am ersten Tag: Nachbarn in der {strasse}.',
  },
  {
    kicker: 'Museum',
    title: 'Das Heimatmuseum räumt auf und findet ein Schiff',
    teaser: 'Hinter einer Wand im Keller lag ein Kahn. Niemand weiß, wie er dort hineinkam.',
    text: `Eigentlich sollte nur die Heizung erneuert werden. Dann brach am {gestern} eine Wand im Keller des Heimatmuseums, und dahinter lag ein Boot. Es ist {#6-9} Meter lang, aus Eiche und fast unversehrt.
Museumsleiter {m1} hat eine Vermutung. Der Raum sei früher zum Fluss hin offen gewesen und erst nach einem Hochwasser zugemauert worden. „Offenbar hat jemand vergessen, das Boot vorher herauszuholen.“
Restauratorin {w1} nimmt Holzproben, um das Alter zu bestimmen. Bis dahin bleibt der Kahn, wo er ist, denn er passt durch keine Tür.
Besucher können ihn von kommender Woche an durch ein Fenster betrachten. Die Heizung, teilt das Museum mit, kommt später.`,
    scene: 'harbour',
    caption: 'Mit solchen Kähnen brachte man früher Holz und Getreide flussabwärts.',
  },
  {
    kicker: 'Landwirtschaft',
    title: 'Der Hofladen hat Tag und Nacht geöffnet',
    teaser: 'In {dorf} stehen Eier, Milch und Marmelade im Automaten. Das Vertrauen war schon vorher da.',
    text: `Nachts um halb zwei verkaufte {w1} neulich vier Eier und ein Glas Kirschmarmelade. Sie schlief dabei. Seit dem Frühjahr steht an der Einfahrt ihres Hofes in {dorf} eine kleine Holzhütte mit drei Automaten.
„Früher lag hier eine Kasse aus Blech, und die stimmte immer“, erzählt sie. Aber viele hätten kein Kleingeld mehr dabei. Jetzt geht es auch mit Karte.
Am besten laufen Kartoffeln, gefolgt von Apfelsaft. An Sonntagen muss ihr Mann {m1} bis zu {n:4-7} Mal nachfüllen.
Die Hütte ist inzwischen ein Treffpunkt. Jemand hat eine Bank gebracht, jemand anderes einen Sonnenschirm. Die alte Blechkasse steht noch da. Auch sie ist abends nie leer.`,
    scene: 'hills',
    caption: 'Rund um {dorf} wächst, was im Automaten landet.',
  },
  {
    kicker: 'Verkehr',
    title: 'Kreisel statt Ampel: Kreuzung in {dorf} wird umgebaut',
    teaser: 'Ab Montag wird gegraben. Autofahrer müssen {n} Wochen lang einen Umweg nehmen.',
    text: `An der Kreuzung vor {dorf} steht man lange, auch wenn niemand kommt. Damit ist bald Schluss. Von Montag an wird die Ampel abgebaut und durch einen Kreisverkehr ersetzt.
Die Arbeiten dauern {n:7-12} Wochen. Der Verkehr fließt so lange über {dorf2}, was die Fahrt um etwa acht Minuten verlängert. Busse dürfen an der Baustelle vorbeifahren.
„Wir haben hier im Jahr ein Dutzend Unfälle, fast alle beim Abbiegen“, sagte {m1} vom Bauamt. Ein Kreisel zwinge alle, langsam zu fahren, und spare nebenbei Strom.
Offen ist, was in die Mitte kommt. Der Ortsbeirat wünscht sich einen Apfelbaum. Vorschläge nimmt Ortsvorsteherin {w1} bis zum Monatsende entgegen.`,
    scene: 'crane',
    caption: 'Von Montag an wird gebaut. Umleitungen sind ausgeschildert.',
  },
  {
    kicker: 'Tierheim',
    title: 'Wer nimmt Opa Krause und seine Brille?',
    teaser: 'Im Tierheim warten {n} Hunde auf ein Zuhause. Einer von ihnen fällt besonders auf.',
    text: `Die hellen Ringe um die Augen gaben ihm den Namen. Opa Krause ist elf Jahre alt, ein Mischling mit der Ruhe eines Bahnhofsvorstehers. Seit {:3-8} Monaten lebt er im Tierheim an der {strasse}.
„Er bellt nie, er seufzt“, sagt Leiterin {w1}. Gesucht wird ein Zuhause ohne Treppen, gern mit Sofa. Kinder mag er, Katzen übersieht er.
Neben ihm warten {n:14-26} weitere Hunde, dazu Kaninchen und eine Schildkröte, die im Sommer zweimal ausgebrochen ist. Man holte sie nach vierzig Metern ein.
Besuchszeit ist am Sonnabend von 14 bis 17 Uhr. Pfleger {m1} rät, sich Zeit zu nehmen: Manchmal sucht sich der Hund den Menschen aus.`,
    scene: 'dog',
    caption: 'Ein ruhiger Geselle mit Sinn für Sofas.',
  },
  {
    kicker: 'Stadtfest',
    title: 'Drei Tage, vier Bühnen und eine Suppe für alle',
    teaser: 'Das Programm für das Altstadtfest steht. Zum Abschluss wird an einer {n} Meter langen Tafel gegessen.',
    text: `Die Straßenlaternen tragen schon Wimpel. Am Wochenende feiert {ort} sein Altstadtfest, und wie immer hat niemand eine Ahnung, wie das alles in die engen Gassen passen soll.
Auf vier Bühnen spielen {:22-35} Gruppen, vom Posaunenchor bis zur Schülerband. Am Sonnabend um 15 Uhr beginnt der Umzug, angeführt von den Kindern der Musikschule.
Neu ist der Abschluss. Am Sonntagmittag stehen auf der {strasse} Tische über eine Länge von {n:90-180} Metern. „Jeder bringt einen Teller mit, wir bringen die Suppe“, sagt Organisatorin {w1}.
Die Innenstadt ist ab Freitagmittag für Autos gesperrt. Vom Parkplatz am Stadion fährt alle zehn Minuten ein Bus, der nichts kostet.`,
    scene: 'festival',
    caption: 'Wimpel, Musik und Gedränge: Die Altstadt feiert wieder.',
    months: [5, 6, 7, 8, 9],
  },
  {
    kicker: 'Kindergarten',
    title: 'Die Waldkinder haben jetzt einen Ofen',
    teaser: 'Bei jedem Wetter draußen: In {dorf} ersetzt ein Bauwagen das Gruppenzimmer.',
    text: `{m1} ist fünf und weiß, wie man bei Regen trocken bleibt: „Unter der Fichte, nicht unter der Buche.“ Er gehört zu den {n:16-22} Kindern des Waldkindergartens in {dorf}, die am {gestern} ihren neuen Bauwagen einweihten.
Darin stehen ein Ofen, zwei Bänke und ein Regal voller Zapfen. Drinnen sind die Kinder trotzdem selten. „Wir gehen hinein, wenn es stürmt. Sonst vergessen wir ihn meistens“, sagt Erzieherin {w1}.
Finanziert wurde der Wagen durch einen Basar und eine Spende der Försterei. Die Eltern bauten das Innere aus.
Für den nächsten Sommer sind noch drei Plätze frei. Mitzubringen sind Gummistiefel und eine Brotdose, die einen Sturz vom Baumstumpf übersteht.`,
    scene: 'forest',
    caption: 'Das größte Spielzimmer der Stadt hat kein Dach.',
  },
  {
    kicker: 'Handwerk',
    title: 'Die letzte Hutmacherin bildet wieder aus',
    teaser: 'Lange fand {w1} niemanden, der das Handwerk lernen wollte. Dann klopfte {m1} an die Tür.',
    text: `In der Werkstatt an der {strasse} dampft ein Kessel. {w1} zieht feuchten Filz über eine Form aus Lindenholz, die ihr Urgroßvater geschnitzt hat. Neben ihr steht {m1}, 19 Jahre alt und seit einem Monat Lehrling.
Er hatte im Internet gesehen, wie ein Hut entsteht, und war am nächsten Morgen mit dem Fahrrad gekommen. „Ich dachte, er will das Fahrrad abstellen“, erzählt die Meisterin.
Ein guter Hut braucht {n:9-14} Stunden und hält vierzig Jahre. Das sei das Problem des Geschäfts, sagt sie und lacht. Verkauft wird inzwischen bis nach Übersee.
Die Lehre dauert drei Jahre. Den ersten eigenen Hut trägt {m1n} schon. Er sitzt ein wenig schief, und so soll es bleiben.`,
    scene: 'portrait',
    caption: 'Mit Hut und Geduld: {w1} in ihrer Werkstatt.',
  },
];
