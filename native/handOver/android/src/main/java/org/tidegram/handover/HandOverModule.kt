package org.tidegram.handover

import android.content.Intent
import android.net.Uri
import androidx.core.app.ShareCompat
import androidx.core.content.FileProvider
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File
import java.net.URI

/** Lets another app read what it is given. */
class HandOverProvider : FileProvider()

/**
 * Hands files to other apps together with their texts. Expo's own packages leave out the texts, and mails with files
 * don't reach every mail app. Files are named by their addresses.
 */
class HandOverModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("HandOver")

    AsyncFunction("share") { file: String, type: String, subject: String?, text: String? ->
      prepare(type, subject, listOf(file)).setText(text).startChooser()
    }

    // Rejects when there is no mail app.
    AsyncFunction("mail") { recipients: List<String>, subject: String, html: String, files: List<String> ->
      val written = prepare("text/plain", subject, files)
        .setEmailTo(recipients.toTypedArray())
        .setHtmlText(html)
        .intent
      val toMailApps = Intent(Intent.ACTION_SENDTO, Uri.parse("mailto:"))
      // Mails with files go to those mail apps that take files: from Android 13 on, others may refuse them.
      val mail = if (files.isEmpty()) toMailApps.putExtras(written) else written.apply { selector = toMailApps }
      appContext.throwingActivity.startActivity(mail)
    }
  }

  private fun prepare(type: String, subject: String?, files: List<String>): ShareCompat.IntentBuilder {
    val activity = appContext.throwingActivity
    val builder = ShareCompat.IntentBuilder(activity).setType(type).setSubject(subject)
    for (file in files) {
      builder.addStream(FileProvider.getUriForFile(activity, "${activity.packageName}.handover", File(URI(file))))
    }
    return builder
  }
}
