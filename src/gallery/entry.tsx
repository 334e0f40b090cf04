import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { setProviderCode } from '@/foundation/store/app/actions';
import { createReduxStore } from '@/foundation/store/store';
import { applyDeviceLanguage } from '@/foundation/util/translator';
import { pressByKeys } from '@/platform/keyPress';
import { Gallery } from './Gallery';

const Stack = createNativeStackNavigator();
const store = createReduxStore();
store.dispatch(setProviderCode('202020'));

pressByKeys();
registerRootComponent(() => (
  <SafeAreaProvider>
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Gallery" component={Gallery} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  </SafeAreaProvider>
));

// Last, because a language is a bundle of its own, which the line above first makes loadable.
void applyDeviceLanguage();
