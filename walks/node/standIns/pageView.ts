/** Pages are there as soon as their files are. */
export const ZarnPDF = 'ZarnPDF';
export const keptViews = 3;
export const onPageTap = () => () => {};
