/*
 * Prints HTML to a PDF of A4 size and puts it at the wanted address.
 */
import * as FileSystem from 'expo-file-system/legacy';
import { printToFileAsync } from 'expo-print';
import { replaceFile } from '../documents';
import type { PrintToPdf } from './types';

/** A4 in points. */
const page = { width: 595, height: 842 };

export const printToPdf: PrintToPdf = async (html, margin, to) => {
  // Android knows margins from the page's own style only.
  const styled = `<!doctype html><meta charset="utf-8"><style>@page{margin:${margin}px}img{max-width:100%}</style>${html}`;
  const { uri } = await printToFileAsync({ html: styled, ...page });
  // The printed file is first moved to the temporary address that `replaceFile` passes in, not
  // straight to `to`.
  await replaceFile(to, (temporary) => FileSystem.moveAsync({ from: uri, to: temporary }));
};
