export type Box = {
  /** From the view around it. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** From the screen's corner. */
  pageX: number;
  pageY: number;
};

/** A native view. React never changes one: it makes another with other properties or children, and keeps the tag. */
export class View {
  constructor(
    readonly tag: number,
    readonly name: string,
    readonly props: Record<string, unknown>,
    /** What React wants to hear with this view's events. */
    readonly handle: unknown,
    readonly children: View[] = [],
    /** What all versions of the view have in common. */
    readonly lasting: { box?: Box } = {},
  ) {}

  with({ props = {}, children = this.children }: { props?: object; children?: View[] }): View {
    return new View(this.tag, this.name, { ...this.props, ...props }, this.handle, [...children], this.lasting);
  }
}

export const textOf = (view: View): string =>
  view.name === 'RCTRawText' ? String(view.props.text ?? '') : view.children.map(textOf).join('');
