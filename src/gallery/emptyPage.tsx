import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** The least that can be built with this toolchain. */
registerRootComponent(() => <Text>Empty</Text>);
