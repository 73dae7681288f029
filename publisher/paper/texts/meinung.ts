/*
 * Supplies eight finished opinion pieces for a German newspaper: an editorial, commentaries,
 * columns and readers' letters, each with its headline parts, body text, scene name and caption.
 * Nothing is computed here; the array is built once when the module loads, and its importers share
 * the same objects, so changing one in place would change it for all of them. Unlike the stories
 * in region.ts and service.ts, these strings carry no brace markers such as {n} or {ort}, so their
 * figures and wording are fixed. The import is type-only and vanishes on compilation, so it
 * creates no runtime dependency.
 */
import type { Story } from '../story';

/**
 * Line breaks inside the backtick strings are data: each text has four paragraphs, one per line,
 * and follow-on lines start at column 0 because indentation would become part of the string. The
 * kicker cannot serve as a key, since 'Kommentar' and 'Leserbrief' each occur twice; the scene
 * 'street' repeats too, while the titles all differ. Both letters carry German quotation marks
 * inside the title itself, so quoting titles again when printing would double them. The entries
 * leave place, signed and months unset, so reading those gives undefined, not the '' and false
 * that service.ts spreads in.
 */
export const meinung: Story[] = [
  {
    kicker: 'Leitartikel',
    title: 'Lob der langsamen Entscheidung',
    teaser: 'Politik soll schneller werden, heißt es. Nicht immer ist das ein guter Rat.',
    text: `Wer auf ein Amt wartet, wünscht sich Tempo, und das zu Recht. Ein Ausweis ist keine Doktorarbeit. Doch aus dem berechtigten Ärger über lange Schlangen ist eine Haltung geworden, die auch dort Eile verlangt, wo Sorgfalt gefragt ist.
Eine Straße liegt hundert Jahre. Es schadet nicht, wenn vorher drei Monate über sie gestritten wird. Manches Vorhaben, das im Tal einst als dringend galt, ist heute zum Glück vergessen. Niemand vermisst die Schnellstraße durch das Moor.
Langsam heißt nicht träge. Es heißt, die Nachbarin zu fragen, bevor der Bagger kommt. Es heißt, einen Fehler auf dem Papier zu machen, wo er billig ist.
Schneller werden sollten wir beim Zuhören. Das spart am Ende die meiste Zeit.`,
    scene: 'townhall',
    caption: 'Gut Ding will Weile haben, auch im Rathaus.',
  },
  {
    kicker: 'Kommentar',
    title: 'Die Bahn ist da. Jetzt müssen wir einsteigen',
    teaser: 'Neue Züge allein verändern keine Gewohnheiten.',
    text: `Es war leicht, für die Bahn zu sein, solange sie nicht fuhr. Nun steht sie am Gleis, alle halbe Stunde, und die Ausreden werden knapp. Der Parkplatz am Werkstor ist trotzdem voll.
Das liegt nicht an Bosheit. Wer dreißig Jahre lang den gleichen Weg genommen hat, findet ihn im Schlaf. Gewohnheiten ändern sich nicht durch Fahrpläne, sondern durch gute Erfahrungen.
Deshalb braucht es mehr als Schienen. Es braucht sichere Stellplätze für Räder, Licht am Bahnsteig und einen Bus, der wartet, wenn der Zug drei Minuten später kommt.
Und es braucht uns. Einmal in der Woche wäre ein Anfang. Der Kaffee schmeckt im Zug auch besser als im Stau.`,
    scene: 'train',
    caption: 'Platz ist noch genug.',
  },
  {
    kicker: 'Glosse',
    title: 'Mein Kühlschrank will reden',
    teaser: 'Über Geräte, die mehr wissen wollen, als ihnen guttut.',
    text: `Der neue Kühlschrank hat sich vorgestellt. Er heiße Frido, schrieb er auf mein Telefon, und er mache sich Sorgen wegen der Butter. Ich habe die Butter dann gegessen, aus Trotz.
Seither herrscht Spannung in der Küche. Frido meldet, wenn die Tür offen steht. Er meldet auch, wenn sie lange zu war. Neulich fragte er, ob alles in Ordnung sei, ich hätte seit gestern keinen Käse geholt.
Der Toaster ist zum Glück dumm. Er kann heiß und er kann kaputt. Das reicht für eine gute Beziehung.
Heute Nacht hörte ich ein Summen. Ich glaube, Frido spricht mit der Waschmaschine. Es geht um meine Socken.`,
    scene: 'plate',
    caption: 'Die Butter ist weg. Es gab keine Zeugen.',
  },
  {
    kicker: 'Leserbrief',
    title: '„Lasst die Kinder den Bach stauen!“',
    teaser: 'Zum Bericht über das neue Schild am Mühlbach.',
    text: `Als ich klein war, haben wir den Mühlbach jeden Sommer gestaut. Wir lernten dabei, dass Wasser immer einen Weg findet, dass Lehm besser hält als Sand und dass man abends trockene Socken braucht.
Nun steht dort ein Schild, auf dem vier Dinge verboten sind. Spielen ist eines davon. Ich verstehe, dass jemand haften muss. Aber wer haftet für Kinder, die nie einen Damm gebaut haben?
Mein Vorschlag wäre ein zweites Schild. Darauf könnte stehen: „Bitte räumt den Damm wieder weg, wenn ihr nach Hause geht.“
Das haben wir damals nämlich auch getan. Meistens.`,
    scene: 'river',
    caption: 'Ein Bach, viele Möglichkeiten.',
  },
  {
    kicker: 'Kommentar',
    title: 'Ein Dorf ohne Laden ist nur eine Adresse',
    teaser: 'Warum es richtig ist, kleine Geschäfte zu fördern.',
    text: `Im Laden kauft man Milch, und man erfährt, dass die alte Frau aus der Nummer sieben wieder auf den Beinen ist. Das Zweite steht auf keinem Kassenzettel, aber es ist der Grund, warum Dörfer funktionieren.
Deshalb ist das Geld gut angelegt, das der Kreis nun für kleine Geschäfte ausgibt. Kritiker rechnen vor, was jede Packung Nudeln den Steuerzahler kostet. Man könnte auch ausrechnen, was Einsamkeit kostet.
Freilich darf niemand dauerhaft am Tropf hängen. Wer Hilfe bekommt, muss zeigen, dass die Kunden kommen.
Das aber liegt an uns. Ein Laden stirbt selten an der Miete. Er stirbt daran, dass alle ihn schätzen und keiner hingeht.`,
    scene: 'street',
    caption: 'Wo man sich trifft, bleibt ein Ort lebendig.',
  },
  {
    kicker: 'Kolumne',
    title: 'Warten können',
    teaser: 'Beobachtungen an einer Haltestelle.',
    text: `Neben mir saß ein Junge und schaute in die Luft. Kein Telefon, keine Kopfhörer, nur Luft. Ich war beunruhigt und fragte, ob er etwas suche. „Nein“, sagte er, „ich warte.“
Es klang wie eine Tätigkeit. Früher konnte ich das auch. Man stand herum, zählte Pflastersteine, ärgerte sich über eine Wolke. Am Ende wusste man mehr über die Straße als die, die dort wohnten.
Ich steckte mein Telefon ein und versuchte es. Nach einer Minute juckte die Hand, nach dreien sah ich, dass die Linde blüht.
Der Bus kam sieben Minuten zu spät. Ich war fast ein wenig enttäuscht, dass es nicht zehn waren.`,
    scene: 'street',
    caption: 'Sieben Minuten können lang sein. Oder schön.',
  },
  {
    kicker: 'Leserbrief',
    title: '„Danke an den Unbekannten mit dem Schirm“',
    teaser: 'Eine Leserin über eine Begegnung im Regen.',
    text: `Am vergangenen Donnerstag goss es, als hätte jemand einen Eimer umgestoßen. Ich stand mit zwei Taschen unter dem Vordach der Apotheke und traute mich nicht hinaus. Da kam ein Herr, hielt mir seinen Schirm hin und sagte: „Ich wohne gleich hier.“
Er wohnte nicht gleich hier. Ich habe gesehen, wie er bis zur Brücke lief und dann noch weiter.
Den Schirm habe ich getrocknet und gebügelt, was man mit Schirmen nicht tun soll. Er ist dunkelgrün und hat einen Griff aus Holz.
Falls Sie das lesen: Er steht bei mir im Flur. Kaffee gibt es auch. Und falls es wieder regnet, bringe ich Sie nach Hause.`,
    scene: 'rain',
    caption: 'Ein Schirm macht noch keinen Sommer, aber einen guten Tag.',
  },
  {
    kicker: 'Zwischenruf',
    title: 'Mehr Bänke, bitte',
    teaser: 'Eine Stadt erkennt man daran, wo man sitzen darf, ohne zu bezahlen.',
    text: `Zwischen Bahnhof und Markt stehen elf Laternen, sechs Papierkörbe und keine einzige Bank. Wer müde wird, muss einen Kaffee kaufen oder weitergehen. Das ist schade für alle, die nicht mehr gut zu Fuß sind, und für alle, die gern schauen.
Bänke kosten wenig. Sie brauchen keinen Strom und keine Schulung. Man setzt sich, und schon ist die Stadt ein Zimmer größer.
Der Einwand, dort könnten sich Leute treffen, kam tatsächlich einmal im Ausschuss. Ja, das könnten sie.
Ich schlage vor, mit drei Bänken zu beginnen. Eine in der Sonne, eine im Schatten und eine mit Blick auf die beiden anderen.`,
    scene: 'people',
    caption: 'Stehen können wir alle. Sitzen wäre schöner.',
  },
];
