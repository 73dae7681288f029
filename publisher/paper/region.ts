/*
 * Supplies the fixed cast of the invented newspaper: its name, three local editions with their
 * towns, one supplement, and pools of first names and surnames. Nothing here runs or picks; the
 * values are plain constants for other modules to combine. Some culture stories write Birkenfurt,
 * Wellhafen or Moosrade straight into their text, so renaming a place here does not rename it
 * there.
 */
import type { Edition } from './types';

export const paperName = 'Morgenglocke';

/** Streets are feminine in German, since the stories say “in der …”. */
export type Town = { name: string; villages: string[]; streets: string[]; mayor: string; club: string; river: string };

/**
 * Adds a required town to an edition, so code holding a LocalEdition can read the town without a
 * check. Town values have to suit the German around them: local stories say “die {fluss}” and
 * “Bürgermeisterin {mayor}”, which calls for a feminine river and a woman as mayor.
 */
export type LocalEdition = Edition & { town: Town };

/** The invented valley of the Brahle, with everything that articles mention again and again. */
export const localEditions: LocalEdition[] = [
  {
    id: 'birkenfurt',
    title: 'Birkenfurt',
    kind: 'local',
    town: {
      name: 'Birkenfurt',
      villages: ['Altbrahlen', 'Querndorf', 'Moosrade', 'Steinlohe', 'Hinterfeld'],
      streets: ['Gerbergasse', 'Brückenstraße', 'Lindenallee', 'Bahnhofstraße', 'Mühlenstraße'],
      mayor: 'Karin Osterkemp',
      club: 'SV Birkenfurt',
      river: 'Brahle',
    },
  },
  {
    id: 'wellhafen',
    title: 'Wellhafen',
    kind: 'local',
    town: {
      name: 'Wellhafen',
      villages: ['Sandvoort', 'Dünenrade', 'Kleinpriel', 'Seelohe', 'Deichbrook'],
      streets: ['Kaistraße', 'Lotsengasse', 'Speicherstraße', 'Fischgasse', 'Deichstraße'],
      mayor: 'Meike Hagenrath',
      club: 'TuS Wellhafen',
      river: 'Brahle',
    },
  },
  {
    id: 'oberlauen',
    title: 'Oberlauen',
    kind: 'local',
    town: {
      name: 'Oberlauen',
      villages: ['Tannwies', 'Hochmoos', 'Kaltenrain', 'Grünbichl', 'Felsenau'],
      streets: ['Bergstraße', 'Kirchgasse', 'Sägegasse', 'Marktgasse', 'Sonnengasse'],
      mayor: 'Theresa Immelroth',
      club: 'FC Oberlauen',
      river: 'Laue',
    },
  },
];

/**
 * Typed as a plain Edition because it has no town. It also stays out of localEditions, so a loop
 * over that list does not reach it.
 */
export const supplement: Edition = { id: 'atempause', title: 'Atempause', kind: 'supplement' };

/**
 * Kept apart from the men because the stories bend nouns and pronouns to the person's gender, as
 * in “Regisseurin” or “Orgelbauer”. A name in the wrong list would clash with such wording.
 */
export const women = [
  'Anna',
  'Birgit',
  'Clara',
  'Elif',
  'Frauke',
  'Hanna',
  'Ines',
  'Jule',
  'Katja',
  'Lena',
  'Marta',
  'Nele',
  'Paula',
  'Ruth',
  'Sabine',
  'Tilda',
  'Ute',
  'Wiebke',
];
export const men = [
  'Arne',
  'Bernd',
  'Cem',
  'David',
  'Emil',
  'Falk',
  'Georg',
  'Henning',
  'Ivo',
  'Jonas',
  'Karl',
  'Lars',
  'Matteo',
  'Nils',
  'Ole',
  'Peer',
  'Rainer',
  'Sven',
  'Till',
  'Volker',
];
/**
 * Shared by both first-name lists: 18 women and 20 men with 20 surnames allow 360 and 400
 * different full names. None of the three mayors' surnames appears here, so a combined name cannot
 * turn out to be a mayor's.
 */
export const surnames = [
  'Birkhold',
  'Dornseiler',
  'Ellerkamp',
  'Fahlbeck',
  'Grotewald',
  'Hollerbrink',
  'Jesseritz',
  'Kornrade',
  'Lindorfer',
  'Moorkamp',
  'Nettelrode',
  'Pfeilsticker',
  'Querling',
  'Rautenbrink',
  'Schlehdorn',
  'Tannwieser',
  'Uhlenbrook',
  'Vossberg',
  'Wiesenbrink',
  'Zeisig',
];
