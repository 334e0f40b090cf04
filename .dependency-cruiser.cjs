const routeWords =
  '^src/foundation/navigation/(ScreenNames|routeParams|useAppNavigation|useReturnHome|swipeBack|useTabPress|getNavigationArgsForClassesPage)';
const topRooms = '^src/foundation/(startup|navigation)/';
const gatherers = '^src/foundation/store/(rootReducer|actionIndex)\\.ts$';
const featureState = '^src/features/[^/]+/store/[^/]+/(actions|operations)\\.ts$';
const catalogues = '^src/ui-kit/\\w+Catalogue\\.ts$';

const forbid = (name, comment, from, to) => ({ name, comment, severity: 'error', from, to });

/** Imports run one way: start-up and navigation, features, kit, the rest of the foundation, platform. */
module.exports = {
  forbidden: [
    forbid('no-circle', 'Two files that need each other are one, or lack a third.', {}, { circular: true }),
    forbid(
      'platform-stands-alone',
      'A device facility knows nothing of the app.',
      { path: '^src/platform/' },
      {
        path: '^src/(?!platform/)',
      },
    ),
    forbid(
      'foundation-looks-down',
      'Only the gatherers look up into the features.',
      { path: '^src/foundation/', pathNot: [topRooms, gatherers] },
      { path: ['^src/(features|ui-kit)/', topRooms], pathNot: routeWords },
    ),
    forbid(
      'kit-looks-down',
      'A kit piece serves features and knows none; it may ask for what they do.',
      { path: '^src/ui-kit/', pathNot: catalogues },
      { path: ['^src/features/', topRooms, gatherers], pathNot: [routeWords, featureState] },
    ),
    forbid(
      'pieces-name-files',
      'A piece imports the file of another piece.',
      { path: '^src/ui-kit/' },
      {
        path: catalogues,
      },
    ),
    forbid(
      'features-look-down',
      'Start-up and navigation host the features.',
      { path: '^src/features/' },
      {
        path: topRooms,
        pathNot: routeWords,
      },
    ),
    forbid(
      'stores-avoid-gatherers',
      'A reducer, an operation or a service that imports a gatherer closes a circle.',
      { path: ['^src/features/[^/]+/store/', '^src/foundation/(api|store/[^/]+/)'] },
      { path: gatherers },
    ),
    forbid(
      'index-is-for-looking-up',
      'Who imports the index of all actions wakes every feature.',
      { path: '^src/' },
      { path: '^src/foundation/store/actionIndex\\.ts$' },
    ),
    forbid(
      'reducers-know-actions',
      'A reducer must not pull in services.',
      { path: '/reducer\\.ts$' },
      {
        path: '/(operations|\\w+Service)\\.ts$',
      },
    ),
    forbid(
      'devices-in-platform',
      'Native modules are reached through src/platform.',
      { path: '^src/(?!platform/)' },
      {
        path: 'node_modules/(@react-native-firebase|@react-native-async-storage|@react-native-community|expo-(secure-store|notifications|updates|splash-screen|screen-orientation|device|application|localization|web-browser|calendar|linking)|react-native-(ble-plx|webview|pdf|modal-datetime-picker))/',
      },
    ),
    forbid(
      'club-shares-records',
      'The club server shares only the record types.',
      { path: '^club-server/' },
      {
        path: '^src/',
      },
    ),
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '\\.test\\.tsx?$' },
    tsConfig: { fileName: 'tsconfig.json' },
    enhancedResolveOptions: { extensions: ['.ts', '.tsx', '.web.ts', '.web.tsx', '.js'] },
  },
};
