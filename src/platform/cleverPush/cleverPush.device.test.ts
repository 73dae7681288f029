/*
 * Checks the device's side of the push service against mocked native modules, which keep the
 * chosen topics in a set.
 */
import { cleverPush } from './index';

const mockChosen = new Set<string>();
jest.mock('cleverpush-react-native', () => ({}));
jest.mock('react-native', () => ({
  NativeModules: {
    CleverPush: {},
    CleverPushTopics: {
      list: async () => [{ id: 'b2', name: 'Neue Ausgabe' }],
      choose: (id: string, isChosen: boolean) => (isChosen ? mockChosen.add(id) : mockChosen.delete(id)),
    },
  },
}));

it('chooses and leaves the topics that the channel has', async () => {
  const [topic] = await cleverPush.listTopics();
  expect(topic).toEqual({ id: 'b2', name: 'Neue Ausgabe' });
  cleverPush.addTopic('b2');
  cleverPush.addTopic('a1');
  cleverPush.removeTopic('b2');
  // "b2" was added and removed again, which leaves "a1".
  expect([...mockChosen]).toEqual(['a1']);
});
