import 'expo'; // first, because it prepares the loading of code on demand
import './src/platform/sharedCode';
import './src/foundation/startup/entry';
