package org.tidegram.cleverpush;

import com.cleverpush.ChannelTopic;
import com.cleverpush.CleverPush;
import com.facebook.react.bridge.Arguments;
import com.facebook.react.bridge.Promise;
import com.facebook.react.bridge.ReactApplicationContext;
import com.facebook.react.bridge.ReactContextBaseJavaModule;
import com.facebook.react.bridge.ReactMethod;
import com.facebook.react.bridge.WritableArray;
import com.facebook.react.bridge.WritableMap;
import java.util.HashSet;
import java.util.Set;

/** The topics of a channel, which the package for React Native leaves out. */
public class CleverPushTopics extends ReactContextBaseJavaModule {
  public CleverPushTopics(ReactApplicationContext context) {
    super(context);
  }

  @Override
  public String getName() {
    return "CleverPushTopics";
  }

  private CleverPush client() {
    return CleverPush.getInstance(getReactApplicationContext());
  }

  @ReactMethod
  public void list(Promise promise) {
    client().getAvailableTopics(topics -> {
      WritableArray list = Arguments.createArray();
      for (ChannelTopic topic : topics) {
        WritableMap entry = Arguments.createMap();
        entry.putString("id", topic.getId());
        entry.putString("name", topic.getName());
        list.pushMap(entry);
      }
      promise.resolve(list);
    });
  }

  // The client has calls for a single topic too, which fail in some of its versions.
  @ReactMethod
  public void choose(String id, boolean isChosen) {
    Set<String> topics = new HashSet<>(client().getSubscriptionTopics());
    if (isChosen ? topics.add(id) : topics.remove(id)) client().setSubscriptionTopics(topics.toArray(new String[0]));
  }
}
