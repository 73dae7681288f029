/** Until videos can be played, their place stays empty. */
export const ArticleViewYoutube = (_props: { node: string }) => null;
