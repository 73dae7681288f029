import type { ReactElement, ReactNode } from 'react';

export type SvgView = (props: { width: number; height: number; children: ReactNode }) => ReactElement;

export type CircleView = (props: {
  cx: number;
  cy: number;
  r: number;
  fill: string;
  stroke: string;
  strokeWidth: number;
  strokeDasharray?: string;
  strokeDashoffset?: number;
}) => ReactElement;
