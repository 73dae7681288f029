package org.tidegram.push

import com.cleverpush.service.CleverPushFcmListenerService
import com.google.firebase.messaging.RemoteMessage

/** Takes Firebase's messages, which Android gives to one service only, also for CleverPush, which sends its own by them. */
class PushReceiver : CleverPushFcmListenerService() {
  private val delegate by lazy { PushDelegate(this) }

  override fun onMessageReceived(message: RemoteMessage) {
    val isCleverPush = message.data.containsKey("notification") && message.data.containsKey("subscription")
    if (isCleverPush) super.onMessageReceived(message) else delegate.onMessageReceived(message)
  }

  override fun onNewToken(token: String) {
    super.onNewToken(token)
    delegate.onNewToken(token)
  }

  override fun onDeletedMessages() = delegate.onDeletedMessages()
}
