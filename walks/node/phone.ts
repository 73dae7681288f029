/** What a phone keeps while its app is closed, beside the files. */
export { keyValueStore } from '@/platform/keyValueStore';
export { secureStorage } from '@/platform/secureStorage';
export { openSqlDatabase } from '@/platform/sql';
