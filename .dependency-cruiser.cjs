/** What the features and the kit may import from the navigation: names and types of routes, and small helpers. */
const routeHelpers =
  '^src/foundation/navigation/(ScreenNames|routeParams|useAppNavigation|useReturnHome|swipeBack|useTabPress|getNavigationArgsForClassesPage)';
/**
 * Matches every path inside either folder, including the files in `routeHelpers`. That is why each
 * rule that forbids this pattern as a target also lists `routeHelpers` under `pathNot`; without
 * it, even importing a route name would be an error. In `foundation-below-features` it also
 * exempts these two folders as importers, so they may import features and the UI kit.
 */
const startupAndNavigation = '^src/foundation/(startup|navigation)/';
/** The files that combine the store's parts from all features. */
const featureIndexes = '^src/foundation/store/(rootReducer|actionIndex)\\.ts$';
/**
 * Each `[^/]+` stands for exactly one folder: `src/features/a/store/b/actions.ts` matches, but
 * `src/features/a/store/actions.ts` and `src/features/a/store/b/reducer.ts` don't. A file at
 * another depth or with another name therefore stays forbidden to the UI kit.
 */
const featureOperations = '^src/features/[^/]+/store/[^/]+/(actions|operations)\\.ts$';
/**
 * `\w+` can't match a slash, so only `.ts` files directly in `src/ui-kit` count, not those in
 * subfolders. The pattern works in both directions: catalogues are exempt from
 * `ui-kit-below-features` and may import from features, but no file of the UI kit, not even
 * another catalogue, may import one.
 */
const catalogues = '^src/ui-kit/\\w+Catalogue\\.ts$';

/**
 * Builds one rule, which an import breaks only if the importing file fits `from` and the imported
 * file fits `to`. Within each, `path` must match and `pathNot` must not, and an array matches if
 * one of its patterns does. An empty `from` fits every file. The severity `error` makes the
 * command fail instead of only printing a warning.
 */
const forbid = (name, comment, from, to) => ({ name, comment, severity: 'error', from, to });

/** Imports run one way: startup and navigation → features → UI kit → the rest of the foundation → platform. */
module.exports = {
  forbidden: [
    forbid(
      'no-circular-imports',
      'Files must not import each other. Merge them, or move what both need to a third file.',
      {},
      { circular: true },
    ),
    forbid(
      'platform-imports-nothing-else',
      'Device features must not depend on the rest of the app.',
      { path: '^src/platform/' },
      {
        path: '^src/(?!platform/)',
      },
    ),
    forbid(
      'foundation-below-features',
      'Only rootReducer.ts and actionIndex.ts may import from the features.',
      { path: '^src/foundation/', pathNot: [startupAndNavigation, featureIndexes] },
      { path: ['^src/(features|ui-kit)/', startupAndNavigation], pathNot: routeHelpers },
    ),
    forbid(
      'ui-kit-below-features',
      'A component of the UI kit must not import from the features, except for their actions and operations.',
      { path: '^src/ui-kit/', pathNot: catalogues },
      { path: ['^src/features/', startupAndNavigation, featureIndexes], pathNot: [routeHelpers, featureOperations] },
    ),
    forbid(
      'no-catalogue-in-ui-kit',
      'Import the file of the other component: its catalogue would load all components.',
      { path: '^src/ui-kit/' },
      {
        path: catalogues,
      },
    ),
    forbid(
      'features-below-navigation',
      'Features must not import from startup and navigation, except for route names, types and small hooks.',
      { path: '^src/features/' },
      {
        path: startupAndNavigation,
        pathNot: routeHelpers,
      },
    ),
    forbid(
      'no-index-in-stores',
      'rootReducer.ts and actionIndex.ts import the reducers, operations and services, so these must not import them back.',
      { path: ['^src/features/[^/]+/store/', '^src/foundation/(api|store/[^/]+/)'] },
      { path: featureIndexes },
    ),
    forbid(
      'no-action-index-in-app',
      'Import actions from their own file: the index would load every feature.',
      { path: '^src/' },
      { path: '^src/foundation/store/actionIndex\\.ts$' },
    ),
    forbid(
      'no-services-in-reducers',
      'A reducer must not import services or operations.',
      { path: '/reducer\\.ts$' },
      {
        path: '/(operations|\\w+Service)\\.ts$',
      },
    ),
    forbid(
      'native-modules-in-platform',
      'Use native modules only through src/platform.',
      { path: '^src/(?!platform/)' },
      {
        path: 'node_modules/(@react-native-firebase|@react-native-async-storage|@react-native-community|expo-(secure-store|notifications|updates|splash-screen|screen-orientation|device|application|localization|web-browser|calendar|linking)|react-native-(ble-plx|webview|pdf|modal-datetime-picker))/',
      },
    ),
    forbid(
      'demo-club-imports-types-only',
      'The demo club may import only types from the app.',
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
