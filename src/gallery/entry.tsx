/*
 * Starts the gallery as an app of its own. It wraps the gallery in the store, navigation and safe
 * area, which the components may expect around them.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { setProviderCode } from '@/foundation/store/app/actions';
import { createReduxStore } from '@/foundation/store/store';
import { applyDeviceLanguage } from '@/foundation/util/translator';
import { enableKeyboardPresses } from '@/platform/keyPress';
import { Gallery } from './Gallery';

const Stack = createNativeStackNavigator();
const store = createReduxStore();
// Dispatched before the root is registered, so that the first render already finds the code in the
// store.
store.dispatch(setProviderCode('202020'));

enableKeyboardPresses();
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

// Not awaited: the first render may show English texts, and `useTranslation` re-renders its
// components later.
void applyDeviceLanguage();
