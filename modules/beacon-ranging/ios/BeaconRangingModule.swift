import CoreLocation
import ExpoModulesCore

/// Reports nearby beacons to the app. On iOS, Bluetooth scans don't find beacons: only the location service does.
public final class BeaconRangingModule: Module {
  private var ranger: BeaconRanger?

  public func definition() -> ModuleDefinition {
    Name("BeaconRanging")

    Events("onBeaconsRanged")

    AsyncFunction("hasLocationPermission") { () -> Bool in
      let status = CLLocationManager().authorizationStatus
      return status == .authorizedWhenInUse || status == .authorizedAlways
    }
    .runOnQueue(.main)

    AsyncFunction("startRanging") { (uuidText: String) -> Void in
      guard let uuid = UUID(uuidString: uuidText) else {
        throw Exception(name: "InvalidBeaconId", description: "The UUID of the beacon region is invalid")
      }
      self.ranger?.stop()
      self.ranger = BeaconRanger(uuid: uuid) { [weak self] beacons in
        self?.sendEvent("onBeaconsRanged", ["beacons": beacons])
      }
    }
    .runOnQueue(.main)

    AsyncFunction("stopRanging") { () -> Void in
      self.ranger?.stop()
      self.ranger = nil
    }
    .runOnQueue(.main)
  }
}

/// Looks for the beacons with one UUID. About once per second, reports those that it has found.
private final class BeaconRanger: NSObject, CLLocationManagerDelegate {
  private let manager = CLLocationManager()
  private let region: CLBeaconIdentityConstraint
  private let onBeaconsRanged: ([[String: Any]]) -> Void

  init(uuid: UUID, onBeaconsRanged: @escaping ([[String: Any]]) -> Void) {
    self.region = CLBeaconIdentityConstraint(uuid: uuid)
    self.onBeaconsRanged = onBeaconsRanged
    super.init()
    manager.delegate = self
    manager.requestWhenInUseAuthorization()
  }

  func stop() {
    manager.delegate = nil
    manager.stopRangingBeacons(satisfying: region)
  }

  /// Starts ranging. The system calls this once for each new manager, and again when the user changes the permission.
  func locationManagerDidChangeAuthorization(_ manager: CLLocationManager) {
    manager.startRangingBeacons(satisfying: region)
  }

  func locationManager(
    _ manager: CLLocationManager,
    didRange beacons: [CLBeacon],
    satisfying beaconConstraint: CLBeaconIdentityConstraint
  ) {
    onBeaconsRanged(beacons.map { beacon -> [String: Any] in
      ["uuid": beacon.uuid.uuidString, "major": beacon.major.intValue, "minor": beacon.minor.intValue]
    })
  }
}
