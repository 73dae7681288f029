/*
 * Subscribes and unsubscribes under several types and compares what the two simulated services
 * hold. The types "other" and undefined must leave no trace in either list, without an error.
 */
import { cleverPushState } from '@/platform/cleverPush/testing';
import { subscribedTopics } from '@/platform/push/testing';
import { subscripeToTopic, unsubscribeFromTopic } from './topics';

test('each service keeps its own topics, and other types have none', async () => {
  for (const type of ['firebase', 'cleverpush', 'other', undefined]) await subscripeToTopic(type, `${type}-topic`);
  expect([subscribedTopics(), cleverPushState().topics]).toEqual([['firebase-topic'], ['cleverpush-topic']]);
  for (const type of ['firebase', 'cleverpush', 'other']) await unsubscribeFromTopic(type, `${type}-topic`);
  expect([subscribedTopics(), cleverPushState().topics]).toEqual([[], []]);
});
