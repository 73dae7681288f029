/**
 * Loads a drawing library when it is first needed. Node's own `require` also reads the ES modules that pdfkit uses, in
 * test runners too.
 */
export const libraryRequire = process.getBuiltinModule('node:module').createRequire(__filename);
