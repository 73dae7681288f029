/*
 * Lists the topics of the push service as check boxes. Topics and service type are read from the
 * store once, when the screen mounts, but topics in the route take precedence. A press subscribes
 * or unsubscribes, changes the local choice and stores the names of the chosen topics. Those
 * stored names set the check marks when the screen is opened again.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { locale } from '@/foundation/texts/locale';
import type { ScreenProps } from '@/navigation/routes';
import { selectPushServices } from '@/notifications/selectPushServices';
import { subscripeToTopic, unsubscribeFromTopic } from '@/notifications/topics';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import { setNotifationTopics } from '@/store/slices/settingsReducer';
import { IconViewConfig } from '@/ui/kit/IconViewConfig';
import { PressArea } from '@/ui/kit/PressArea';
import { screenTestID } from '@/ui/kit/testIds';
import {
  useListingBorderColor,
  useListingItemBgndColor,
  useListingLabelColor,
  useListingMainBgndColor,
} from '@/ui/look/listingColors';
import { listWidth } from '../listWidth';
import { useSettingsHeader } from '../useSettingsHeader';
import { chooseTopics, type Topic } from './chooseTopics';

/** Topics with a check mark on those that the reader gets messages about. */
function NotificationList({ topics, type }: { topics: Topic[]; type: string | undefined }) {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(({ settingsReducer }) => settingsReducer.notifTopics);
  // Only the first choice comes from the store; from then on the local state leads. It holds the
  // very objects of `topics`, because `includes` compares by identity.
  const [chosen, setChosen] = useState(() => topics.filter(({ topic }) => stored?.includes(topic)));
  const color = useListingLabelColor();
  const backgroundColor = useListingItemBgndColor();
  const borderColor = useListingBorderColor();

  const toggle = (pressed: Topic) => {
    // The state after the press, from which both the call to the service and the new choice
    // follow.
    const isOn = !chosen.includes(pressed);
    // Not waited for, so the check mark changes at once.
    void (isOn ? subscripeToTopic : unsubscribeFromTopic)(type, pressed.topic);
    // Filtering the full list, rather than appending to the choice, keeps the order of the topics:
    // with c chosen out of a, b and c, a press on a gives a, c.
    const next = topics.filter((topic) => (topic === pressed ? isOn : chosen.includes(topic)));
    setChosen(next);
    dispatch(setNotifationTopics(next.map(({ topic }) => topic)));
  };
  return topics.map((topic) => (
    <PressArea
      key={topic.topic}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: chosen.includes(topic) }}
      onPress={() => toggle(topic)}
      style={[styles.row, { backgroundColor, borderColor }]}
    >
      <Text style={[styles.name, { color }]}>{topic.name}</Text>
      {chosen.includes(topic) ? (
        <View>
          <IconViewConfig name="check" size={14} color="green" />
        </View>
      ) : null}
    </PressArea>
  ));
}

/** What the reader wants to get messages about. */
export function NotificationScreen({ navigation, route }: ScreenProps<'NotificationScreen'>) {
  const store = useAppStore();
  // Read without subscribing to the store, so a configuration that changes later doesn't swap the
  // list while the reader is using it.
  const [configured] = useState(() => chooseTopics(selectPushServices(store.getState())));
  // Even an empty list from the route replaces the configured topics. The service type comes from
  // the configuration in either case.
  const topics = route.params?.topics ?? configured.topics;
  const backgroundColor = useListingMainBgndColor();
  useSettingsHeader(navigation, locale('screen.title.notifications'));
  return (
    <ScrollView style={{ backgroundColor }} contentContainerStyle={styles.list} {...screenTestID('notifications')}>
      <NotificationList topics={topics} type={configured.type} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: listWidth,
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 10,
    paddingHorizontal: 15,
    borderBottomWidth: 0.25,
  },
  name: { flex: 1, fontSize: 16 },
});
