import { documents } from '../documents/testing';
import type { PrintToPdf } from './types';

/** Tests look at the page itself. */
export const printToPdf: PrintToPdf = (html, _margin, to) => documents.write(to, html);
