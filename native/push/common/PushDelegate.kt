package org.tidegram.push

import android.content.Context
import com.facebook.react.ReactApplication
import com.facebook.react.common.LifecycleState
import com.google.firebase.messaging.RemoteMessage
import expo.modules.notifications.service.delegates.FirebaseMessagingDelegate

/** Tells the running app of a message, as Expo does, and has the app's own task work on it when no screen is in front. */
class PushDelegate(context: Context) : FirebaseMessagingDelegate(context) {
  override fun onMessageReceived(remoteMessage: RemoteMessage) {
    super.onMessageReceived(remoteMessage)
    val host = (context.applicationContext as ReactApplication).reactHost
    if (host?.lifecycleState != LifecycleState.RESUMED) PushJob.schedule(context, remoteMessage)
  }
}
