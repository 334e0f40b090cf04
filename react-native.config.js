// On Android the beacons are read by react-native-ble-plx; this library's build script no longer runs there.
module.exports = { dependencies: { 'react-native-beacon-radar': { platforms: { android: null } } } };
