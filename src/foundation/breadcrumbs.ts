import { applog } from './log/applog';

export type BreadcrumbCategory =
  'app' | 'main' | 'pdf' | 'article' | 'webview' | 'ruvivo' | 'podcast' | 'newsstand' | 'deeplink';

export type Breadcrumb = { category: BreadcrumbCategory; message: string; level: 'info' };

const logger = applog.extend('breadcrumb');

let receiver: ((breadcrumb: Breadcrumb) => void) | undefined;

/** The crash reporter takes the breadcrumbs; without one they are only logged. */
export function setBreadcrumbReceiver(receive: typeof receiver): void {
  receiver = receive;
}

export function addBreadcrumb(category: BreadcrumbCategory, message: string): void {
  logger.info(`addBreadcrumb (${category}): ${message}.`);
  receiver?.({ category, message, level: 'info' });
}
