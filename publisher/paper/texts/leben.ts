import type { Story } from '../story';

/** Kitchen, garden, everyday life. */
export const leben: Story[] = [
  {
    kicker: 'Rezept',
    title: 'Kartoffelsuppe mit Majoran und gutem Gewissen',
    teaser: 'Für vier Personen, in {n} Minuten auf dem Tisch.',
    text: `Man braucht ein Kilo mehlige Kartoffeln, zwei Möhren, eine Stange Lauch, ein Stück Sellerie, eine Zwiebel, einen Liter Brühe, Majoran und einen Becher Sahne.
Zwiebel würfeln und in Butter glasig dünsten. Das Gemüse in Stücke schneiden, dazugeben und fünf Minuten mitbraten. Mit der Brühe aufgießen und {n:25-35} Minuten leise kochen lassen.
Die Hälfte der Suppe pürieren und zurück in den Topf geben. So wird sie sämig und behält doch Biss. Sahne einrühren, mit Salz, Pfeffer und viel Majoran abschmecken.
Dazu passt dunkles Brot. Wer mag, röstet eine Scheibe in der Pfanne und streut sie als Würfel darüber. Am nächsten Tag schmeckt alles noch besser.`,
    scene: 'plate',
    caption: 'Einfach, warm und günstig.',
  },
  {
    kicker: 'Garten',
    title: 'Jetzt ist die Zeit für die faule Gärtnerin',
    teaser: 'Wer Laub liegen lässt, hilft Igeln und Rücken. {n} Dinge, die man nicht tun muss.',
    text: `Der Rechen darf im Schuppen bleiben. Unter Hecken schützt das Laub den Boden, und in einem Haufen in der Ecke überwintert mit Glück ein Igel. Nur vom Rasen sollte man die Blätter entfernen.
Auch verblühte Stauden bleiben stehen. In ihren hohlen Stängeln schlafen Wildbienen, und der Reif macht sie schöner als jede Vase. Gärtnerin {w1} zählt {n:7-12} solcher Arbeiten, die sich von selbst erledigen.
Was jetzt noch in die Erde muss, sind Tulpen und Krokusse, doppelt so tief, wie die Zwiebel hoch ist.
Danach heißt es: Tee kochen und aus dem Fenster schauen. Das ist auch Gartenarbeit.`,
    scene: 'garden',
    caption: 'Ein wenig Unordnung tut dem Garten gut.',
    months: [9, 10, 11],
  },
  {
    kicker: 'Garten',
    title: 'Tomaten mögen Gesellschaft',
    teaser: 'Basilikum daneben, Gurken weit weg: Was sich im Beet verträgt.',
    text: `Pflanzen haben Vorlieben wie Tischgäste. Tomaten gedeihen neben Basilikum und Ringelblumen, aber schlecht neben Gurken, die es feuchter mögen. Möhren und Zwiebeln halten einander die Fliegen vom Leib.
„Man kann das glauben oder ausprobieren. Ich habe {n:20-31} Sommer lang ausprobiert“, sagt Kleingärtner {m1}. Sein Beet ist ein Durcheinander, und es trägt bis in den Oktober.
Wichtig ist der Abstand. Junge Pflanzen sehen verloren aus, füllen aber bald jede Lücke. Gegossen wird morgens und nur am Boden.
Wer keinen Garten hat, nimmt einen Eimer mit Löchern. Eine Tomate und ein Basilikum passen immer hinein.`,
    scene: 'garden',
    caption: 'Gute Nachbarn: Im Mischbeet hat jede Pflanze ihre Aufgabe.',
    months: [4, 5, 6, 7, 8],
  },
  {
    kicker: 'Verbraucher',
    title: 'So findet man im Abo-Dschungel wieder heraus',
    teaser: 'Im Schnitt zahlt ein Haushalt für {n} Verträge, die niemand nutzt.',
    text: `Das Fitnessstudio, der Filmdienst, die Versicherung für ein Telefon, das längst im Fluss liegt: Vieles wird weiter abgebucht, weil niemand hinschaut. {n:2-4} überflüssige Verträge findet Beraterin {w1} in fast jedem Haushalt.
Ihr Rat ist altmodisch. Einmal im Jahr druckt man die Kontoauszüge aus und nimmt einen Stift. Was man nicht erklären kann, wird gekündigt.
Verträge im Internet müssen sich mit einem Knopf beenden lassen. Fehlt er, genügt ein kurzes Schreiben. Die Bestätigung sollte man aufheben.
Das gesparte Geld, empfiehlt sie, lege man für etwas zurück, worauf man sich freut. Sonst merkt man es nicht.`,
    scene: 'chart',
    caption: 'Ausgaben für laufende Verträge je Haushalt, in Euro im Monat.',
  },
  {
    kicker: 'Familie',
    title: 'Hilfe, das Kind liest unter der Decke!',
    teaser: 'Was tun, wenn die Nacht spannender ist als der Schlaf? Eine Lehrerin antwortet.',
    text: `Es gibt schlimmere Sorgen, findet {w1}. Die Grundschullehrerin hört auf Elternabenden oft dieselbe Frage: Soll ich die Taschenlampe wegnehmen? Ihre Antwort lautet nein, aber mit Batterien für höchstens {n:20-30} Minuten.
Kinder, die heimlich lesen, lesen gern. Das lässt sich mit keinem Übungsheft erreichen. Müde sind sie am nächsten Tag trotzdem, und daraus lernen sie auch etwas.
Besser als ein Verbot ist ein Handel. Wer um acht im Bett liegt, darf bis halb neun bei offenem Licht schmökern.
Vater {m1} hat es probiert. Nun liest seine Tochter bis halb neun mit Lampe und danach mit der Taschenlampe. Er tut so, als sähe er es nicht.`,
    scene: 'books',
    caption: 'Stoff für viele Nächte.',
  },
  {
    kicker: 'Rezept',
    title: 'Apfelkuchen, wie ihn die Nachbarin backt',
    teaser: 'Versunken, saftig und in {n} Minuten im Ofen.',
    text: `Drei säuerliche Äpfel schälen, vierteln und mit dem Messer fächerförmig einschneiden. Mit dem Saft einer halben Zitrone beträufeln.
Für den Teig 125 Gramm weiche Butter mit ebenso viel Zucker schaumig schlagen, drei Eier einzeln unterrühren. 200 Gramm Mehl mit zwei Teelöffeln Backpulver mischen und mit vier Löffeln Milch dazugeben.
Alles in eine gefettete Form füllen und die Äpfel darauflegen. Sie sinken von allein ein. Der Kuchen braucht {n:38-45} Minuten bei 180 Grad.
Das Rezept stammt von {w1} aus Querndorf, die noch einen Rat hat: „Lauwarm essen. Und vorher der Nachbarin ein Stück bringen.“`,
    scene: 'plate',
    caption: 'Schmeckt am besten lauwarm.',
  },
  {
    kicker: 'Wohnen',
    title: 'Weniger heizen, ohne zu frieren',
    teaser: 'Dicke Vorhänge, freie Heizkörper, kurze Lüftung: {n} Prozent lassen sich leicht sparen.',
    text: `Der Energieberater {m1} betritt eine Wohnung und schaut zuerst hinter das Sofa. Meist steht es vor der Heizung und wird wärmer als die Menschen darauf. Ein halber Meter Abstand genügt.
Gelüftet wird kurz und kräftig, dreimal am Tag für fünf Minuten. Ein gekipptes Fenster kühlt dagegen nur die Wände aus. Abends halten Vorhänge die Wärme im Raum.
Jedes Grad weniger senkt die Kosten um etwa sechs Prozent. Alles zusammen bringt {n:12-20} Prozent Ersparnis.
Und dann ist da noch die älteste Technik von allen. {m1n} trägt sie selbst, grau und kratzig, gestrickt von seiner Tante.`,
    scene: 'snow',
    caption: 'Draußen kalt, drinnen warm: So bleibt die Rechnung klein.',
    months: [10, 11, 12, 1, 2, 3],
  },
  {
    kicker: 'Reise',
    title: 'Mit dem Rad zum Meer, mit dem Zug zurück',
    teaser: '{n} Kilometer, kein Berg und fünfmal Kuchen: ein Vorschlag für das Wochenende.',
    text: `Los geht es am Bahnhof Birkenfurt, immer dem Fluss nach. Der Weg ist flach und geteert, nur hinter Moosrade rumpelt es ein wenig. Nach {n:52-64} Kilometern riecht die Luft nach Salz.
Die erste Pause lohnt sich an der Schleuse Steinlohe. Dort verkauft {w1} Pflaumenkuchen durch das Küchenfenster. Baden kann man an der Sandbank, drei Kilometer weiter.
Wer übernachten möchte, findet in Sandvoort einfache Zimmer und ein Heuhotel. Räder dürfen im Zug zurück kostenlos mitfahren.
Mitnehmen sollte man Wasser, Flickzeug und Zeit. Gegenwind gibt es auch. Er kommt vom Meer und meint es nicht persönlich.`,
    scene: 'river',
    caption: 'Immer am Wasser entlang führt der Weg zur Küste.',
    months: [4, 5, 6, 7, 8, 9, 10],
  },
  {
    kicker: 'Tiere',
    title: 'Was die Katze sagen will, wenn sie den Becher umwirft',
    teaser: 'Eine Tierärztin übersetzt. Meist geht es um Langeweile.',
    text: `Sie sieht einen an, hebt die Pfote und schiebt. Der Becher fällt, die Katze schaut hinterher wie eine Physikerin. Bosheit sei das nicht, sagt Tierärztin {w1}, sondern Forschung. Und der Wunsch nach Gesellschaft.
Wohnungskatzen schlafen bis zu {n:14-17} Stunden. In der übrigen Zeit wollen sie jagen. Zehn Minuten Spiel am Morgen und zehn am Abend retten viel Geschirr.
Futter lässt sich auch verstecken, etwa in einem Eierkarton. Das beschäftigt und macht satt.
{m1} aus Sandvoort hat eine andere Lösung gefunden. Er trinkt nur noch aus Metallbechern. Seine Katze hat sich auf Blumenvasen verlegt.`,
    scene: 'cat',
    caption: 'Unschuldig bis zum nächsten Becher.',
  },
  {
    kicker: 'Technik im Alltag',
    title: 'Ein gutes Passwort passt auf kein Klavier',
    teaser: '{n} Zeichen, vier Wörter, ein Bild im Kopf: So merkt man sich, was andere nicht erraten.',
    text: `Der Name des Hundes ist kein Geheimnis, schon gar nicht für den Nachbarn. Trotzdem schützt er in vielen Haushalten das Bankkonto. Fachfrau {w1} empfiehlt stattdessen vier Wörter, die nichts miteinander zu tun haben.
„Regenschirm, Walross, Dienstag, Suppe“ ist länger als {n:20-24} Zeichen und lässt sich doch merken, weil sofort ein Bild entsteht. Nur dieses Beispiel sollte man nun nicht mehr verwenden.
Für jeden Dienst braucht es ein eigenes Passwort. Ein Verwaltungsprogramm nimmt einem die Arbeit ab.
Und der Zettel unter der Tastatur? Besser als sein Ruf, sagt sie, solange kein Einbrecher Mails schreiben will.`,
    scene: 'lab',
    caption: 'Sicherheit beginnt mit ein wenig Fantasie.',
  },
  {
    kicker: 'Rezept',
    title: 'Nudeln mit Zitrone für eilige Tage',
    teaser: 'Fünf Zutaten, ein Topf und {n} Minuten.',
    text: `Für vier Personen 400 Gramm Nudeln in reichlich Salzwasser kochen. Inzwischen eine Zitrone heiß abwaschen, die Schale abreiben und den Saft auspressen.
Kurz vor dem Abgießen eine große Tasse vom Kochwasser zurückbehalten. Die Nudeln zurück in den Topf geben, dazu 60 Gramm Butter, die Zitronenschale, zwei Löffel Saft und 80 Gramm geriebenen Käse.
Nun kräftig rühren und nach und nach vom Kochwasser zugießen, bis eine glatte Sauce entsteht. Das dauert etwa eine Minute und fühlt sich an wie Zauberei.
Mit Pfeffer bestreuen und sofort essen, nach {n:12-16} Minuten insgesamt. Wer noch Erbsen im Eisfach hat, gibt sie in den letzten zwei Minuten zu den Nudeln.`,
    scene: 'plate',
    caption: 'Schnell gemacht und noch schneller gegessen.',
  },
  {
    kicker: 'Ordnung',
    title: 'Die Schublade, in der alles liegt',
    teaser: 'Jeder Haushalt hat sie. Warum man sie behalten sollte, erklärt eine Aufräumerin.',
    text: `Schnur, drei Schlüssel ohne Schloss, eine Batterie von ungewissem Alter: {w1} hat in ihrem Beruf schon {:200-480} solcher Schubladen gesehen. Leeren würde sie keine. „Ein Haushalt braucht einen Ort, an dem man nicht denken muss.“
Für den Rest der Wohnung gilt ihre Regel der drei Körbe. In den ersten kommt, was bleibt, in den zweiten, was andere brauchen können, in den dritten, worüber man morgen entscheidet. Morgen ist der dritte Korb meist leichter.
Anfangen sollte man klein, etwa mit dem Gewürzregal. Wer mit dem Keller beginnt, gibt auf.
Und die Schublade? Einmal im Jahr schüttelt man sie kräftig. Was dann oben liegt, wird gebraucht.`,
    scene: 'books',
    caption: 'Ordnung ist, wenn man trotzdem etwas findet.',
  },
  {
    kicker: 'Ausflug',
    title: 'Ein Nachmittag auf dem Turm von Felsenau',
    teaser: '{n} Stufen führen hinauf. Oben wartet der beste Blick des Tals und eine Glocke, die man läuten darf.',
    text: `Der Aufstieg beginnt hinter der Kirche und riecht nach Holz und Honig, denn im zweiten Stock wohnen Bienen. {n:140-196} Stufen sind es bis zur Plattform. Auf halber Höhe steht ein Stuhl für alle, die so tun möchten, als genössen sie die Aussicht.
Oben sieht man an klaren Tagen bis zum Meer. Türmerin {w1} erklärt die Berge und verrät, welcher davon eigentlich nur ein Hügel ist.
Kinder dürfen die kleine Glocke läuten, immer zur vollen Stunde. Der Andrang ist groß, also lieber zehn Minuten früher kommen.
Geöffnet ist am Wochenende von 13 bis 17 Uhr. Der Bus hält vor der Kirche, und der Gasthof gegenüber hat Knödel.`,
    scene: 'church',
    caption: 'Wer hinaufsteigt, sieht an klaren Tagen das Meer.',
  },
];
