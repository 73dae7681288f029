import type { Story } from '../story';

/** Longer reads for the weekend. */
export const magazin: Story[] = [
  {
    kicker: 'Inseln',
    title: 'Die Stille der Inseln',
    teaser: 'Eine Woche ohne Netz, Uhr und Autolärm. Was bleibt, wenn nichts mehr klingelt?',
    text: `Das Boot legt ab, und der Balken auf dem Telefon wird kürzer. Nach zwanzig Minuten ist er weg. Niemand sagt etwas. Eine Frau wischt noch einmal über die Scheibe, wie man eine Katze streichelt, die schon schläft.
Auf der Insel Kleinpriel leben {n:28-52} Menschen und etwa doppelt so viele Schafe. Es gibt einen Laden, einen Deich und einen Leuchtturm, der nicht mehr leuchtet. Wer hierherkommt, will etwas loswerden, meistens sich selbst.
Am ersten Tag greife ich elfmal in die leere Tasche. Am zweiten zähle ich nicht mehr. Am dritten höre ich, dass der Wind im Schilf anders klingt als im Gras. Die Wirtin {w1} nickt, als ich es erzähle. „Das sagen alle am dritten Tag.“
Abends sitzen wir am Ofen und reden, bis einer gähnt. Es ist vielleicht neun Uhr, vielleicht elf. Der alte Fährmann {m1} erklärt, woran man Regen erkennt: an den Möwen, an seinem Knie und daran, dass es tropft.
Auf der Rückfahrt meldet sich das Telefon mit 214 Nachrichten. Drei davon waren wichtig. Zwei hatten sich erledigt.`,
    scene: 'sea',
    caption: 'Zwischen Ebbe und Flut liegt auf Kleinpriel der ganze Tag.',
  },
  {
    kicker: 'Porträt',
    title: 'Die Frau, die den Nebel sammelt',
    teaser: '{w1} fängt Wasser aus der Luft. Ihre Netze versorgen inzwischen ganze Dörfer.',
    text: `Morgens um sechs steht {w1} auf dem Grat über Hochmoos und wartet auf schlechte Sicht. Wenn der Nebel kommt, hängt er sich in ihre Netze, Tropfen für Tropfen, und läuft durch eine Rinne ins Tal. Ein guter Morgen bringt {n:300-700} Liter.
Gelernt hat sie Weberin. Die Idee kam ihr, als sie nasse Wäsche abnahm, die eigentlich hätte trocken sein sollen. „Ich habe mich geärgert und dann gewundert. Das zweite hat mehr gebracht.“
Heute stehen ihre Netze in sieben Ländern, überall dort, wo es selten regnet, aber oft dunstig ist. Ein Patent hat sie nie angemeldet. Die Anleitung passt auf zwei Seiten und wird in Schulen verteilt.
Zu Hause trinkt sie am liebsten Leitungswasser. Nebel, sagt sie, schmecke nach nichts. Nur im Herbst ein wenig nach Pilzen.`,
    scene: 'portrait',
    caption: 'Aus Ärger wurde eine Erfindung: {w1}.',
  },
  {
    kicker: 'Reise',
    title: 'Zu Fuß über sieben Pässe',
    teaser: 'In {n} Tagen von Hütte zu Hütte. Ein Bericht über Blasen, Suppe und den Himmel.',
    text: `Der erste Pass ist der schlimmste, weil man noch an die anderen sechs denkt. Danach wird der Kopf leer und der Rucksack leichter, was auch daran liegt, dass man die Schokolade gegessen hat.
{n:7-10} Tage dauert der Höhenweg über die Lauener Alpen. Man schläft in Hütten, in denen es um acht Suppe gibt und um zehn still ist. Die Wege sind gut markiert, nur am Felsenauer Joch muss man die Hände zu Hilfe nehmen.
Am vierten Tag begegnet uns {m1}, 81 Jahre alt, der die Strecke zum dreißigsten Mal geht. Er überholt uns, grüßt und wartet oben mit Tee. Jung bleibe man nicht, sagt er, aber man könne sich Zeit lassen mit dem Gegenteil.
Am letzten Abend liegen wir im Gras und sehen den Sternen zu. Die Füße brennen. Keiner will hinunter.`,
    scene: 'mountains',
    caption: 'Hinter jedem Grat wartet der nächste: auf dem Lauener Höhenweg.',
  },
  {
    kicker: 'Küche',
    title: 'Ein Topf für alle',
    teaser: 'Eintopf ist kein Rest von gestern. Drei Köchinnen zeigen, was in ihm steckt.',
    text: `Es beginnt mit Zwiebeln, immer. Während sie im Fett leise zischen, erzählt {w1}, dass ihre Großmutter den Eintopf nach dem Wochentag würzte. Montags mit Essig, weil da alle sauer waren.
Für ihr Grundrezept röstet sie Wurzelgemüse an, gießt mit Brühe auf und gibt eine Handvoll Linsen hinein. Nach {n:35-45} Minuten kommt das Wichtigste: ein Löffel Senf und ein Deckel. „Dann lässt man ihn in Ruhe. Das mögen Eintöpfe und Menschen.“
Köchin {w2} schwört auf Birnen, Bohnen und Speck, eine Verbindung, die auf dem Papier nicht funktioniert und auf dem Teller sehr. Die dritte im Bunde kocht ohne Fleisch und mit gerösteten Haselnüssen.
Einig sind sie sich in einem Punkt. Ein kleiner Topf lohnt sich nicht. Wer Eintopf kocht, muss jemanden einladen.`,
    scene: 'plate',
    caption: 'Was lange zieht, wird gut.',
  },
  {
    kicker: 'Garten',
    title: 'Ein Garten, der nachts duftet',
    teaser: 'Wenn die Sonne untergeht, öffnen sich Blüten, die am Tag niemand beachtet.',
    text: `{w1} kommt spät von der Arbeit. Lange ärgerte sie sich, dass sie ihre Blumen nur im Dunkeln sah. Dann pflanzte sie andere. Heute ist ihr Garten bei Tag unscheinbar und bei Nacht ein Fest.
Die Nachtkerze öffnet sich in der Dämmerung, so schnell, dass man zusehen kann. Geißblatt und Levkojen schicken ihren Duft bis auf die Straße. Weiße Blüten leuchten im Mondlicht, als hätte jemand kleine Lampen aufgehängt.
{n:18-33} Arten von Nachtfaltern hat sie gezählt, dazu zwei Fledermäuse und einen Nachbarn, der am Zaun steht und tief einatmet.
Wer es nachmachen will, beginnt mit einem Kübel an der Terrassentür. Wichtig ist nur eines: das Außenlicht auszuschalten.`,
    scene: 'garden',
    caption: 'Abends beginnt hier der beste Teil des Tages.',
  },
  {
    kicker: 'Gespräch',
    title: '„Ich habe nie gelernt, mich zu langweilen“',
    teaser: 'Die Uhrmacherin {w1} über Zeit, Geduld und das schönste Geräusch der Welt.',
    text: `Frau Meisterin, wie spät ist es? „Keine Ahnung. Hier gehen {n:60-95} Uhren, und jede hat eine eigene Meinung.“
Stört Sie das nicht? „Im Gegenteil. Wenn alle dasselbe sagen, höre ich nicht mehr hin. Ich stelle sie erst am Tag, bevor sie abgeholt werden.“
Was geht am häufigsten kaputt? „Die Geduld der Besitzer. Eine gute Uhr braucht nach fünfzig Jahren etwas Öl. Dann läuft sie wieder fünfzig. Aber man muss zwei Wochen ohne sie auskommen.“
Und das schönste Geräusch? „Nicht das Ticken. Der Moment davor, wenn ich die Unruh anstoße und noch nicht weiß, ob sie bleibt. Da halte ich die Luft an, seit vierzig Jahren.“
Was machen Sie, wenn Sie einmal frei haben? „Spazieren gehen. Ohne Uhr.“`,
    scene: 'portrait',
    caption: 'Uhrmacherin {w1} lässt sich nicht hetzen.',
  },
  {
    kicker: 'Reportage',
    title: 'Nachts im Stellwerk',
    teaser: 'Zwischen zwölf und vier gehört das Tal den Güterzügen und einer Frau mit Thermoskanne.',
    text: `Um 0.14 Uhr kommt der Holzzug, um 0.52 Uhr der Schotter. Dazwischen ist es so still, dass man die Lampen summen hört. {w1} sitzt im Stellwerk Steinlohe vor einer Wand aus Lichtern und stellt Weichen für Menschen, die sie nie sieht.
Seit {n:17-29} Jahren arbeitet sie nachts. Am Anfang hat sie gegen den Schlaf gesungen, heute kennt sie die Lokführer an der Art, wie sie bremsen. Einer blinkt immer zweimal. Sie blinkt zurück.
Gegen drei steht ein Reh auf Gleis zwei. Sie hält den Zug an, ruft den Fahrer, wartet. Das Reh wartet auch. Nach sechs Minuten geht es weiter, und im Protokoll steht: Wild, freundlich.
Um vier wird der Himmel grau. Der erste Pendlerzug fährt ein, hell erleuchtet, voller müder Gesichter. {w1} gießt den letzten Tee ein. Für sie ist jetzt Abend.`,
    scene: 'train',
    caption: 'Wenn andere schlafen, rollt im Tal die Fracht.',
  },
  {
    kicker: 'Wohnen',
    title: 'Leben auf {n} Quadratmetern',
    teaser: 'Eine Familie zog in einen alten Zirkuswagen. Gefehlt hat ihr nur eines.',
    text: `Der Wagen ist rot, neun Meter lang und roch anfangs nach Elefant. {w1} und {m1} haben ihn geschliffen, gedämmt und auf eine Wiese bei Tannwies gestellt. Seit zwei Jahren wohnen sie darin mit ihrer Tochter auf {n:24-31} Quadratmetern.
Jedes Möbel kann mindestens zwei Dinge. Die Treppe ist ein Schrank, der Tisch wird abends zum Bett, und hinter dem Spiegel liegt die Bibliothek. Wer etwas Neues kauft, muss etwas Altes hergeben. „Man überlegt dann beim dritten Becher.“
Im Winter heizt ein Ofen von der Größe eines Schuhkartons. Im Sommer steht die Tür offen, und das Wohnzimmer reicht bis zum Waldrand.
Was fehlt? Die Tochter weiß es sofort: ein Zimmer, dessen Tür man zuschlagen kann. Die Eltern bauen jetzt ein Baumhaus.`,
    scene: 'hills',
    caption: 'Das Wohnzimmer reicht im Sommer bis zum Waldrand.',
  },
  {
    kicker: 'Handwerk',
    title: 'Papier aus Gras und Geduld',
    teaser: 'In einer Mühle an der Laue schöpft {m1} Bögen, von denen keiner dem anderen gleicht.',
    text: `Das Wasser ist kalt, die Hände sind es auch. {m1} taucht ein Sieb in die Bütte, hebt es an, schüttelt es einmal nach rechts und einmal nach links. Was zurückbleibt, sieht aus wie nasser Schnee. Morgen ist es Papier.
Der Rohstoff wächst vor der Tür. Gras, Nesseln und alte Leinenhemden werden gekocht und zerstampft. An einem guten Tag schöpft er {n:90-160} Bögen. Eine Fabrik braucht dafür weniger als eine Sekunde.
Wer kauft so etwas? Buchbinder, Malerinnen und Verliebte, sagt er. Die Letzteren nähmen immer einen Bogen mehr, zum Üben.
In jeden Bogen drückt er ein Wasserzeichen, einen kleinen Frosch. Man sieht ihn nur, wenn man das Blatt gegen das Licht hält. Die meisten tun es nie. Das, sagt er, mache ihm nichts aus.`,
    scene: 'river',
    caption: 'An der Laue drehen sich noch drei alte Wasserräder.',
  },
  {
    kicker: 'Himmel',
    title: 'Wo die Nacht noch dunkel ist',
    teaser: 'In Hochmoos gehen um zehn die Laternen aus. Dann kommen die Gäste.',
    text: `Jemand drückt einen Schalter, und die Milchstraße geht an. So jedenfalls wirkt es, wenn in Hochmoos um 22 Uhr die Straßenlampen verlöschen. Über dem Dorf stehen dann {n:3000-4500} Sterne, zehnmal so viele wie über der Stadt.
Der Gemeinderat hatte damit eigentlich nur Strom sparen wollen. Inzwischen kommen Besucher mit Liegestühlen und Fernrohren, und der Gasthof kocht Mitternachtssuppe.
Lehrerin {w1} führt kleine Gruppen auf den Hügel. Sie zeigt ihnen den Schwan, den Drachen und das Sternbild, das ihre Schüler erfunden haben. Es heißt „Pommes mit Gabel“ und ist gut zu erkennen.
Gegen eins wird es kühl. Niemand redet mehr. Ein Kind schläft auf einer Jacke, und über allem dreht sich langsam der Himmel.`,
    scene: 'space',
    caption: 'Sternklare Nacht über Hochmoos.',
  },
  {
    kicker: 'Stadtspaziergang',
    title: 'Hinter den Türen von Wellhafen',
    teaser: 'Einmal im Jahr öffnen {n} Höfe, die sonst keiner sieht.',
    text: `Hinter der grünen Tür in der Lotsengasse steht ein Feigenbaum. Er trägt sogar, denn die Mauern halten den Wind ab. Besitzerin {w1} reicht jedem Besucher eine Frucht und die Geschichte dazu: Ein Matrose habe den Steckling in seiner Mütze mitgebracht.
{n:22-39} Höfe machen beim Tag der offenen Türen mit. In einem wird Seil gedreht, im nächsten übt ein Quartett, im dritten schläft ein Hund, der sich um nichts kümmert.
Man verläuft sich leicht, und das ist der Sinn der Sache. Einen Plan gibt es, doch die Gassen halten sich nicht daran.
Am Abend treffen sich alle am Speicher. Die Türen bleiben noch einen Spalt offen. Es riecht nach Feigen, Teer und ein wenig nach Regen.`,
    scene: 'town',
    caption: 'Viele Häuser am Hafen verbergen einen zweiten, stillen Ort.',
  },
  {
    kicker: 'Bewegung',
    title: 'Tanzen lernen mit zwei linken Füßen',
    teaser: 'Unser Autor meldete sich zum Tangokurs an. Ein Geständnis in acht Schritten.',
    text: `Der erste Schritt ist, überhaupt hinzugehen. Der zweite, nicht wieder umzukehren, wenn man durch das Fenster sieht, wie gut die anderen sind. Ich stand {n:5-9} Minuten vor der Tanzschule und las die Hausordnung.
Drinnen nahm mich {w1} an der Hand. Sie unterrichtet seit dreißig Jahren und hat, wie sie sagt, schon Schränke zum Tanzen gebracht. „Hören Sie auf zu zählen. Gehen Sie einfach, aber so, als hätten Sie einen Grund.“
In der dritten Stunde trat ich nur noch jeden vierten Takt daneben. In der fünften schloss meine Partnerin die Augen. Ich hoffe, aus Vertrauen.
Jetzt tanze ich in der Küche, wenn der Reis kocht. Der Reis brennt seitdem öfter an. Das ist es wert.`,
    scene: 'stage',
    caption: 'Das Licht ist gnädig, die Lehrerin auch.',
  },
];
