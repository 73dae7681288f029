/** Colours by what they are for. Documents name them as %page%, %ink% and so on. */
const palette = {
  page: { light: '#f6f3ec', dark: '#11181b' },
  card: { light: '#ffffff', dark: '#1b2529' },
  field: { light: '#ebe6da', dark: '#263338' },
  ink: { light: '#1c1c1c', dark: '#f2efe8' },
  muted: { light: '#5c5c5c', dark: '#a9b4b7' },
  line: { light: '#ddd6c6', dark: '#334146' },
  accent: { light: '#0f5c66', dark: '#6cc3cf' },
  onAccent: { light: '#ffffff', dark: '#0c1517' },
  warm: { light: '#b4571b', dark: '#f0a868' },
  alarm: { light: '#a3271c', dark: '#ff9d92' },
  /** Behind the words that were searched for. */
  mark: { light: '#ffe7a3', dark: '#4d3c0e' },
  ready: { light: '#2f6b3e', dark: '#8ccf9b' },
};

export const customColors = Object.entries(palette).map(([name, color]) => ({ name, color }));

type Name = keyof typeof palette;
export const color = (name: Name) => `%${name}%`;

/** Headlines. The face is bold by itself, so they name no weight. */
export const serif = { font: 'Morgenglocke Titel' };
/** What is to be read. Labels and buttons take the device's own face. */
export const reading = { font: 'Morgenglocke Text' };

export const cardShadow = { radius: 6, opacity: 0.18, elevation: 4, color: '#000000', offset: { width: 0, height: 2 } };

/** The arrows over a strip of pictures. */
export const scrollButtons = {
  enabled: true,
  iconLeft: 'chevron-left',
  iconRight: 'chevron-right',
  color: color('onAccent'),
  backgroundColor: color('accent'),
  hdistance: 10,
  vdistance: 10,
  opacity: 0.9,
  border: { radius: 23 },
};
