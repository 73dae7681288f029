/*
 * Takes one queue through its whole life: empty, two messages in, one marked and removed, then
 * emptied. The queue is shared module state, so each step builds on the one before.
 */
import {
  clearAllNotifications,
  clearProcessedNotifications,
  enqueueNotification,
  getPendingNotifications,
  getQueueStats,
  markNotificationProcessed,
} from './notificationQueue';

const message = () => ({ data: { pubday: '2027-01-15' } });

test('keeps messages in their order until they are taken up', () => {
  const empty = { total: 0, processed: 0, pending: 0, oldestTimestamp: null, newestTimestamp: null };
  expect(getQueueStats()).toEqual(empty);
  const [first, second] = [message(), message()];
  enqueueNotification(first);
  enqueueNotification(second);
  expect(getQueueStats()).toMatchObject({
    total: 2,
    pending: 2,
    oldestTimestamp: expect.stringMatching(/T.*\.\d{3}Z$/),
  });

  markNotificationProcessed(message()); // an equal one is another message
  expect(getPendingNotifications()).toHaveLength(2);
  // This is the very object that was queued, so its entry is found, and the clearing that follows
  // leaves one.
  markNotificationProcessed(first);
  clearProcessedNotifications();
  expect(getPendingNotifications().map(({ notification }) => notification)).toEqual([second]);
  clearAllNotifications();
  expect(getQueueStats()).toEqual(empty);
});
