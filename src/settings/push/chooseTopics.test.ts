/*
 * Checks which service and topics are offered: the first enabled service counts, and its topics
 * only when they are enabled for readers too.
 */
import type { NotificationConfig } from '@/config/formats/remoteConfig/notifications';
import { chooseTopics } from './chooseTopics';

const list = [{ name: 'Sport', topic: 'sport' }];
/**
 * The cast lets a case leave out whatever the choice doesn't read.
 */
const service = (enabled: boolean, type: string, user?: object) =>
  ({ enabled, type, topics: { user } }) as NotificationConfig;

it.each([
  [
    'of the first service in use',
    [service(false, 'firebase', { enabled: true }), service(true, 'cleverpush', { enabled: true, list })],
    'cleverpush',
    list,
  ],
  ['not when readers have no choice', [service(true, 'firebase', { enabled: false, list })], 'firebase', []],
  ['not without a service', [], undefined, []],
])('offers the topics %s', (_case, services, type, topics) => expect(chooseTopics(services)).toEqual({ type, topics }));
