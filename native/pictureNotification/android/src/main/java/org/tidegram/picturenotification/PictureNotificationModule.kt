package org.tidegram.picturenotification

import android.app.NotificationManager
import android.app.PendingIntent
import android.content.Context
import android.content.pm.PackageManager
import android.graphics.BitmapFactory
import android.net.Uri
import android.os.Bundle
import androidx.core.app.NotificationCompat
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Icon and colour that the build has set for all notifications of the app. */
private const val ICON = "expo.modules.notifications.default_notification_icon"
private const val COLOR = "expo.modules.notifications.default_notification_color"

class NotificationsRefusedException : CodedException("The reader has not allowed notifications")

/** Notifications with a large picture, which expo-notifications can't show. */
class PictureNotificationModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("PictureNotification")

    // Answers the notification's id. The picture is the address of a file.
    AsyncFunction("show") { channel: String, title: String, body: String, picture: String? ->
      show(channel, title, body, picture)
    }
  }

  private fun show(channel: String, title: String, body: String, picture: String?): Int {
    val manager = context.getSystemService(Context.NOTIFICATION_SERVICE) as NotificationManager
    if (!manager.areNotificationsEnabled()) throw NotificationsRefusedException()

    val looks = readLooks()
    val builder = NotificationCompat.Builder(context, channel)
      .setSmallIcon(looks.getInt(ICON, context.applicationInfo.icon))
      .setContentTitle(title)
      .setContentText(body)
      .setPriority(NotificationCompat.PRIORITY_HIGH)
      .setAutoCancel(true)
      .setContentIntent(openApp())
    if (looks.containsKey(COLOR)) builder.setColor(context.getColor(looks.getInt(COLOR)))

    val bitmap = picture?.let { BitmapFactory.decodeFile(Uri.parse(it).path) }
    if (bitmap != null) {
      builder.setLargeIcon(bitmap)
      builder.setStyle(NotificationCompat.BigPictureStyle().bigPicture(bitmap))
    }

    // Each issue keeps its own notification, also after the process has ended.
    val id = (System.currentTimeMillis() and 0x7fffffff).toInt()
    manager.notify(id, builder.build())
    return id
  }

  private fun readLooks(): Bundle {
    val application = context.packageManager.getApplicationInfo(context.packageName, PackageManager.GET_META_DATA)
    return application.metaData ?: Bundle()
  }

  private fun openApp(): PendingIntent? {
    val launch = context.packageManager.getLaunchIntentForPackage(context.packageName) ?: return null
    return PendingIntent.getActivity(context, 0, launch, PendingIntent.FLAG_IMMUTABLE)
  }
}
