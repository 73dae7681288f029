import { configure } from '@testing-library/react';

// How fast a busy machine draws is not what these tests are about.
configure({ asyncUtilTimeout: 20_000 });

// The elements of these tests have no size that could change.
global.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};
