import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** The smallest possible app, with which `scripts/bench.mts` compares the real one. */
registerRootComponent(() => <Text>Empty</Text>);
