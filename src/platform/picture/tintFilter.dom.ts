const SVG = 'http://www.w3.org/2000/svg';
const filters = new Map<string, string>();
let shelf: SVGSVGElement | undefined;

function createShelf(): SVGSVGElement {
  const svg = document.createElementNS(SVG, 'svg');
  // Browsers take no filters out of what isn't displayed.
  svg.style.cssText = 'position: absolute; width: 0; height: 0';
  return document.body.appendChild(svg);
}

/** A style that paints whatever a picture shows in one colour. All pictures of a colour share a filter. */
export function tintFilter(color: string): string {
  let style = filters.get(color);
  if (!style) {
    const filter = document.createElementNS(SVG, 'filter');
    filter.id = `tint-${filters.size}`;
    const flood = document.createElementNS(SVG, 'feFlood');
    flood.setAttribute('flood-color', color);
    const composite = document.createElementNS(SVG, 'feComposite');
    composite.setAttribute('in2', 'SourceAlpha');
    composite.setAttribute('operator', 'atop');
    filter.append(flood, composite);
    shelf ??= createShelf();
    shelf.append(filter);
    style = `url(#${filter.id})`;
    filters.set(color, style);
  }
  return style;
}
