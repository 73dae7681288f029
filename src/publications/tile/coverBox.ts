export type TileLayout = 'fullWidth' | 'horizontal' | 'single' | 'grid';

type Size = { width: number; height: number };

type Measures = {
  layout: TileLayout;
  /** The room for the cover. Its height is 0 where the cover decides it. */
  area: Size;
  /** Of the cover, height divided by width. */
  sizeRel: number;
  shadowRadius: number;
  /** The share of the cover's height that is to be seen. */
  heightFraction: number;
};

export type CoverBox = Size & {
  /** On both sides. */
  margin: number;
  /** Of the whole cover, of which the box may show less. */
  imageHeight: number;
};

function sizeBox({ layout, area, sizeRel, shadowRadius, heightFraction }: Measures): Omit<CoverBox, 'imageHeight'> {
  const ratio = sizeRel || 1;
  const inner = area.width - shadowRadius;
  switch (layout) {
    case 'fullWidth':
      return { width: inner, height: inner * ratio, margin: 0 };
    case 'horizontal':
      return {
        width: area.height / ratio / heightFraction - shadowRadius,
        height: area.height - shadowRadius,
        margin: 0,
      };
    case 'single': {
      const width = Math.min(area.width, area.height / ratio);
      return { width, height: width * ratio, margin: (area.width - width) / 2 };
    }
    case 'grid': {
      const height = inner * ratio * heightFraction;
      const scale = area.height > 0 ? Math.min(1, area.height / height) : 1;
      return { width: inner * scale, height, margin: 0 };
    }
  }
}

/** How large a tile draws its cover. */
export function sizeCover(measures: Measures): CoverBox {
  const box = sizeBox(measures);
  const { layout, sizeRel, heightFraction } = measures;
  return { ...box, imageHeight: layout === 'horizontal' ? box.height / heightFraction : box.width * sizeRel };
}
