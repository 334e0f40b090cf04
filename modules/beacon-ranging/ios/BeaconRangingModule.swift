import CoreLocation
import ExpoModulesCore

/// iOS shows beacons to its location service only, never to a Bluetooth scan.
public final class BeaconRangingModule: Module {
  private var ranger: BeaconRanger?

  public func definition() -> ModuleDefinition {
    Name("BeaconRanging")

    Events("onBeaconsRanged")

    AsyncFunction("isAllowed") { () -> Bool in
      let status = CLLocationManager().authorizationStatus
      return status == .authorizedWhenInUse || status == .authorizedAlways
    }
    .runOnQueue(.main)

    AsyncFunction("startRanging") { (id: String) -> Void in
      guard let uuid = UUID(uuidString: id) else {
        throw Exception(name: "InvalidBeaconId", description: "The id of the beacons is no UUID")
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

private final class BeaconRanger: NSObject, CLLocationManagerDelegate {
  private let manager = CLLocationManager()
  private let region: CLBeaconIdentityConstraint
  private let report: ([[String: Any]]) -> Void

  init(uuid: UUID, report: @escaping ([[String: Any]]) -> Void) {
    self.region = CLBeaconIdentityConstraint(uuid: uuid)
    self.report = report
    super.init()
    manager.delegate = self
    manager.requestWhenInUseAuthorization()
  }

  func stop() {
    manager.delegate = nil
    manager.stopRangingBeacons(satisfying: region)
  }

  /// The system also calls this once for every new manager.
  func locationManagerDidChangeAuthorization(_ manager: CLLocationManager) {
    manager.startRangingBeacons(satisfying: region)
  }

  func locationManager(
    _ manager: CLLocationManager,
    didRange beacons: [CLBeacon],
    satisfying beaconConstraint: CLBeaconIdentityConstraint
  ) {
    report(beacons.map { beacon -> [String: Any] in
      ["uuid": beacon.uuid.uuidString, "major": beacon.major.intValue, "minor": beacon.minor.intValue]
    })
  }
}
