import { Type } from '@sinclair/typebox';
import { closed, format } from '../schema';

/** The list that a search cell shows before the first search. */
export const gridMostViewed = format(
  '/SchemaGridMostViewed',
  closed({ url: Type.String(), title: Type.String() }, ['url']),
);
