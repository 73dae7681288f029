import { applog } from './log/applog';

export type BreadcrumbCategory =
  'app' | 'main' | 'pdf' | 'article' | 'webview' | 'ruvivo' | 'podcast' | 'newsstand' | 'deeplink';

const logger = applog.extend('breadcrumb');

/** Notes what led to a failure, for whoever reads the log. */
export function addBreadcrumb(category: BreadcrumbCategory, message: string): void {
  logger.info(`addBreadcrumb (${category}): ${message}.`);
}
