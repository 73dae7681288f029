/*
 * Describes how the e-paper server is reached and how editions are marked. The accepted interface
 * values come from serverKinds, which leaves out unknown, so a document may say hugo, fcms or zarn
 * but not unknown. Case counts: Hugo is reported. A kind added to InterfaceType is accepted here
 * without further change.
 */
import { Type } from '@sinclair/typebox';
import { closed, oneOf, open } from '../schema';
import { colorDef } from '../shared';
import { serverKinds } from './interfaceType';

/**
 * The colour is optional here. The icon is the one thing that removePublication requires, so {
 * icon: { name: 'x', size: 20 } } is a complete entry.
 */
const removeIcon = closed({ name: Type.String(), size: Type.Number(), color: colorDef }, ['name', 'size']);

/** The e-paper server, the reach of its issue lists and the marks on edition tiles. */
export const epaper = closed(
  {
    interface: oneOf(...serverKinds),
    servername: Type.String(),
    editions: Type.String(),
    editionsTitle: Type.String(),
    area: closed({ from: Type.Integer(), to: Type.Integer(), additionalMonths: Type.Integer() }, ['from', 'to']),
    preselectedPublication: Type.Integer(),
    pageKeys: open({ pdf: Type.String(), preview: Type.String(), thumbnail: Type.String() }),
    publicKey: Type.String(),
    article: Type.String(),
    articleStylesheet: Type.String(),
    articleChannel: Type.String(),
    image: Type.String(),
    imageParameter: Type.String(),
    supplements: Type.String(),
    maxPublications: Type.Integer(),
    archiveMinDate: Type.String(),
    banner: closed(
      {
        buy: Type.String(),
        download: Type.String(),
        read: Type.String(),
        preview: Type.String(),
        opacity: Type.Number(),
      },
      ['buy', 'download', 'read'],
    ),
    removePublication: closed({ backgroundColor: colorDef, icon: removeIcon }, ['icon']),
    autoLoading: Type.Boolean(),
    keepPublicationOnEditionChange: Type.Boolean(),
  },
  ['interface', 'servername', 'editions', 'area', 'article', 'imageParameter', 'banner', 'autoLoading'],
);
