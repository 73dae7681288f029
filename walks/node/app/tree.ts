import type { ReactElement } from 'react';
import { create, type ReactTestInstance, type ReactTestRenderer } from 'react-test-renderer';
import { createNode } from '../standIns/reactNative';

let tree: ReactTestRenderer | undefined;

/** Draws the app, though nobody sees it. */
export function draw(app: ReactElement): void {
  tree = create(app, { createNodeMock: createNode });
}

function findRoot(): ReactTestInstance | undefined {
  try {
    return tree?.root;
  } catch {
    // An error that nobody caught has taken everything off the screen.
    return undefined;
  }
}

/** Of the views alone, not of the app's own components. */
export function findAll(matches: (view: ReactTestInstance) => boolean, within = findRoot()): ReactTestInstance[] {
  return within?.findAll((one) => typeof one.type === 'string' && matches(one)) ?? [];
}

/** All texts in a view. */
export const readText = (view: ReactTestInstance): string =>
  findAll(({ type }) => String(type) === 'Text', view)
    .map(({ props }) => [props.children].flat().join(''))
    .join('\n');
