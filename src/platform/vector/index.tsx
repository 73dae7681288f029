import { Circle as NativeCircle, Svg as NativeSvg } from 'react-native-svg';
import type { CircleView, SvgView } from './types';

export const Svg: SvgView = (props) => <NativeSvg {...props} />;
export const Circle: CircleView = (props) => <NativeCircle {...props} />;
