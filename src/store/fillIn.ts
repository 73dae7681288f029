let depth = 0;

/**
 * For values that the app chooses by itself until the reader does. When stored ones come late, these give way, and what
 * the reader has chosen stays.
 */
export function fillIn(run: () => void): void {
  depth += 1;
  try {
    run();
  } finally {
    depth -= 1;
  }
}

export const isFillingIn = (): boolean => depth > 0;
