package org.tidegram.push

import android.app.job.JobInfo
import android.app.job.JobParameters
import android.app.job.JobScheduler
import android.app.job.JobService
import android.content.ComponentName
import android.content.Context
import android.os.Build
import android.os.Bundle
import android.os.PersistableBundle
import com.facebook.react.ReactApplication
import com.facebook.react.ReactHost
import com.facebook.react.ReactInstanceEventListener
import com.facebook.react.bridge.Arguments
import com.facebook.react.bridge.ReactContext
import com.facebook.react.bridge.UiThreadUtil
import com.facebook.react.common.LifecycleState
import com.facebook.react.jstasks.HeadlessJsTaskConfig
import com.facebook.react.jstasks.HeadlessJsTaskContext
import com.facebook.react.jstasks.HeadlessJsTaskEventListener
import com.google.firebase.messaging.RemoteMessage

/** The name under which the app's script registers its task. */
private const val TASK = "ReactNativeFirebaseMessagingHeadlessTask"
private const val DATA = "data"
private const val END = "end"

/** Milliseconds until an interrupted task is tried again, which doubles each time, and after which it isn't any more. */
private const val PAUSE = 10 * 60 * 1000L
private const val PATIENCE = 3 * 60 * 60 * 1000L

/**
 * Runs the app's task for a push message until it has finished. Android freezes the app some seconds after the message has
 * been handed over, unless a job holds it. Unlike a service in the foreground, a job may follow messages of any priority.
 * Expo's own tasks have no such hold, and none is run any more once a reader has opened the app during one.
 */
class PushJob : JobService(), HeadlessJsTaskEventListener {
  private val running = mutableMapOf<Int, JobParameters>()
  private var isAppStartedHere = false

  private val host: ReactHost?
    get() = (application as ReactApplication).reactHost

  override fun onStartJob(job: JobParameters): Boolean {
    val host = host ?: return false
    if (System.currentTimeMillis() > job.extras.getLong(END)) return false
    // The context is there before the instance that runs its tasks. What is started on it until then never ends.
    val context = host.currentReactContext
    if (context?.hasActiveReactInstance() == true) {
      run(context, job)
      return true
    }
    isAppStartedHere = true
    host.addReactInstanceEventListener(object : ReactInstanceEventListener {
      override fun onReactContextInitialized(context: ReactContext) {
        host.removeReactInstanceEventListener(this)
        UiThreadUtil.runOnUiThread { run(context, job) }
      }
    })
    host.start()
    return true
  }

  private fun run(context: ReactContext, job: JobParameters) {
    val tasks = HeadlessJsTaskContext.getInstance(context)
    tasks.addTaskEventListener(this)
    val data = Arguments.fromBundle(Bundle(job.extras.getPersistableBundle(DATA)))
    running[tasks.startTask(HeadlessJsTaskConfig(TASK, data, 0, true))] = job
  }

  override fun onHeadlessJsTaskStart(taskId: Int) = Unit

  override fun onHeadlessJsTaskFinish(taskId: Int) {
    val job = running.remove(taskId) ?: return
    jobFinished(job, false)
    // The next reader gets a fresh app, unless one has opened this one.
    val host = host
    if (running.isEmpty() && isAppStartedHere && host?.lifecycleState == LifecycleState.BEFORE_CREATE) {
      host.destroy("All push messages are worked off", null)
    }
  }

  /** True has Android try again when it can. */
  override fun onStopJob(job: JobParameters) = true

  override fun onDestroy() {
    host?.currentReactContext?.let { HeadlessJsTaskContext.getInstance(it).removeTaskEventListener(this) }
    super.onDestroy()
  }

  companion object {
    fun schedule(context: Context, message: RemoteMessage) {
      val data = PersistableBundle()
      for ((name, value) in message.data) data.putString(name, value)
      val extras = PersistableBundle()
      extras.putPersistableBundle(DATA, data)
      extras.putLong(END, System.currentTimeMillis() + PATIENCE)
      val job = JobInfo.Builder(message.messageId.hashCode(), ComponentName(context, PushJob::class.java))
        .setExtras(extras)
        .setRequiredNetworkType(JobInfo.NETWORK_TYPE_ANY)
        .setBackoffCriteria(PAUSE, JobInfo.BACKOFF_POLICY_EXPONENTIAL)
      val scheduler = context.getSystemService(Context.JOB_SCHEDULER_SERVICE) as JobScheduler
      if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.S) {
        // At once, also while the phone sleeps. An app that has had too many of these today is refused.
        if (scheduler.schedule(job.setExpedited(true).build()) == JobScheduler.RESULT_SUCCESS) return
        job.setExpedited(false)
      }
      scheduler.schedule(job.build())
    }
  }
}
