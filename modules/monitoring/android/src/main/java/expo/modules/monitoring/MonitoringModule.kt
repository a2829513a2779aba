package expo.modules.monitoring

import com.appdynamics.eumagent.runtime.AgentConfiguration
import com.appdynamics.eumagent.runtime.Instrumentation
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.util.Date

/** Hands the app's reports to the AppDynamics agent. */
class MonitoringModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("Monitoring")

    Function("start") { appKey: String, collectorUrl: String ->
      val configuration = AgentConfiguration.builder()
        .withContext(appContext.reactContext ?: throw Exceptions.ReactContextLost())
        .withAppKey(appKey)
        .withCollectorURL(collectorUrl)
        // The build does not rewrite classes for the agent: it hears only what the app reports.
        .withCompileTimeInstrumentationCheck(false)
        .build()
      Instrumentation.start(configuration)
    }

    Function("startTimer") { name: String -> Instrumentation.startTimer(name) }

    Function("stopTimer") { name: String -> Instrumentation.stopTimer(name) }

    Function("startSessionFrame") { name: String ->
      Instrumentation.startSessionFrame(name)
      Unit // the frame itself can't travel to JavaScript
    }

    Function("setUserData") { key: String, value: String -> Instrumentation.setUserData(key, value) }

    Function("setUserDataBoolean") { key: String, value: Boolean -> Instrumentation.setUserDataBoolean(key, value) }

    Function("setUserDataDate") { key: String, time: Double ->
      Instrumentation.setUserDataDate(key, Date(time.toLong()))
    }

    Function("setUserDataDouble") { key: String, value: Double -> Instrumentation.setUserDataDouble(key, value) }

    Function("setUserDataInteger") { key: String, value: Double ->
      Instrumentation.setUserDataLong(key, value.toLong())
    }
  }
}
