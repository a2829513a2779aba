package expo.modules.callstate

import android.content.BroadcastReceiver
import android.content.Context
import android.content.Intent
import android.content.IntentFilter
import android.telephony.TelephonyManager
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Tells the app when a call comes in and when it is over. */
class CallStateModule : Module() {
  private var last: String? = TelephonyManager.EXTRA_STATE_IDLE
  private var registeredWith: Context? = null

  private val receiver = object : BroadcastReceiver() {
    override fun onReceive(context: Context, intent: Intent) {
      val before = last
      last = intent.getStringExtra(TelephonyManager.EXTRA_STATE)
      val state = when (last) {
        before -> return
        TelephonyManager.EXTRA_STATE_RINGING -> "Incoming"
        TelephonyManager.EXTRA_STATE_IDLE ->
          if (before == TelephonyManager.EXTRA_STATE_RINGING) "Missed" else "Disconnected"
        else -> return
      }
      sendEvent("onChange", mapOf("state" to state))
    }
  }

  private fun start() {
    stop()
    last = TelephonyManager.EXTRA_STATE_IDLE
    registeredWith = appContext.reactContext?.applicationContext
    // Only the system can send this broadcast, so the receiver needs no export flag.
    registeredWith?.registerReceiver(receiver, IntentFilter(TelephonyManager.ACTION_PHONE_STATE_CHANGED))
  }

  private fun stop() {
    registeredWith?.unregisterReceiver(receiver)
    registeredWith = null
  }

  override fun definition() = ModuleDefinition {
    Name("CallState")

    Events("onChange")

    OnStartObserving { start() }

    OnStopObserving { stop() }

    OnDestroy { stop() }
  }
}
