/** Where relative build addresses start: the page's origin in the browser, empty on a device. */
export type PageOrigin = () => string;
