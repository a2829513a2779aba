import CallKit
import ExpoModulesCore

private final class CallWatcher: NSObject, CXCallObserverDelegate {
  private let observer = CXCallObserver()
  private let report: (String) -> Void

  init(report: @escaping (String) -> Void) {
    self.report = report
    super.init()
    observer.setDelegate(self, queue: nil)
  }

  func callObserver(_ callObserver: CXCallObserver, callChanged call: CXCall) {
    if call.hasEnded {
      report(call.hasConnected || call.isOutgoing ? "Disconnected" : "Missed")
    } else if !call.isOutgoing && !call.hasConnected {
      report("Incoming")
    }
  }
}

/// Tells the app when a call comes in and when it is over.
public class CallStateModule: Module {
  private var watcher: CallWatcher?

  public func definition() -> ModuleDefinition {
    Name("CallState")

    Events("onChange")

    OnStartObserving {
      self.watcher = CallWatcher { [weak self] state in self?.sendEvent("onChange", ["state": state]) }
    }

    OnStopObserving {
      self.watcher = nil
    }
  }
}
