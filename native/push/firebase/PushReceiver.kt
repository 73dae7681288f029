package org.tidegram.push

import expo.modules.notifications.service.ExpoFirebaseMessagingService

/** Takes Firebase's messages. */
class PushReceiver : ExpoFirebaseMessagingService() {
  override val firebaseMessagingDelegate by lazy { PushDelegate(this) }
}
