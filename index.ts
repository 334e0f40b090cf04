import './src/foundation/startup/entry';
