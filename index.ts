import 'expo'; // must come first, because it sets up the lazy loading of code
import './src/platform/sharedCode';
import './src/foundation/startup/entry';
