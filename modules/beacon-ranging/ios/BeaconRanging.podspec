Pod::Spec.new do |s|
  s.name = 'BeaconRanging'
  s.version = '1.0.0'
  s.summary = 'Finds the Bluetooth beacons at the doors of the club'
  s.author = 'Kobalune'
  s.homepage = 'https://kobalune.example'
  s.license = 'None'
  s.source = { git: '' }
  s.platform = :ios, '16.4'
  s.swift_version = '5.9'
  s.static_framework = true
  s.pod_target_xcconfig = { 'DEFINES_MODULE' => 'YES' }
  s.source_files = '*.swift'
  s.dependency 'ExpoModulesCore'
end
