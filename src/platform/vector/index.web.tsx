import type { CircleView, SvgView } from './types';

/** The browser's own elements: the library would be a good part of the first script. */
export const Svg: SvgView = (props) => <svg aria-hidden {...props} />;
export const Circle: CircleView = (props) => <circle {...props} />;
